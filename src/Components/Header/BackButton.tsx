import type { StyleProp, ViewStyle } from 'react-native';
import { ZoomInRotate } from 'react-native-reanimated';

import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { HIT_SLOP } from '@/Constants/press';
import { t } from '@/Locales';

import { useStyles } from './styles';

const APPEAR = ZoomInRotate.delay(200);

type Props = {
  icon: string;
  iconColor?: string;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
};

export function BackButton({ icon, iconColor, style, onPress }: Props) {
  const { styles, dynamicColors } = useStyles();
  return (
    <KivButton
      type={BUTTON_TYPE.ONLY_TEXT_SMALL}
      isOnlyIcon
      icon={icon}
      iconStyle={styles.leftIcon}
      color={dynamicColors.white}
      textColor={iconColor || dynamicColors.black}
      hitSlop={HIT_SLOP}
      entering={APPEAR}
      style={[styles.btnBack, style]}
      accessibilityLabel={t('control.back')}
      onPress={onPress}
    />
  );
}
