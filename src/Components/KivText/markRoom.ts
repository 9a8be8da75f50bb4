import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

const HIGH = /[ẤẦẨẪẮẰẲẴẾỀỂỄỐỒỔỖ]/;

/** How far such marks reach beyond a line, as a part of the letters' height. */
const REACH = 0.22;

/** Whether a text has capitals with two marks, which are higher than the line of the font. */
export const hasHighMarks = (children: ReactNode): boolean => {
  if (typeof children === 'string') return HIGH.test(children);
  if (Array.isArray(children)) return children.some(hasHighMarks);
  return isValidElement<{ children?: ReactNode }>(children) && hasHighMarks(children.props.children);
};

const toNumber = (length: unknown) => (typeof length === 'number' ? length : 0);

/**
 * Phones cut what is drawn beyond the view of a text, and browsers do where lines are left out: "Ẩm" would read
 * "Âm". The view begins higher, while the text and all around it stay where they are.
 */
export const getMarkRoom = (style: StyleProp<TextStyle>): TextStyle => {
  const { fontSize = 14, height, minHeight, maxHeight, ...rest } = StyleSheet.flatten(style) ?? {};
  const margin = rest.marginTop ?? rest.marginVertical ?? rest.margin;
  const padding = rest.paddingTop ?? rest.paddingVertical ?? rest.padding;
  const room = Math.ceil(fontSize * REACH);
  return {
    marginTop: toNumber(margin) - room,
    paddingTop: toNumber(padding) + room,
    ...(typeof height === 'number' && { height: height + room }),
    ...(typeof minHeight === 'number' && { minHeight: minHeight + room }),
    ...(typeof maxHeight === 'number' && { maxHeight: maxHeight + room }),
  };
};
