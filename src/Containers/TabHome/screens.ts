import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

export const tabHomeScreens = {
  [ROUTE_NAME.LOCATION_FILTER]: lazyScreen(() => import('./LocationFilter')),
  [ROUTE_NAME.REGION_SUGGESTION_DETAIL]: lazyScreen(() => import('./RegionSuggestionDetail')),
  [ROUTE_NAME.HOME]: lazyScreen(() => import('./TabHome')),
  [ROUTE_NAME.HOME_SEARCH]: lazyScreen(() => import('./HomeSearch')),
  [ROUTE_NAME.HOME_MAP_COUNTRY]: lazyScreen(() => import('./HomeMapCountry')),
  [ROUTE_NAME.HOME_MAP_REGION]: lazyScreen(() => import('./HomeMapRegion')),
  [ROUTE_NAME.HOME_MAP_TOP_MORE]: lazyScreen(() => import('./TopMore')),
  [ROUTE_NAME.HOME_MAP_TOP_DETAIL]: lazyScreen(() => import('./TopDetail')),
  [ROUTE_NAME.HOME_MAP_GOODS_LIST_MORE]: lazyScreen(() => import('./GoodsListMore')),
  [ROUTE_NAME.HOME_MAP_WEATHER]: lazyScreen(() => import('./WeatherDetail')),
  [ROUTE_NAME.HOME_MAP_LIST_MORE]: lazyScreen(() => import('./ListMore')),
  [ROUTE_NAME.HOME_MAP_SPA_LIST_MORE]: lazyScreen(() => import('./SpaList')),
  [ROUTE_NAME.HOME_MAP_TRANSPORT_LIST]: lazyScreen(() => import('./TransportList')),
  [ROUTE_NAME.LOCATION_AROUND_LIST]: lazyScreen(() => import('./LocationAroundList')),
  [ROUTE_NAME.LOCATION_AROUND_BY_TYPE_LIST]: lazyScreen(() => import('./LocationAroundByTypeList')),
  [ROUTE_NAME.LOCATION_FAMOUS_LIST]: lazyScreen(() => import('./LocationFamousList')),
  [ROUTE_NAME.LOCATION_FAVORITE_LIST]: lazyScreen(() => import('./LocationFavoriteList')),
  [ROUTE_NAME.DISH_MUST_TRY_LIST]: lazyScreen(() => import('./DishMustTryList')),
  [ROUTE_NAME.PLACE_MUST_STAY_LIST]: lazyScreen(() => import('./PlaceMustStayList')),
  [ROUTE_NAME.DISH_DETAIL]: lazyScreen(() => import('./DishDetail')),
};
