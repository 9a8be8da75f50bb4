import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

export const placeScreens = {
  [ROUTE_NAME.CHOOSE_LOCATION]: lazyScreen(() => import('./ChooseLocation')),
  [ROUTE_NAME.CREATE_LOCATION_REVIEW]: lazyScreen(() => import('./ReviewLocation')),
  [ROUTE_NAME.CONTRIBUTE_CREATE_GOODS]: lazyScreen(() => import('./CreateGoods')),
  [ROUTE_NAME.LOCATION_DETAIL]: lazyScreen(() => import('./LocationDetail')),
  [ROUTE_NAME.GOODS_DETAIL]: lazyScreen(() => import('./GoodsDetail')),
  [ROUTE_NAME.CREATE_LOCATION]: lazyScreen(() => import('./CreateLocation')),
};
