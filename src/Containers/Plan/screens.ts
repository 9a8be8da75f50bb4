import { UnbuiltScreen } from '@/Components/UnbuiltScreen';
import { ROUTE_NAME } from '@/Navigation/service';

export const planScreens = {
  [ROUTE_NAME.CHOOSE_LOCATION_FOR_PLAN]: UnbuiltScreen,
  [ROUTE_NAME.CREATE_PLAN]: UnbuiltScreen,
  [ROUTE_NAME.LIST_PLAN]: UnbuiltScreen,
  [ROUTE_NAME.PLAN_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.PLAN_SUGGESTION_DETAIL]: UnbuiltScreen,
  [ROUTE_NAME.PLAN_MAP]: UnbuiltScreen,
  [ROUTE_NAME.PLAN_DETAIL_POST]: UnbuiltScreen,
};
