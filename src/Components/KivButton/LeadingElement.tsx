import { ActivityIndicator, Image, type ImageStyle, type StyleProp, type TextStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import type { BUTTON_TYPE } from '@/Constants/buttonType';
import { Size } from '@/Themes';

import { iconStyles, textButtonStyles } from './styles';

type Props = {
  icon?: string | number;
  iconStyle?: StyleProp<TextStyle | ImageStyle>;
  type: BUTTON_TYPE;
  color: string;
  /** Replaces the picture's own colours. */
  tintColor?: string;
  isOnlyIcon: boolean;
  loading: boolean;
};

/** What stands before the label: the spinner while the button is busy, else its glyph or picture. */
export function LeadingElement({ icon, iconStyle, type, color, tintColor, isOnlyIcon, loading }: Props) {
  const marginRight = isOnlyIcon ? 0 : Size.width8;
  if (loading) return <ActivityIndicator size={Size.width14} color={color} style={{ marginRight }} />;
  if (!icon) return null;
  if (typeof icon === 'string') {
    const place = isOnlyIcon ? { marginHorizontal: 'auto' as const } : { marginRight };
    return (
      <KivIcon
        name={icon}
        style={[textButtonStyles[type], { color }, place, iconStyle as StyleProp<TextStyle>]}
      />
    );
  }
  return (
    <Image
      source={icon}
      resizeMode="contain"
      tintColor={tintColor}
      style={[iconStyles[type], { aspectRatio: 1, marginRight }, iconStyle as StyleProp<ImageStyle>]}
    />
  );
}
