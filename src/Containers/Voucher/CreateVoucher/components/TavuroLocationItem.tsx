/*
 * Shows one chosen place as a chip with two separate press areas, the name for looking at the
 * place and the cross for taking it back. It holds no state: both presses hand the whole item to a
 * callback, and the chip goes away when the parent drops the item from its list.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import type { SystemPlace } from '@/Containers/Voucher/types';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Size } from '@/Themes';

import { useStyles } from '../CreateVoucher.styles';

type Props = {
  /**
   * The name may be missing; the label of the cross then holds just the word for deleting, not the
   * text "undefined".
   */
  item: SystemPlace;
  onPressLocation: (item: SystemPlace) => void;
  onRemoveLocation: (item: SystemPlace) => void;
};

/** A place that was chosen; it can be looked at and taken back. */
export const TavuroLocationItem = withMemo(({ item, onPressLocation, onRemoveLocation }: Props) => {
  const { styles, dynamicColors } = useStyles();
  return (
    <View style={styles.chip}>
      <ButtonPreventDoubleClick style={styles.chipName} onPress={() => onPressLocation(item)}>
        <KivText color={dynamicColors.azureRadiance} numberOfLines={1}>
          {item.name}
        </KivText>
      </ButtonPreventDoubleClick>
      <ButtonPreventDoubleClick
        style={styles.chipRemove}
        accessibilityLabel={`${t('common.delete')} ${item.name ?? ''}`}
        onPress={() => onRemoveLocation(item)}
      >
        <KivIcon name="x-2" size={Size.width10} color={dynamicColors.gray} />
      </ButtonPreventDoubleClick>
    </View>
  );
});
