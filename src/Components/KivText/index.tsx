import type { ComponentProps, ReactNode, Ref } from 'react';
import { Text, type TextProps } from 'react-native';
import Animated from 'react-native-reanimated';

import { lineBreaks } from '@/Device/lineBreaks';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { DarkColors, getTextColor, KivStyleSheet, TEXT_TYPE } from '@/Themes';

import { getMarkRoom, hasHighMarks } from './markRoom';
import { ParsedParts } from './ParsedParts';
import type { ParseRule } from './textParts';
import { textStyle } from './textStyle';

export { handleTag } from './handleTag';
export type { ParseRule } from './textParts';
export { textStyle } from './textStyle';

type AnimatedViewProps = ComponentProps<typeof Animated.View>;
/** How a view appears, disappears and changes its place. */
export type ViewAnimations = Pick<AnimatedViewProps, 'entering' | 'exiting' | 'layout'>;
/** A style that may hold animated ones. */
export type AnimatedViewStyle = AnimatedViewProps['style'];

export type KivTextProps = TextProps &
  ViewAnimations & {
    ref?: Ref<Text>;
    type?: TEXT_TYPE;
    color?: string;
    /** Used as it is: give it scaled. */
    lineHeight?: number;
    /** Splits the text: matching parts get the look and the press handlers of their rule. */
    parse?: readonly ParseRule[];
    children?: ReactNode;
  };

const scaledStyles = KivStyleSheet.create(textStyle);

/** Headings and names. */
const BALANCED = new Set<TEXT_TYPE>([
  TEXT_TYPE.HEADING_1,
  TEXT_TYPE.HEADING_2,
  TEXT_TYPE.HEADING_3,
  TEXT_TYPE.HEADING_3_1,
  TEXT_TYPE.HEADING_4,
  TEXT_TYPE.TITLE_1,
  TEXT_TYPE.TAG,
]);

const toText = (children: ReactNode): string =>
  Array.isArray(children)
    ? children.map(toText).join('')
    : typeof children === 'string' || typeof children === 'number'
      ? String(children)
      : '';

/** The text of the app. It keeps its size whatever the system's text size is, unless told otherwise. */
export const KivText = withMemo(
  ({ type = TEXT_TYPE.DEFAULT, color, lineHeight, style, parse, children, ...rest }: KivTextProps) => {
    const colors = useColors();
    const isDark = colors === DarkColors;
    const shownColor = color ? getTextColor(color, isDark) : colors.mineShaft;
    // Lists hold hundreds of texts, and one that can move costs several plain ones.
    const TextView = rest.entering || rest.exiting || rest.layout ? Animated.Text : Text;
    const breaks = lineBreaks[BALANCED.has(type) ? 'balanced' : 'plain'];
    const look = [
      breaks.style,
      scaledStyles[type],
      { color: shownColor },
      !!lineHeight && { lineHeight },
      style,
    ];
    return (
      <TextView
        allowFontScaling={false}
        {...breaks}
        {...rest}
        style={hasHighMarks(children) ? [look, getMarkRoom(look)] : look}
      >
        {parse?.length ? <ParsedParts text={toText(children)} parse={parse} isDark={isDark} /> : children}
      </TextView>
    );
  },
);
