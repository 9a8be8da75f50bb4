/*
 * Reads one page for a tab as a generator of steps: it asks the server, formats the rows and adds
 * the server's count. The tabs differ in query and formatter but give one shape, so a caller can
 * pick a reader by the tab's name. Each yield* wait hands a promise to whatever runs the steps and
 * goes on with its result.
 */
import type { ApolloClient } from '@apollo/client';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { SEARCH_TYPE_LOCATION, type LOCATION_TAB } from '@/Config/placeLists';
import { MAIN_TABLE_NAME_LIST } from '@/Config/places';
import { GET_LOCATION_BOOKMARK, GET_MY_LOCATIONS, SEARCH_PLACES_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { LatLng } from '@/Utils/coordinates';
import { checkPermissionAndGetMyCoordinate } from '@/Utils/position';

import { wait, type Steps } from '../routine';
import { formatLocationBookmark, formatLocationFromSearchPlaces, formatLocationMyMap } from './placeLists';

type Page = { offset: number; q: string };
type Places = ReturnType<typeof formatLocationMyMap> & { count: number };

const common = { limit: PAGE_LIMIT.SINGLE, order: [FILTER_ORDER.NEWEST] };

/** Only tells how far away each place is: the list doesn't wait long for it. */
const ROUGH_POSITION = { enableHighAccuracy: false, timeout: 3000, maximumAge: 60_000 };

/** One page of each tab of the choice of a place. */
export const readTab: Record<LOCATION_TAB, (client: ApolloClient, page: Page) => Steps<Places>> = {
  *ALL(client, { offset, q }) {
    // Awaited before the search because the query carries the position.
    const here = yield* wait(
      checkPermissionAndGetMyCoordinate({ shouldThrowError: false, options: ROUGH_POSITION }),
    );
    // Without a valid position the search still runs, with coordinates undefined. Picking the two
    // fields keeps anything else in the position out of the query.
    const coordinates = LatLng.validate(here)
      ? { latitude: here.latitude, longitude: here.longitude }
      : undefined;
    const placeSearch = {
      q,
      mode: SEARCH_TYPE_LOCATION.PLACES,
      coordinates,
      distanceUnlimited: true,
      tableName: MAIN_TABLE_NAME_LIST,
    };
    // Here the text travels inside placeSearch; the saved places take it directly in the filter.
    const filter = { ...common, offset, placeSearch };
    const { searchPlaces: page } = yield* wait(query(SEARCH_PLACES_QUERY, { filter }, client));
    return { ...formatLocationFromSearchPlaces(page.data), count: page.count };
  },
  *SAVED(client, { offset, q }) {
    const filter = { ...common, q, offset, where: { bookmarkType: 'LOCATION_ALL' as const } };
    const { getBookmarks: page } = yield* wait(query(GET_LOCATION_BOOKMARK, { filter }, client));
    return { ...formatLocationBookmark(page.data), count: page.count };
  },
  /** The server has no search among the visits. */
  *VISITED(client, { offset }) {
    const variables = { filter: { ...common, offset }, isCallLocationCounter: false };
    const { getMyLocations: page } = yield* wait(query(GET_MY_LOCATIONS, variables, client));
    return { ...formatLocationMyMap(page.data), count: page.count };
  },
};
