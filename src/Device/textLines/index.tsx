import { PressText } from '../pressText';
import type { TextWithLinesProps } from './types';

export const TextWithLines = ({ onLines, onLineCount, ...props }: TextWithLinesProps) => (
  <PressText
    {...props}
    onTextLayout={
      (onLines || onLineCount) &&
      (({ nativeEvent: { lines } }) => {
        onLines?.(lines.map(({ text, y }) => ({ text, y })));
        onLineCount?.(lines.length);
      })
    }
  />
);
