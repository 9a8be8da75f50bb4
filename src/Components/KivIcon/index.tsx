import { Text, type TextProps } from 'react-native';

import table from '@/../assets/generated/glyphs.json';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Size } from '@/Themes';

const { fontFamily } = table.preferences.fontPref.metadata;
const characters = new Map(
  table.icons.map(({ properties }) => [properties.name, String.fromCodePoint(properties.code)]),
);

export type KivIconProps = TextProps & {
  /** Name of a glyph; nothing is drawn for an unknown one. */
  name: string;
  /** Used as it is: give it scaled. */
  size?: number;
  color?: string;
};

/** A pictogram of the app's icon font. The size and colour of `style` come before the properties. */
export const KivIcon = withMemo(({ name, size = Size.width24, color, style, ...rest }: KivIconProps) => {
  const { black } = useColors();
  return (
    <Text
      allowFontScaling={false}
      {...rest}
      style={[{ fontSize: size, color: color ?? black }, style, { fontFamily, fontWeight: 'normal' }]}
    >
      {characters.get(name)}
    </Text>
  );
});

export default KivIcon;
