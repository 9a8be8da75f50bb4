/*
 * Holds what the server said about regions and tells how each action changes it. The tables lie
 * flat under a region id, a top list id, or a name made of region and kind; the key functions are
 * shared with the routines and selectors, so that writing and reading meet at the same name. For
 * region data, top markers and weather, a request raises a loading flag, success stores the data
 * and lowers it, and failure lowers it and leaves held data alone. Goods and experiences also
 * follow changes from other domains.
 */
import { createReducer, current } from '@reduxjs/toolkit';

import { MAIN_LOCATION_TYPE, TABLE_NAME } from '@/Config/places';

import { ContributeActions } from '../Contribute/actions';
import { keyedList } from '../keyedList';
import type { LocationListEntry, MapLocationRecord, TopLocationLists } from '../Location/records';
import { PostActions } from '../Post/actions';
import type { ReviewEntry as PostEntry } from '../reviewLists';
import { HomeMapRegionActions as A, type MapFilter } from './actions';
import type { RegionRecord, WeatherDayRow } from './formatters';

/** Without the records that stand in their own domains. */
export type RegionEntry = { provinceName?: string } & Partial<
  Omit<RegionRecord, 'eventFestivalJson' | 'transportJson' | 'planJson'>
>;

/**
 * A missing key means that nothing has come yet, and the selectors supply the defaults. So no
 * region has to be set up before its first action.
 */
const initialState = {
  /* By region. */
  regionDataJson: {} as Record<number, RegionEntry>,
  regionDataLoading: {} as Record<number, boolean>,
  weatherDataJson: {} as Record<number, WeatherDayRow[]>,
  weatherDataLoading: {} as Record<number, boolean>,
  topLocationsJson: {} as Record<number, TopLocationLists>,
  topLocationsLoading: {} as Record<number, boolean>,
  fascinatingExperienceJson: {} as Record<number, PostEntry[]>,
  fascinatingExperienceLoading: {} as Record<number, boolean>,
  fascinatingExperienceRefreshing: {} as Record<number, boolean>,
  fascinatingExperienceTotal: {} as Record<number, number>,

  /* By top list. */
  topDataJson: {} as Record<number, LocationListEntry[]>,

  /* By region and kind. */
  suggestionLocationJson: {} as Record<string, LocationListEntry[]>,
  suggestionLocationLoading: {} as Record<string, boolean>,
  suggestionLocationRefreshing: {} as Record<string, boolean>,
  suggestionLocationCount: {} as Record<string, number>,
  mapLocationJson: {} as Record<string, MapLocationRecord[]>,
  /** The markers that the next answer replaces. */
  mapLocationOutdated: {} as Record<string, boolean>,
};
export type HomeMapRegionState = typeof initialState;

type OfKind = { adId: number; locationType: MAIN_LOCATION_TYPE };
/** Under which name the tables hold the suggested places of one kind. */
export const getSuggestionKey = ({ adId, locationType }: OfKind) => `${adId} ${locationType}`;

const MAP_TABLES = [TABLE_NAME.WHERE, TABLE_NAME.DRINK, TABLE_NAME.FOOD, TABLE_NAME.STAY];
/**
 * `adId` may be anything, since a filter may lack one; its markers then stand under "undefined"
 * and the kind, apart from those of real regions.
 */
export const getMarkerKey = (adId: unknown, tableName: string) => `${String(adId)} ${tableName}`;
/** Which lists of markers a map's search fills: that of one kind, or all. */
export const getMarkerKeys = ({ where, placeSearch }: MapFilter) =>
  (where?.tableName ? [where.tableName] : MAP_TABLES).map((name) => getMarkerKey(placeSearch?.adId, name));

/**
 * Binds the shared list code to the four tables of suggested places, so that the cases below pass
 * just the state, the key and what has come.
 */
const suggestions = keyedList<HomeMapRegionState, LocationListEntry>({
  list: 'suggestionLocationJson',
  loading: 'suggestionLocationLoading',
  refreshing: 'suggestionLocationRefreshing',
  total: 'suggestionLocationCount',
});
/**
 * Keyed by the region's id alone. A deleted post is taken out through `remove` with the id of the
 * post, as that action names no region here.
 */
const experiences = keyedList<HomeMapRegionState, PostEntry>({
  list: 'fascinatingExperienceJson',
  loading: 'fascinatingExperienceLoading',
  refreshing: 'fascinatingExperienceRefreshing',
  total: 'fascinatingExperienceTotal',
});

/** Each place once: at the position where it first stood, with its newest data. */
const addMarkers = (held: MapLocationRecord[] = [], newer: MapLocationRecord[]) => [
  ...new Map([...held, ...newer].map((marker) => [marker.cacheId, marker])).values(),
];

export const HomeMapRegionReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getRegionDataByAdCodeRequest, (state, { payload: { adId, provinceName } }) => {
      state.regionDataLoading[adId] = true;
      // Keeps an entry that is already there, so asking again doesn't blank the page; for a new
      // region the province name can be shown before the answer. A name sent with a later request
      // is ignored.
      state.regionDataJson[adId] ??= { provinceName };
    })
    .addCase(A.getRegionDataByAdCodeSuccess, (state, { payload: { adId, data } }) => {
      const { eventFestivalJson, transportJson, planJson, ...region } = data;
      state.regionDataLoading[adId] = false;
      // The old entry comes first, so that its `provinceName` survives while the fields of the
      // answer win.
      state.regionDataJson[adId] = { ...state.regionDataJson[adId], ...region };
    })
    .addCase(A.getRegionDataByAdCodeFailure, (state, { payload }) => {
      state.regionDataLoading[payload.adId] = false;
    })
    .addCase(A.getTopDetailSuccess, (state, { payload }) => {
      // Merges by list id: with lists 3 and 4 held, an answer with 4 and 9 replaces 4, adds 9 and
      // leaves 3.
      Object.assign(state.topDataJson, payload.data);
    })

    .addCase(A.getMapLocationsRequest, (state, { payload: { filter, isRefresh } }) => {
      // Marks the lists instead of emptying them, so the map keeps its markers while the search
      // runs. A request without `isRefresh` doesn't take an earlier mark back.
      if (isRefresh) for (const key of getMarkerKeys(filter)) state.mapLocationOutdated[key] = true;
    })
    .addCase(A.getMapLocationsSuccess, (state, { payload: { filter, data } }) => {
      // A plain snapshot of the draft: addMarkers walks over all held markers, and reading them
      // through the draft would wrap each in a proxy.
      const held = current(state.mapLocationJson);
      // A list is written for each key, even an empty one, and from then on
      // selectMapLocationsCountByAdId gives its limit instead of undefined. Markers of a kind that
      // the filter doesn't cover are dropped.
      for (const key of getMarkerKeys(filter)) {
        const newer = data.filter(
          (marker) => getMarkerKey(filter.placeSearch?.adId, marker.locationMapType) === key,
        );
        // With a and b held, an answer of b and c gives a, the new b, c; if the list is marked
        // outdated, it gives b, c. An empty answer to a refresh empties the list.
        state.mapLocationJson[key] = addMarkers(state.mapLocationOutdated[key] ? [] : held[key], newer);
        state.mapLocationOutdated[key] = false;
      }
    })

    .addCase(A.getTopLocationsRequest, (state, { payload }) => {
      state.topLocationsLoading[payload.filter.id] = true;
    })
    .addCase(A.getTopLocationsSuccess, (state, { payload: { adId, data } }) => {
      state.topLocationsLoading[adId] = false;
      state.topLocationsJson[adId] = data;
    })
    .addCase(A.getTopLocationsFailure, (state, { payload }) => {
      state.topLocationsLoading[payload.adId] = false;
    })

    .addCase(A.getWeatherDataRequest, (state, { payload }) => {
      state.weatherDataLoading[payload.adId] = true;
    })
    .addCase(A.getWeatherDataSuccess, (state, { payload: { adId, data } }) => {
      state.weatherDataLoading[adId] = false;
      // The new days replace the old ones whole, so a request for other dates doesn't add to them.
      state.weatherDataJson[adId] = data;
    })
    .addCase(A.getWeatherDataFailure, (state, { payload }) => {
      state.weatherDataLoading[payload.adId] = false;
    })

    .addCase(A.getSuggestionLocationsRequest, (state, { payload }) =>
      suggestions.request(state, getSuggestionKey(payload), { isRefresh: payload.refreshing }),
    )
    .addCase(A.getSuggestionLocationsSuccess, (state, { payload }) => {
      const { offset, data, count: total } = payload;
      suggestions.success(state, getSuggestionKey(payload), { isFirst: !offset, data, total });
    })
    .addCase(A.getSuggestionLocationsFailure, (state, { payload }) =>
      suggestions.failure(state, getSuggestionKey(payload)),
    )

    .addCase(A.getFascinatingExperienceByAdIdRequest, (state, { payload }) =>
      experiences.request(state, payload.adId, payload),
    )
    .addCase(A.getFascinatingExperienceByAdIdSuccess, (state, { payload: { adId, offset, data, total } }) =>
      experiences.success(state, adId, { isFirst: !offset, data, total }),
    )
    .addCase(A.getFascinatingExperienceByAdIdFailure, (state, { payload }) =>
      experiences.failure(state, payload.adId),
    )
    .addCase(ContributeActions.updateContributeItemSuccess, (state, { payload: { data } }) => {
      const { id, name, minPrice, maxPrice, currencyId, measurementId, picture, pictureBlur } = data;
      const card = { id, name, minPrice, maxPrice, currencyId, measurementId, picture, pictureBlur };
      // The item isn't tied to a region here, so all of them are searched. A region whose goods
      // haven't come keeps `undefined`.
      for (const region of Object.values(state.regionDataJson))
        region.goods = region.goods?.map((held) => (held.id === id ? card : held));
    })
    .addCase(PostActions.deletePostSuccess, (state, { payload }) =>
      experiences.remove(state, payload.postId),
    ),
);
