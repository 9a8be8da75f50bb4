import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

export const voucherScreens = {
  [ROUTE_NAME.VOUCHER]: lazyScreen(() => import('./Voucher')),
  [ROUTE_NAME.CREATE_VOUCHER]: lazyScreen(() => import('./CreateVoucher')),
  [ROUTE_NAME.MY_VOUCHER]: lazyScreen(() => import('./MyVoucher')),
  [ROUTE_NAME.CHOOSE_COUNTRY]: lazyScreen(() => import('./ChooseCountry')),
  [ROUTE_NAME.CHOOSE_AREA]: lazyScreen(() => import('./ChooseArea')),
  [ROUTE_NAME.CHOOSE_TAVURO_LOCATION]: lazyScreen(() => import('./ChooseTavuroLocation')),
  [ROUTE_NAME.VOUCHER_DETAIL]: lazyScreen(() => import('./VoucherDetail')),
};
