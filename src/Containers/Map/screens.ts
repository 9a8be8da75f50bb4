import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const mapScreens = {
  [ROUTE_NAME.SELECT_LOCATION_ON_MAP]: UnbuiltScreen,
  [ROUTE_NAME.MY_MAP]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_PERSONAL_LOCATION]: UnbuiltScreen,
  [ROUTE_NAME.PERSONAL_LOCATION_MAP]: UnbuiltScreen,
  [ROUTE_NAME.PERSONAL_LOCATION_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.MAP_EXPERIENCE]: UnbuiltScreen,
  [ROUTE_NAME.MAP_SHARE]: UnbuiltScreen,
};
