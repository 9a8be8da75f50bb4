/*
 * Runs the home reads that are more than a plain section: the refresh of all sections, the
 * overview of places around, and the paged list of one kind. The refresh reads nothing itself; it
 * puts the section requests and waits for their callbacks. The two reads around query the server,
 * store the records, and then put the success that carries the lists.
 */
import { put } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { SEARCH_TYPE_LOCATION } from '@/Config/placeLists';
import { TABLE_NAME } from '@/Config/places';
import { GET_OVERVIEW_LOCATION_AROUND_QUERY, SEARCH_PLACES_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { formatLocationFromSearchPlaces } from '../Location/placeLists';
import { LocationStoreActions } from '../LocationStore/actions';
import { toPlaceSearch } from '../placeSearch';
import { routine, wait } from '../routine';
import { HomeActions as A, type SectionRequest } from './actions';
import { formatLocationAround } from './formatters';
import {
  getDishesMustTry,
  getFascinatingExperience,
  getLocationFamous,
  getLocationFavorite,
  getPlacesMustStay,
  getSettingSharePlan,
} from './sections';

/**
 * What a refresh covers. The places around are not among them: their requests need coordinates,
 * which `refreshHomeRequest` does not carry.
 */
const SECTIONS = [
  A.getLocationFamousRequest,
  A.getLocationFavoriteRequest,
  A.getFascinatingExperienceRequest,
  A.getSettingSharePlanRequest,
  A.getPlacesMustStayRequest,
  A.getDishesMustTryRequest,
];

export const refreshHome = routine(A.refreshHomeRequest, undefined, function* () {
  const answers: Promise<void>[] = [];
  for (const request of SECTIONS) {
    let end: SectionRequest['callback'];
    answers.push(
      new Promise((resolve, reject) => {
        // A promise runs this function at once, so `end` is set before the request below is put.
        end = (error) => (error ? reject(error) : resolve());
      }),
    );
    // Without an `offset` each section reads from 0.
    yield put(request({ callback: end }));
  }
  // Ends when every section has called back, or fails with the first error while the other
  // sections go on. A request whose callback is never called would keep the refresh waiting.
  yield* wait(Promise.all(answers));
});

export const getLocationAround = routine(
  A.getLocationAroundRequest,
  () => A.getLocationAroundFailure(),
  function* (client, { coordinates }) {
    const answer = yield* wait(query(GET_OVERVIEW_LOCATION_AROUND_QUERY, { coordinates }, client));
    const { locationJson, ...lists } = formatLocationAround(answer);
    // Records go in before the lists, so no entry is shown whose record is still to come.
    yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
    yield put(A.getLocationAroundSuccess(lists));
  },
);

export const getLocationAroundByType = routine(
  A.getLocationAroundByTypeRequest,
  A.getLocationAroundByTypeFailure,
  function* (client, { locationType, coordinates, offset = 0, ...choice }) {
    const { placeSearch, placeSort } = toPlaceSearch(choice);
    // `placeSearch` is spread last, so a key it sets wins over `coordinates` and `mode`.
    const filter = {
      offset,
      limit: PAGE_LIMIT.SINGLE,
      where: { tableName: TABLE_NAME[locationType] },
      placeSearch: { coordinates, mode: SEARCH_TYPE_LOCATION.PLACES, ...placeSearch },
      placeSort,
    };
    const { searchPlaces: page } = yield* wait(query(SEARCH_PLACES_QUERY, { filter }, client));
    const { locationList: data, locationJson } = formatLocationFromSearchPlaces(page.data);
    yield put(LocationStoreActions.addLocationJson({ data: locationJson }));
    yield put(A.getLocationAroundByTypeSuccess({ locationType, offset, count: page.count, data }));
  },
  ({ locationType }) => locationType,
);

/**
 * `refreshHome` depends on the six section routines running beside it, as their callbacks end its
 * wait.
 */
export const reads = [
  refreshHome,
  getLocationFamous,
  getLocationFavorite,
  getFascinatingExperience,
  getSettingSharePlan,
  getPlacesMustStay,
  getDishesMustTry,
  getLocationAround,
  getLocationAroundByType,
];
