import { useEffect } from 'react';

import { KivList } from '@/Components/KivList';
import { KivText } from '@/Components/KivText';
import { Loading } from '@/Components/Loading';
import { useAskingUser } from '@/HOOK/useAskingUser';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { VoucherActions, VoucherSelectors } from '@/State/Voucher';
import { TEXT_TYPE } from '@/Themes';

import { VoucherItem } from '../components/VoucherItem';
import { useStyles } from './VoucherDetail.styles';

/** Vouchers like this one. */
export const SameVoucher = withMemo(({ voucherId }: { voucherId: number }) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const vouchers = useAppSelector(VoucherSelectors.selectSameVoucherList(voucherId));
  const isLoading = useAppSelector(VoucherSelectors.selectSameVoucherLoading(voucherId));
  const userId = useAskingUser();
  useEffect(() => {
    dispatch(VoucherActions.getSameVoucherListRequest({ voucherId }));
  }, [dispatch, voucherId, userId]);

  if (vouchers.length === 0) return isLoading ? <Loading isLoading style={styles.spinner} /> : null;
  return (
    <>
      <KivText type={TEXT_TYPE.HEADING_4} accessibilityRole="header" style={styles.similarTitle}>
        {t('common.may.be.you.care')}
      </KivText>
      <KivList
        horizontal
        bounces
        data={vouchers}
        renderItem={({ item }) => <VoucherItem item={item} />}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.similar}
      />
    </>
  );
});
