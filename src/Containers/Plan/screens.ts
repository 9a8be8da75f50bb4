import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

const PlanDetail = lazyScreen(() => import('./PlanDetail'));

export const planScreens = {
  [ROUTE_NAME.CHOOSE_LOCATION_FOR_PLAN]: lazyScreen(() => import('./ChooseLocationForPlan')),
  [ROUTE_NAME.CREATE_PLAN]: lazyScreen(() => import('./CreateAndUpdatePlan')),
  [ROUTE_NAME.LIST_PLAN]: lazyScreen(() => import('./ListPlan')),
  [ROUTE_NAME.PLAN_DETAIL]: PlanDetail,
  [ROUTE_NAME.PLAN_SUGGESTION_DETAIL]: lazyScreen(() => import('./SuggestionPlanDetail')),
  [ROUTE_NAME.PLAN_MAP]: lazyScreen(() => import('./PlanMap')),
  [ROUTE_NAME.PLAN_DETAIL_POST]: PlanDetail,
};
