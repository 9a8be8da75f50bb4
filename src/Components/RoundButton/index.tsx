import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, KivStyleSheet, Size } from '@/Themes';

type RoundButtonProps = {
  icon: string;
  /** What it does, for those who cannot see the glyph. */
  label: string;
  onPress: () => void;
  color?: string;
  textColor?: string;
  loading?: boolean;
  /** Says that this has been done; it takes no presses then. */
  isActive?: boolean;
  style?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
};

const styles = KivStyleSheet.create({
  button: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 26,
    height: 26,
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderWidth: 0,
  },
  icon: { _fontSize: Size.font14 },
});

/** Stands on the picture of a card, in its upper right corner unless `style` places it otherwise. */
export const RoundButton = withMemo((props: RoundButtonProps) => {
  const { icon, label, onPress, color = Colors.white, textColor = Colors.black, isActive = false } = props;
  return (
    <KivButton
      type={BUTTON_TYPE.SOLID_SMALL}
      isOnlyIcon
      icon={icon}
      color={color}
      textColor={textColor}
      loading={props.loading}
      iconStyle={[styles.icon, props.iconStyle]}
      style={[styles.button, props.style]}
      accessibilityLabel={label}
      isIdle={isActive}
      onPress={onPress}
    />
  );
});
