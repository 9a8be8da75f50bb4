/*
 * Declares the actions through which a region's page asks for data and receives it. A request is
 * answered by a routine, which queries the server and dispatches the matching success or failure,
 * and the reducer files the result. The answers repeat what names their list, such as the region's
 * id or the filter, since the reducer has nothing else to tell which list or loading flag they
 * belong to.
 */
import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { MAIN_LOCATION_TYPE } from '@/Config/places';
import type { GET_MAP_LOCATIONS_QUERY } from '@/Services/documents';

import type {
  LocationListEntry,
  LocationTable,
  MapLocationRecord,
  TopLocationLists,
} from '../Location/records';
import type { PlaceSearchChoice } from '../placeSearch';
import type { ReviewEntry as PostEntry } from '../reviewLists';
import type { Callback } from '../routine';
import type { RegionRecord, WeatherDayRow } from './formatters';

/** The region, by its id on the server. */
type OfRegion = { adId: number };
/**
 * Region and kind together name one list of suggestions, as in getSuggestionKey. A missing
 * `offset` means the first page: the routine reads it as 0 and the reducer tests `!offset`.
 */
type OfSuggestions = OfRegion & { locationType: MAIN_LOCATION_TYPE; offset?: number };
/** Names the region and one kind of places, or none for all. */
export type MapFilter = VariablesOf<typeof GET_MAP_LOCATIONS_QUERY>['filter'];

/**
 * The prefix keeps these types apart from equal names in other domains:
 * `on('getTopLocationsFailure')` has the type "HomeMapRegion/getTopLocationsFailure". Without a
 * type argument the action takes no payload.
 */
const on = <Payload = void>(name: string) => createAction<Payload>(`HomeMapRegion/${name}`);

/**
 * Map locations have no failure action, because their request sets no loading flag that would have
 * to be cleared. The top details have no request of their own: they come out of the answer for the
 * region.
 */
export const HomeMapRegionActions = {
  getRegionDataByAdCodeRequest: on<OfRegion & { provinceName?: string } & Callback>(
    'getRegionDataByAdCodeRequest',
  ),
  getRegionDataByAdCodeSuccess: on<OfRegion & { data: RegionRecord }>('getRegionDataByAdCodeSuccess'),
  getRegionDataByAdCodeFailure: on<OfRegion>('getRegionDataByAdCodeFailure'),

  /** The places of each top list, by the id of the list. */
  getTopDetailSuccess: on<{ data: Record<number, LocationListEntry[]>; locationJson: LocationTable }>(
    'getTopDetailSuccess',
  ),

  /**
   * `isRefresh` is for markers that replace those of the kind; it holds until some have come. The answer is
   * how many have come.
   */
  getMapLocationsRequest: on<{ filter: MapFilter; isRefresh?: boolean } & Callback<number>>(
    'getMapLocationsRequest',
  ),
  getMapLocationsSuccess: on<{ filter: MapFilter; data: MapLocationRecord[] }>('getMapLocationsSuccess'),

  getTopLocationsRequest: on<{ filter: { id: number } } & Callback>('getTopLocationsRequest'),
  getTopLocationsSuccess: on<OfRegion & { data: TopLocationLists }>('getTopLocationsSuccess'),
  getTopLocationsFailure: on<OfRegion>('getTopLocationsFailure'),

  /** The days as "YYYY-MM-DD". */
  getWeatherDataRequest: on<
    OfRegion & { latitude: number; longitude: number; startDate: string; endDate: string } & Callback
  >('getWeatherDataRequest'),
  getWeatherDataSuccess: on<OfRegion & { data: WeatherDayRow[] }>('getWeatherDataSuccess'),
  getWeatherDataFailure: on<OfRegion>('getWeatherDataFailure'),

  getSuggestionLocationsRequest: on<OfSuggestions & { refreshing?: boolean } & PlaceSearchChoice & Callback>(
    'getSuggestionLocationsRequest',
  ),
  getSuggestionLocationsSuccess: on<
    OfSuggestions & { count: number; data: LocationListEntry[]; locationJson: LocationTable }
  >('getSuggestionLocationsSuccess'),
  getSuggestionLocationsFailure: on<OfSuggestions>('getSuggestionLocationsFailure'),

  getFascinatingExperienceByAdIdRequest: on<OfRegion & { offset?: number; isRefresh?: boolean } & Callback>(
    'getFascinatingExperienceByAdIdRequest',
  ),
  getFascinatingExperienceByAdIdSuccess: on<OfRegion & { offset?: number; total: number; data: PostEntry[] }>(
    'getFascinatingExperienceByAdIdSuccess',
  ),
  getFascinatingExperienceByAdIdFailure: on<OfRegion>('getFascinatingExperienceByAdIdFailure'),
};
