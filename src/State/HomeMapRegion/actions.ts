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
import type { ReviewEntry } from '../reviewLists';
import type { Callback } from '../routine';
import type { RegionRecord, WeatherDayRow } from './records';

/** The region, by its id on the server. */
type OfRegion = { adId: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`HomeMapRegion/${name}`);

export const HomeMapRegionActions = {
  getRegionDataByAdCodeRequest: on<OfRegion & { provinceName?: string } & Callback>(
    'getRegionDataByAdCodeRequest',
  ),
  getRegionDataByAdCodeSuccess: on<OfRegion & { data: RegionRecord }>('getRegionDataByAdCodeSuccess'),
  getRegionDataByAdCodeFailure: on('getRegionDataByAdCodeFailure'),

  /** The places of each top list, by the id of the list. */
  getTopDetailSuccess: on<{
    data: Record<number, Omit<LocationListEntry, 'locationType'>[]>;
    locationJson: LocationTable;
  }>('getTopDetailSuccess'),

  getMapLocationsRequest: on<
    VariablesOf<typeof GET_MAP_LOCATIONS_QUERY> & { isRefresh?: boolean } & Callback
  >('getMapLocationsRequest'),
  getMapLocationsSuccess: on<
    OfRegion & {
      isRefresh?: boolean;
      data: MapLocationRecord[];
      countByAdId: number;
      tableName?: string | null;
    }
  >('getMapLocationsSuccess'),
  getMapLocationsFailure: on('getMapLocationsFailure'),

  getTopLocationsRequest: on<{ filter: { id: number } } & Callback>('getTopLocationsRequest'),
  getTopLocationsSuccess: on<OfRegion & { data: TopLocationLists }>('getTopLocationsSuccess'),
  getTopLocationsFailure: on('getTopLocationsFailure'),

  /** The days as "YYYY-MM-DD". */
  getWeatherDataRequest: on<
    OfRegion & { latitude: number; longitude: number; startDate: string; endDate: string } & Callback
  >('getWeatherDataRequest'),
  getWeatherDataSuccess: on<OfRegion & { data: WeatherDayRow[] }>('getWeatherDataSuccess'),
  getWeatherDataFailure: on('getWeatherDataFailure'),

  getSuggestionLocationsRequest: on<
    OfRegion & {
      locationType: MAIN_LOCATION_TYPE;
      offset?: number;
      refreshing?: boolean;
    } & PlaceSearchChoice &
      Callback
  >('getSuggestionLocationsRequest'),
  getSuggestionLocationsSuccess: on<
    OfRegion & {
      locationType: MAIN_LOCATION_TYPE;
      offset?: number;
      count: number;
      data: LocationListEntry[];
      locationJson: LocationTable;
    }
  >('getSuggestionLocationsSuccess'),
  getSuggestionLocationsFailure: on('getSuggestionLocationsFailure'),

  getFascinatingExperienceByAdIdRequest: on<OfRegion & { offset?: number } & Callback>(
    'getFascinatingExperienceByAdIdRequest',
  ),
  getFascinatingExperienceByAdIdSuccess: on<
    OfRegion & { offset?: number; total: number; data: ReviewEntry[] }
  >('getFascinatingExperienceByAdIdSuccess'),
  getFascinatingExperienceByAdIdFailure: on<OfRegion>('getFascinatingExperienceByAdIdFailure'),
};
