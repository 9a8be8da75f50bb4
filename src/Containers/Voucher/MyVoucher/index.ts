/*
 * Connects the list of the user's own vouchers to the store: rows, total and the count of created
 * vouchers go in, and the request for a page goes out.
 */
import type { RootState } from '@/State/reducers';
import { VoucherActions, VoucherSelectors } from '@/State/Voucher';
import { connectV2, type BoundProps } from '@/Utils/connect';

import { MyVoucher } from './MyVoucher';

const mapStateToProps = (store: RootState) => ({
  voucherList: VoucherSelectors.selectMyVoucherList(store),
  total: VoucherSelectors.selectMyVoucherTotal(store),
  createdCount: VoucherSelectors.selectCreatedCount(store),
});
const mapDispatchToProps = { getMyVoucherList: VoucherActions.getMyVoucherListRequest };

/**
 * Derived from the two maps above, so a new entry there reaches the component's props by itself.
 * The component imports it as a type, which leaves no circular import at run time.
 */
export type Props = BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MyVoucher);
