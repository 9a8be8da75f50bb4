import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const placeScreens = {
  [ROUTE_NAME.CHOOSE_LOCATION]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_LOCATION_REVIEW]: UnbuiltScreen,
  [ROUTE_NAME.CONTRIBUTE_CREATE_GOODS]: UnbuiltScreen,
  [ROUTE_NAME.LOCATION_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.GOODS_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_LOCATION]: UnbuiltScreen,
};
