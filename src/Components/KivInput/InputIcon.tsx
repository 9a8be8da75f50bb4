import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { Size } from '@/Themes';

import { useStyles } from './styles';
import type { InputIconRecord } from './types';

type Props = {
  icon?: InputIconRecord;
  side: 'iconLeft' | 'iconRight';
  isTurned?: boolean;
  onPress?: () => void;
};

/** A pictogram beside the text of a field, on the height of its first line. */
export function InputIcon({ icon, side, isTurned, onPress }: Props) {
  const { styles, dynamicColors } = useStyles();
  if (!icon?.name) return null;
  const { name, size = Size.width20, color = dynamicColors.gray, style, accessibilityLabel, isOn } = icon;
  const glyph = (
    <KivIcon name={name} size={size} color={color} style={[style, isTurned && styles.turned]} aria-hidden />
  );
  const boxStyle = [styles.icon, styles[side]];
  // Without a task of its own it leaves presses to the row.
  if (!onPress) return <View style={boxStyle}>{glyph}</View>;
  return (
    <ButtonPreventDoubleClick
      style={boxStyle}
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
    >
      {glyph}
    </ButtonPreventDoubleClick>
  );
}
