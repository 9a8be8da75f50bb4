import type { ScreenOf } from '@/Navigation/service';
import { ProfileSelectors } from '@/State/Profile';
import type { RootState } from '@/State/reducers';
import { VoucherActions, VoucherSelectors } from '@/State/Voucher';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { VoucherDetail } from './VoucherDetail';

type ScreenProps = ScreenOf<'VOUCHER_DETAIL'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  const { voucherId } = route.params;
  const voucher = VoucherSelectors.selectVoucherById(voucherId)(store);
  const currentUserId = ProfileSelectors.selectCurrentUserId(store);
  return {
    voucherId,
    voucher,
    isOwner: !!currentUserId && currentUserId === voucher?.creatorId,
  };
};
const mapDispatchToProps = { getVoucherDetail: VoucherActions.getVoucherByIdRequest };

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(VoucherDetail);
