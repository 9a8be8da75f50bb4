import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { NumberBadge } from '@/Components/NumberBadge';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { useStyles } from './styles';

type ButtonIconWithBadgeProps = {
  onPress?: () => void;
  countNew?: number;
  /** Greater counts show as this one with a plus. */
  maxValue?: number;
  iconName: string;
  typeButton?: BUTTON_TYPE;
  disable?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textTypeStyle?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
};

export const ButtonIconWithBadge = withMemo((props: ButtonIconWithBadgeProps) => {
  const { countNew = 0, maxValue = 9, typeButton = BUTTON_TYPE.SOLID, disable = false } = props;
  const { styles } = useStyles();
  const { accessibilityLabel: name } = props;
  return (
    <View style={props.containerStyle}>
      <KivButton
        isOnlyIcon
        icon={props.iconName}
        type={typeButton}
        disabled={disable}
        hitSlop={5}
        // A browser gives presses inside a disabled button to nobody, also not to a pressable around it.
        iconStyle={[styles.icon, props.iconStyle, disable && { pointerEvents: 'none' }]}
        style={[styles.button, props.buttonStyle]}
        accessibilityLabel={name && countNew > 0 ? `${name}, ${countNew}` : name}
        onPress={props.onPress}
      />
      {countNew > 0 && (
        <NumberBadge
          value={countNew}
          maxValue={maxValue}
          containerStyle={[styles.badge, props.badgeStyle]}
          textStyle={[styles.badgeText, props.textTypeStyle]}
        />
      )}
    </View>
  );
});
