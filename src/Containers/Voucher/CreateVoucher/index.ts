/*
 * Connects the voucher form to the store and serves both making and changing a voucher. The route
 * decides which: with a voucherId the stored voucher is looked up and passed on, without one the
 * form gets no voucher and can fall back on the country of the home search.
 */
import type { ScreenOf } from '@/Navigation/service';
import { HomeSearchActions, HomeSearchSelectors } from '@/State/HomeSearch';
import type { RootState } from '@/State/reducers';
import { VoucherActions, VoucherSelectors } from '@/State/Voucher';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { CreateVoucher } from './CreateVoucher';

type ScreenProps = ScreenOf<'CREATE_VOUCHER'>;

const mapStateToProps = (store: RootState, { route }: ScreenProps) => {
  // The route may come without params, which means a new voucher.
  const voucherId = route.params?.voucherId;
  return {
    voucherId,
    voucher: voucherId ? VoucherSelectors.selectVoucherById(voucherId)(store) : undefined,
    defaultCountry: HomeSearchSelectors.selectSelectedCountry(store),
  };
};
const mapDispatchToProps = {
  getCountryList: HomeSearchActions.getCountriesRequest,
  getVoucherDetail: VoucherActions.getVoucherByIdRequest,
  createVoucher: VoucherActions.createVoucherRequest,
  updateVoucher: VoucherActions.updateVoucherRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(CreateVoucher);
