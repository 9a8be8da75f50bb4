import { Text, type TextProps } from 'react-native';

import { textStyle, type ParseRule } from '@/Components/KivText';
import { ParsedParts } from '@/Components/KivText/ParsedParts';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { DarkColors, TEXT_TYPE } from '@/Themes';

type ParsedTextProps = Omit<TextProps, 'children'> & {
  children?: string;
  /** Give the matching parts of the text their look and press handlers, the first rule that matches wins. */
  parse?: readonly ParseRule[];
  type?: TEXT_TYPE;
  color?: string;
  lineHeight?: number;
};

const NO_RULES: readonly ParseRule[] = [];

/** A text whose parts are found by patterns. Unlike `KivText` it has the same size on every screen. */
export const ParsedText = withMemo(
  ({
    children = '',
    parse = NO_RULES,
    type = TEXT_TYPE.DEFAULT,
    color,
    lineHeight,
    style,
    ...rest
  }: ParsedTextProps) => {
    const colors = useColors();
    return (
      <Text
        allowFontScaling={false}
        {...rest}
        style={[textStyle[type], { color: color ?? colors.black }, !!lineHeight && { lineHeight }, style]}
      >
        <ParsedParts text={children} parse={parse} isDark={colors === DarkColors} />
      </Text>
    );
  },
);
