import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabHomeScreens = {
  [ROUTE_NAME.LOCATION_FILTER]: UnbuiltScreen,
  [ROUTE_NAME.REGION_SUGGESTION_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.HOME]: UnbuiltScreen,
  [ROUTE_NAME.HOME_SEARCH]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_COUNTRY]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_REGION]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_TOP_MORE]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_TOP_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_GOODS_LIST_MORE]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_WEATHER]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_LIST_MORE]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_SPA_LIST_MORE]: UnbuiltScreen,
  [ROUTE_NAME.HOME_MAP_TRANSPORT_LIST]: UnbuiltScreen,
  [ROUTE_NAME.LOCATION_AROUND_LIST]: UnbuiltScreen,
  [ROUTE_NAME.LOCATION_AROUND_BY_TYPE_LIST]: UnbuiltScreen,
  [ROUTE_NAME.LOCATION_FAMOUS_LIST]: UnbuiltScreen,
  [ROUTE_NAME.LOCATION_FAVORITE_LIST]: UnbuiltScreen,
  [ROUTE_NAME.DISH_MUST_TRY_LIST]: UnbuiltScreen,
  [ROUTE_NAME.PLACE_MUST_STAY_LIST]: UnbuiltScreen,
  [ROUTE_NAME.DISH_DETAIL]: UnbuiltScreen,
};
