import { PressText } from '@/Device/pressText';

import { getReadableStyle } from './readableStyle';
import { splitText, type ParseRule } from './textParts';

type Props = {
  text: string;
  parse: readonly ParseRule[];
  /** Makes the colours of rules that are meant for the light scheme readable on a dark ground. */
  isDark?: boolean;
};

/** The pieces of a text, to be drawn inside a text control, whose style they take over. */
export const ParsedParts = ({ text, parse, isDark }: Props) =>
  splitText(text, parse).map(({ text: piece, rule, matches = [] }, index) => {
    if (!rule) return piece;
    const { style, onPress, onLongPress, renderText, suppressHighlighting } = rule;
    return (
      <PressText
        // oxlint-disable-next-line react/no-array-index-key -- a piece is known by its place alone
        key={index}
        allowFontScaling={false}
        style={getReadableStyle(style, isDark)}
        suppressHighlighting={suppressHighlighting}
        accessibilityRole={onPress && 'link'}
        onPress={onPress && (() => onPress(piece, index))}
        onLongPress={onLongPress && (() => onLongPress(piece, index))}
      >
        {renderText ? renderText(piece, matches) : piece}
      </PressText>
    );
  });
