import { PressText } from '../pressText';
import type { TextWithLinesProps } from './types';

export const TextWithLines = ({ onLines, ...props }: TextWithLinesProps) => (
  <PressText
    {...props}
    onTextLayout={
      onLines && (({ nativeEvent }) => onLines(nativeEvent.lines.map(({ text, y }) => ({ text, y }))))
    }
  />
);
