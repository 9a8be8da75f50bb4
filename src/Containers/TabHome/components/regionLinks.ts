import type { LIST_MORE_HOME_REGION_TYPE } from '@/Config/homeRegion';
import type { TextKey } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';

type OfKind = { adId: number; type: LIST_MORE_HOME_REGION_TYPE };

/** All about one event, store or transport of a region. */
export const openSuggestion = (item: OfKind & { id: number }) =>
  push(ROUTE_NAME.REGION_SUGGESTION_DETAIL, item);

/** All events or stores of a region. */
export const openListMore = (list: OfKind & { pageTitle: TextKey }) =>
  push(ROUTE_NAME.HOME_MAP_LIST_MORE, list);
