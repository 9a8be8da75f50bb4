import { StyleSheet, type StyleProp, type TextStyle } from 'react-native';

import { getTextColor } from '@/Themes';

/** For styles with colours of the light scheme: what is too dark for the dark one comes in a lighter colour. */
export const getReadableStyle = (style: StyleProp<TextStyle>, isDark = false) =>
  isDark ? [style, { color: getTextColor(StyleSheet.flatten(style)?.color, true) }] : style;
