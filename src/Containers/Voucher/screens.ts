import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const voucherScreens = {
  [ROUTE_NAME.VOUCHER]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_VOUCHER]: UnbuiltScreen,
  [ROUTE_NAME.MY_VOUCHER]: UnbuiltScreen,
  [ROUTE_NAME.CHOOSE_COUNTRY]: UnbuiltScreen,
  [ROUTE_NAME.CHOOSE_AREA]: UnbuiltScreen,
  [ROUTE_NAME.CHOOSE_TAVURO_LOCATION]: UnbuiltScreen,
  [ROUTE_NAME.VOUCHER_DETAIL]: UnbuiltScreen,
};
