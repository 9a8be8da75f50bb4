import type { StyleProp, ViewStyle } from 'react-native';

import { BookmarkButton } from '@/Components/BookmarkButton';
import { CardVoucher } from '@/Components/CardVoucher';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ListEntry } from '@/State/keyedList';
import { VoucherSelectors } from '@/State/Voucher';
import { Metrics, Size } from '@/Themes';

/** Two stand side by side. */
export const useCardStyles = getStylesHook({
  half: { _width: (Metrics.screenWidth - Size.width36) / 2, marginHorizontal: 6, marginBottom: 12 },
});

type Props = { item: ListEntry; containerStyle?: StyleProp<ViewStyle> };

/** A voucher that can be saved. */
export const VoucherItem = withMemo(({ item, containerStyle }: Props) => {
  const { styles } = useCardStyles();
  const voucher = useAppSelector(VoucherSelectors.selectVoucherById(item.id));
  return (
    <CardVoucher
      item={voucher}
      indexAnimation={item.indexAnimation}
      containerStyle={[styles.half, containerStyle]}
    >
      <BookmarkButton voucherId={voucher?.id} isActive={voucher?.isSaved} />
    </CardVoucher>
  );
});
