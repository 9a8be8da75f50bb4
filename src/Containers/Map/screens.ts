/*
 * Ties the route names of the map screens to their components. Each entry gives lazyScreen a
 * function with its own dynamic import, so listing a screen here does not by itself load its
 * module.
 */
import { lazyScreen } from '@/Components/lazyPart';
import { ROUTE_NAME } from '@/Navigation/service';

export const mapScreens = {
  [ROUTE_NAME.SELECT_LOCATION_ON_MAP]: lazyScreen(() => import('./SelectLocationOnMap')),
  [ROUTE_NAME.MY_MAP]: lazyScreen(() => import('./MyMap')),
  [ROUTE_NAME.CREATE_PERSONAL_LOCATION]: lazyScreen(() => import('./CreatePersonalLocation')),
  [ROUTE_NAME.PERSONAL_LOCATION_MAP]: lazyScreen(() => import('./PersonalLocationMap')),
  [ROUTE_NAME.PERSONAL_LOCATION_DETAIL]: lazyScreen(() => import('./PersonalLocationDetail')),
  [ROUTE_NAME.MAP_EXPERIENCE]: lazyScreen(() => import('./MapPost')),
  [ROUTE_NAME.MAP_SHARE]: lazyScreen(() => import('./MapShare')),
};
