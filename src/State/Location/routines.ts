/*
 * Holds the sagas that answer the read requests for places: tabs, two searches, one place in
 * detail, similar places and reviews. Each waits for its query, formats the answer and puts a
 * success action, while its failure action is handed to `routine` beside it. Full records go to
 * the shared store of places and lists keep only entries, so a place read in several ways has one
 * record. Some pass a last function that names what a request is about, such as a tab or a place.
 */
import { put } from 'redux-saga/effects';

import { ErrorCode } from '@/Config/errorCodes';
import { PAGE_LIMIT } from '@/Config/paging';
import { SEARCH_TYPE_LOCATION } from '@/Config/placeLists';
import { LOCATION_KEY_ID, MAIN_TABLE_NAME_LIST } from '@/Config/places';
import {
  GET_LOCATION_BY_ID_WITH_TYPE,
  GET_LOCATION_SEARCH_LIST_QUERY,
  SEARCH_TAVURO_LOCATION_LIST_QUERY,
  type ServerTopPlace,
} from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { toId } from '@/Utils/toId';

import { LocationStoreActions } from '../LocationStore/actions';
import { readReviews } from '../readReviews';
import { routine, wait } from '../routine';
import { LocationActions as A } from './actions';
import { formatLocationDetail } from './detail';
import { getKeyLocationType, getPlaceKey } from './kinds';
import { getReviewKey } from './reviews';
import { formatLocationSearch } from './searchItems';
import { getApiTopSuggestion } from './suggestionQueries';
import { formatTopSuggestionLocation } from './suggestions';
import { readTab } from './tabs';

export const getLocation = routine(
  A.getLocationRequest,
  A.getLocationFailure,
  function* (client, { type, offset = 0, q = '' }) {
    const { count, locationList, locationJson } = yield* readTab[type](client, { offset, q });
    // Records go in before the list, so that an entry finds its place as soon as it appears.
    yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
    yield put(A.getLocationSuccess({ type, offset, locationList, count }));
  },
  ({ type }) => type,
);

export const getLocationSearch = routine(
  A.getLocationSearchRequest,
  () => A.getLocationSearchFailed(),
  function* (client, { filter: { offset = 0, limit = PAGE_LIMIT.MULTIPLE, placeSearch, where } }) {
    // The mode and the tables are fixed here, so a caller can choose only the text, the paging and
    // `where`. A missing text is sent as an empty string.
    const filter = {
      where,
      offset,
      limit,
      placeSearch: {
        q: placeSearch?.q ?? '',
        mode: SEARCH_TYPE_LOCATION.PLACES,
        tableName: MAIN_TABLE_NAME_LIST,
      },
    };
    const { searchPlaces: page } = yield* wait(query(GET_LOCATION_SEARCH_LIST_QUERY, { filter }, client));
    const data = formatLocationSearch(page.data);
    yield put(A.getLocationSearchSuccess({ offset, count: page.count, data }));
  },
);

/**
 * Answers from here pass through the same formatter as those of the search above, so both give
 * items of one shape.
 */
export const searchTavuroLocation = routine(
  A.searchTavuroLocationRequest,
  () => A.searchTavuroLocationFailure(),
  function* (
    client,
    { q = '', offset = 0, limit = PAGE_LIMIT.MULTIPLE, includeMyLocationRequested = false },
  ) {
    const filter = { q, includeMyLocationRequested, offset, limit };
    const { searchTavuroLocations: page } = yield* wait(
      query(SEARCH_TAVURO_LOCATION_LIST_QUERY, { filter }, client),
    );
    const data = formatLocationSearch(page.data);
    yield put(A.searchTavuroLocationSuccess({ offset, count: page.count, data }));
  },
);

/**
 * { foodId: 12 } and { foodId: '12' } both give "FOOD-12", so the same place is named alike
 * whether its id came as a number or as text.
 */
const toText = (record: object) => {
  const { locationType, id } = getPlaceKey(record);
  return `${locationType}-${id}`;
};

export const getLocationDetailWithType = routine(
  A.getLocationByIdWithTypeRequest,
  () => A.getLocationByIdWithTypeFailed(),
  function* (client, place) {
    const { key, locationType } = getKeyLocationType(place);
    // It may come from a link.
    const id = toId(getPlaceKey(place).id);
    // An unusable id is refused before anything is sent, with the same error as a place that is
    // not found, so callers handle one case.
    if (!id) throw new Error(ErrorCode.OBJECT_NOT_FOUND);
    const { getLocationsByIdWithType: answer } = yield* wait(
      query(GET_LOCATION_BY_ID_WITH_TYPE, { id, filter: { locationType } }, client),
    );
    // The answer holds the place under its kind's key, so a food place is read from a different
    // field than a sight.
    const found = answer?.[key];
    if (!found) throw new Error(ErrorCode.OBJECT_NOT_FOUND);
    const detail = formatLocationDetail(found, locationType);
    // Filed under kind and id, since the same id may exist in several kinds. The id used is the
    // one `toId` gave, not the raw one from the request.
    yield put(LocationStoreActions.addLocationJson({ data: { [locationType]: { [id]: detail } } }));
    return detail;
  },
  toText,
);

export const getTopSuggestionLocations = routine(
  A.getTopSuggestionLocationRequest,
  () => A.getTopSuggestionLocationFailure(),
  function* (client, { id, type }) {
    const source = getApiTopSuggestion(type);
    // There are none for spas.
    if (!source) return;
    const answer = yield* wait(query(source.api, { filter: { id } }, client));
    // The query and the field holding its answer differ by kind, and `source` names both.
    const places = (answer as Record<string, ServerTopPlace[]>)[source.response];
    // The id goes along so that the formatter can keep the place itself out of its own list.
    // Records and list travel together in this one action.
    yield put(
      A.getTopSuggestionLocationSuccess({ id, type, data: formatTopSuggestionLocation(places, type, id) }),
    );
  },
  ({ id, type }) => `${type}-${id}`,
);

export const getLocationReviewPosts = routine(
  A.getLocationReviewsRequest,
  A.getLocationReviewsFailure,
  function* (client, { locationId, locationType, hasCheckIn, firstPage = false, createdAtLt }) {
    // FOOD with id 12 becomes { foodId: 12 }, the form in which the filter names a place.
    const about = { [LOCATION_KEY_ID[locationType]]: locationId };
    // The check-in condition is sent only when it is set. Sending false could be read as a wish
    // for something other than all reviews, so the field is left out instead.
    const where = { ...about, createdAtLt, ...(hasCheckIn && { hasCheckIn }) };
    const page = yield* readReviews(client, where);
    yield put(A.getLocationReviewsSuccess({ locationId, locationType, hasCheckIn, firstPage, ...page }));
  },
  getReviewKey,
);

/**
 * A routine has to be listed here to be among the exported reads; defining it above is not enough.
 */
export const reads = [
  getLocation,
  getLocationSearch,
  searchTavuroLocation,
  getLocationDetailWithType,
  getTopSuggestionLocations,
  getLocationReviewPosts,
];
