import type { StyleProp, ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, KivStyleSheet, Size } from '@/Themes';

export type DeleteButtonProps = { onPress: () => void; style?: StyleProp<ViewStyle> };

const styles = KivStyleSheet.create({
  button: {
    position: 'absolute',
    top: 8,
    right: 8,
    width: 26,
    height: 26,
    paddingHorizontal: 0,
    paddingVertical: 0,
  },
  icon: { _fontSize: Size.font14 },
});

/** Stands on the picture of a card. */
export const DeleteButton = withMemo(({ onPress, style }: DeleteButtonProps) => (
  <KivButton
    type={BUTTON_TYPE.SOLID_SMALL}
    isOnlyIcon
    icon="trash"
    color={Colors.white}
    textColor={Colors.black}
    iconStyle={styles.icon}
    style={[styles.button, style]}
    accessibilityLabel={t('common.delete')}
    onPress={onPress}
  />
));
