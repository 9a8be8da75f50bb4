/*
 * A 44 by 44 button with an icon and no text, which passes its press handler and loading state on
 * to `KivButton` and keeps no state of its own.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { KivButton } from '@/Components/KivButton';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

type MenuButtonProps = { loading?: boolean; style?: StyleProp<ViewStyle>; onPress: () => void };

/**
 * Without the zero padding, less of the 44 points would be left for the icon. A caller's `style`
 * comes after `button` in the array, so it wins where both set a value.
 */
const useStyles = getStylesHook({
  button: { width: 44, height: 44, paddingHorizontal: 0, paddingVertical: 0 },
  icon: { _fontSize: Size.font20 },
});

/** Opens the menu of a page, in its header, or of a row. On pictures stands `MoreButton`. */
export const MenuButton = withMemo(({ loading, style, onPress }: MenuButtonProps) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <KivButton
      type={BUTTON_TYPE.ONLY_TEXT_SMALL}
      isOnlyIcon
      icon="option-1"
      textColor={dynamicColors.black}
      iconStyle={styles.icon}
      loading={loading}
      style={[styles.button, style]}
      accessibilityLabel={t('common.menu')}
      onPress={onPress}
    />
  );
});
