import { createAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { HOME_TYPE_SEARCH } from '@/Config/homeRegion';
import type { GET_PROVINCES_QUERY, ServerHomeHit } from '@/Services/documents';
import type { Coordinate } from '@/Utils/coordinates';

import type { Callback } from '../routine';
import type { AddressHit, CountryRecord, ProvinceRecord } from './formatters';

export type Provinces = { total: number; data: ProvinceRecord[] };

/** What the home map opens with: a point or the bounds of an area. */
export type InitDataHomeMap = {
  textSearch?: string;
  typeSearch?: HOME_TYPE_SEARCH | '';
  latitude?: number | null;
  longitude?: number | null;
  southWest?: Coordinate;
  northEast?: Coordinate;
};

const on = <Payload = void>(name: string) => createAction<Payload>(`HomeSearch/${name}`);

export const HomeSearchActions = {
  getCountriesRequest: on<Callback | undefined>('getCountriesRequest'),
  getCountriesSuccess: on<{ count: number; data: CountryRecord[] }>('getCountriesSuccess'),
  getCountriesFailure: on('getCountriesFailure'),
  changeCountry: on<{ selectedCountry?: CountryRecord }>('changeCountry'),

  /** Asks for the provinces of the selected country. */
  getProvincesRequest: on<VariablesOf<typeof GET_PROVINCES_QUERY>['filter'] & Callback>(
    'getProvincesRequest',
  ),
  getProvincesSuccess: on<Provinces & { countryAdId: number; offset?: number | null }>('getProvincesSuccess'),
  getProvincesFailure: on('getProvincesFailure'),

  /** Addresses, for the choice of a point on the map. */
  getLocationSearchRequest: on<{ q?: string; offset?: number } & Callback>('getLocationSearchRequest'),
  getLocationSearchSuccess: on<{ q: string; offset: number; count: number; data: AddressHit[] }>(
    'getLocationSearchSuccess',
  ),
  getLocationSearchFailure: on('getLocationSearchFailure'),

  /** Places and regions of the selected country. */
  getResultSearchRequest: on<{ q?: string; offset?: number } & Callback>('getResultSearchRequest'),
  /** `adId` is the country that was searched. */
  getResultSearchSuccess: on<{
    q: string;
    adId?: number;
    offset: number;
    count: number;
    data: ServerHomeHit[];
  }>('getResultSearchSuccess'),
  getResultSearchFailure: on('getResultSearchFailure'),
  clearSearchResult: on('clearSearchResult'),
  setTextSearch: on<string>('setTextSearch'),

  setInitDataHomeMap: on<InitDataHomeMap>('setInitDataHomeMap'),
};
