/*
 * Connects the public voucher list to the store. It supplies the rows, their total, the count of
 * created vouchers and the country of the home search, and binds the requests for countries and
 * for a page of vouchers.
 */
import { HomeSearchActions, HomeSearchSelectors } from '@/State/HomeSearch';
import type { RootState } from '@/State/reducers';
import { VoucherActions, VoucherSelectors } from '@/State/Voucher';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { Voucher } from './Voucher';

/**
 * defaultCountry is a starting point: the screen uses it until the user makes a choice there.
 */
const mapStateToProps = (store: RootState) => ({
  defaultCountry: HomeSearchSelectors.selectSelectedCountry(store),
  voucherList: VoucherSelectors.selectVoucherList(store),
  total: VoucherSelectors.selectVoucherTotal(store),
  createdCount: VoucherSelectors.selectCreatedCount(store),
});
const mapDispatchToProps = {
  getCountryList: HomeSearchActions.getCountriesRequest,
  getVoucherList: VoucherActions.getVoucherListRequest,
};

export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(Voucher);
