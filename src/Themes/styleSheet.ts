import { StyleSheet, type ImageStyle, type TextStyle, type ViewStyle } from 'react-native';

import { getDarkColorBy, getTextColor } from './colors';
import { Size } from './size';

type AnyStyle = ViewStyle & TextStyle & ImageStyle;
type Offset = { width?: number; height?: number; _width?: number; _height?: number };

/** Each font family is one face: beside a weight or a slant phones take a font of their own in its place. */
type Faces = 'fontWeight' | 'fontStyle';
type Values = Omit<AnyStyle, 'shadowOffset' | Faces> & { shadowOffset?: Offset };
type KeptValues = { [Key in Exclude<keyof AnyStyle, Faces> as `_${Key}`]?: AnyStyle[Key] };

/**
 * A style in lengths of the design. A key that begins with "_" gives its value as it is: a length
 * already scaled, a colour for both schemes. `dark` holds what differs in the dark scheme.
 */
export type DesignStyle = Values & KeptValues & { dark?: Values & KeptValues };

const isUnscaled = (key: string) =>
  key.includes('flex') ||
  ['opacity', 'shadowOpacity', 'zIndex', 'elevation', 'aspectRatio', 'shadowRadius'].includes(key);

const scaleOffset = ({ width = 0, height = 0, _width, _height }: Offset) => ({
  width: _width ?? Size.sizeWidth(width),
  height: _height ?? Size.sizeHeight(height),
});

function scaleValue(key: string, value: unknown) {
  if (key === 'shadowOffset' && value) return scaleOffset(value);
  return typeof value === 'number' && !isUnscaled(key) ? Size.sizeWidth(value) : value;
}

/** One style, scaled to the screen, for the light or the dark scheme. */
export function objectMapScale(style: DesignStyle, isDark = false): AnyStyle {
  const { dark = {}, ...own } = style;
  const plain: Record<string, unknown> = own;
  const overrides: Record<string, unknown> = dark;
  const result: Record<string, unknown> = {};

  for (const key of new Set([...Object.keys(plain), ...Object.keys(overrides)])) {
    const isKept = key.startsWith('_');
    const name = isKept ? key.slice(1) : key;
    const override = isDark ? (overrides[key] ?? undefined) : undefined;
    const value = override ?? plain[key];
    // "_height" may stand under `dark` alone, beside a plain "height" that must then stay.
    if (value === undefined && name in result) continue;

    if (isKept) result[name] = name === 'color' ? getTextColor(value, isDark) : value;
    else if (isDark && override === undefined && typeof value === 'string')
      result[name] = getDarkColorBy(value);
    else result[name] = scaleValue(key, value);
  }
  return result;
}

export const KivStyleSheet = {
  /** A table of styles, scaled to the screen, for the light or the dark scheme. */
  create<Name extends string>(styles: Record<Name, DesignStyle>, isDark = false) {
    const names = Object.keys(styles) as Name[];
    const scaled = names.map((name) => [name, objectMapScale(styles[name], isDark)]);
    return StyleSheet.create(Object.fromEntries(scaled) as Record<Name, AnyStyle>);
  },
};
