/*
 * Answers the requests for a region's page: the payload becomes query variables, the reply goes
 * through a formatter, and the result is put as a success action for the reducer. Each call of
 * `routine` takes the request action, the failure action, the generator that does the work, and a
 * function that derives a key from the payload. That key names the region, or the region and kind,
 * that the answer is for.
 */
import { put } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { SEARCH_TYPE_LOCATION } from '@/Config/placeLists';
import { TABLE_NAME } from '@/Config/places';
import {
  GET_FASCINATING_EXPERIENCE_QUERY,
  GET_MAP_LOCATIONS_QUERY,
  GET_REGION_DATA_BY_AD_CODE,
  GET_SUGGESTION_LOCATION_QUERY,
  GET_TOP_LOCATION_QUERY,
} from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { needData } from '@/Services/rest/client';
import { WeatherServiceApi } from '@/Services/rest/weather';

import { formatJsonTopLocation, formatMapLocations } from '../Location/mapPoints';
import { formatLocationFromSearchPlaces } from '../Location/placeLists';
import { toPlaceSearch } from '../placeSearch';
import { PostActions } from '../Post/actions';
import { formatPostList } from '../Post/postLists';
import { routine, wait } from '../routine';
import { HomeMapRegionActions as A } from './actions';
import { formatRegionData, formatTopDetailList, formatWeatherData } from './formatters';
import { getMarkerKeys, getSuggestionKey } from './slice';

export const getRegionDataByAdCode = routine(
  A.getRegionDataByAdCodeRequest,
  A.getRegionDataByAdCodeFailure,
  function* (client, { adId }) {
    const filter = { id: adId };
    const { getAreaTopByCode: region } = yield* wait(query(GET_REGION_DATA_BY_AD_CODE, { filter }, client));
    // One reply feeds two actions. The region goes first, which also clears its loading flag; on a
    // first load its tiles are there a moment before selectTopDetailById finds their places.
    yield put(A.getRegionDataByAdCodeSuccess({ adId, data: formatRegionData(region) }));
    const { locationByTopId: data, locationJson } = formatTopDetailList(region);
    yield put(A.getTopDetailSuccess({ data, locationJson }));
  },
  ({ adId }) => adId,
);

/**
 * With no failure action, a failed search leaves the outdated marks of a refresh standing, so the
 * next answer that comes still replaces the old markers. The key is one marker name for a filter
 * with a kind, and four joined by commas for a filter without.
 */
export const getMapLocationsByAdId = routine(
  A.getMapLocationsRequest,
  undefined,
  function* (client, { filter }) {
    const { searchPlaces: found } = yield* wait(query(GET_MAP_LOCATIONS_QUERY, { filter }, client));
    const data = formatMapLocations(found.data);
    yield put(A.getMapLocationsSuccess({ filter, data }));
    // Counts the markers of this answer alone, not those the store holds after merging.
    return data.length;
  },
  ({ filter }) => getMarkerKeys(filter).join(),
);

/**
 * The request names the region as `filter.id` but the failure wants `adId`, so { filter: { id: 5 }
 * } has to become { adId: 5 } for the reducer to clear the right flag.
 */
export const getTopLocationsByAdId = routine(
  A.getTopLocationsRequest,
  ({ filter }: { filter: { id: number } }) => A.getTopLocationsFailure({ adId: filter.id }),
  function* (client, { filter }) {
    const { getTopMapByCode: lists } = yield* wait(query(GET_TOP_LOCATION_QUERY, { filter }, client));
    yield put(A.getTopLocationsSuccess({ adId: filter.id, data: formatJsonTopLocation(lists) }));
  },
  ({ filter }) => filter.id,
);

export const getWeatherData = routine(
  A.getWeatherDataRequest,
  A.getWeatherDataFailure,
  function* (_client, { adId, latitude, longitude, startDate, endDate }) {
    // The four daily series are those that formatWeatherData reads side by side by index: entry 2
    // of each belongs to entry 2 of `daily.time`. Leaving one out here would break its rows.
    const reply = yield* wait(
      WeatherServiceApi.getWeatherData({
        latitude,
        longitude,
        start_date: startDate,
        end_date: endDate,
        timezone: 'GMT',
        current_weather: true,
        daily: ['weathercode', 'apparent_temperature_max', 'apparent_temperature_min', 'windspeed_10m_max'],
      }),
    );
    yield put(A.getWeatherDataSuccess({ adId, data: formatWeatherData(needData(reply)) }));
  },
  ({ adId }) => adId,
);

export const getSuggestionLocation = routine(
  A.getSuggestionLocationsRequest,
  A.getSuggestionLocationsFailure,
  function* (client, { adId, locationType, offset = 0, ...choice }) {
    const { placeSearch, placeSort } = toPlaceSearch(choice);
    // The inner `placeSearch` is spread last, so a field that it shares with the defaults before
    // it wins over them.
    const filter = {
      offset,
      limit: PAGE_LIMIT.MAX,
      where: { tableName: TABLE_NAME[locationType] },
      placeSearch: { adId, mode: SEARCH_TYPE_LOCATION.PLACES, ...placeSearch },
      placeSort,
    };
    const { searchPlaces: page } = yield* wait(query(GET_SUGGESTION_LOCATION_QUERY, { filter }, client));
    const { locationList: data, locationJson } = formatLocationFromSearchPlaces(page.data);
    yield put(
      A.getSuggestionLocationsSuccess({ adId, locationType, offset, count: page.count, data, locationJson }),
    );
  },
  getSuggestionKey,
);

export const getFascinatingExperienceByAdId = routine(
  A.getFascinatingExperienceByAdIdRequest,
  A.getFascinatingExperienceByAdIdFailure,
  function* (client, { adId, offset = 0 }) {
    const variables = { adId, filter: { offset, limit: PAGE_LIMIT.SINGLE } };
    const answer = yield* wait(query(GET_FASCINATING_EXPERIENCE_QUERY, variables, client));
    const { count: total, data: posts } = answer.getFascinatingExperience;
    const { postJson, arrayId: data } = formatPostList(posts);
    // The posts themselves go in before the list that refers to them, so that no entry stands in
    // the region's list without its post.
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(A.getFascinatingExperienceByAdIdSuccess({ adId, offset, total, data }));
  },
  ({ adId }) => adId,
);

export const reads = [
  getRegionDataByAdCode,
  getMapLocationsByAdId,
  getTopLocationsByAdId,
  getWeatherData,
  getSuggestionLocation,
  getFascinatingExperienceByAdId,
];
