import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import type { ServerHomeHit } from '@/Services/documents';

import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { HomeSearchActions as A, type InitDataHomeMap, type Provinces } from './actions';
import type { AddressHit, CountryRecord } from './formatters';

/** The code of the country that the app opens with. */
const HOME_COUNTRY = 'VN';

const initialState = {
  countries: [] as CountryRecord[],
  /** The country that the home search and the provinces work in. */
  selectedCountry: undefined as CountryRecord | undefined,
  homeMapCountriesLoading: false,

  /** The provinces loaded so far, by the country's id. */
  jsonProvinces: {} as Record<string, Provinces>,
  refreshingProvinces: false,
  loadingProvinces: false,

  /** The text of the home search, or the name of what was chosen there. */
  textSearch: '',
  homeMapSearchData: [] as ServerHomeHit[],
  homeMapSearchCount: 0,
  homeMapSearchLoading: false,
  /** The country that these results lie in: another one may have been selected since. */
  homeMapSearchAdId: undefined as number | undefined,

  /** What these addresses were found by. */
  locationSearchText: '',
  locationSearchList: [] as AddressHit[],
  locationSearchListCount: 0,
  locationSearchListLoading: false,

  initDataHomeMap: {} as InitDataHomeMap,
};
export type HomeSearchState = typeof initialState;
type Builder = ActionReducerMapBuilder<HomeSearchState>;

/** The selected country stays while it is offered. */
const chooseCountry = (countries: CountryRecord[], selected?: CountryRecord) =>
  countries.find(({ adId }) => adId === selected?.adId) ??
  countries.find(({ code }) => code === HOME_COUNTRY) ??
  countries[0];

/** What stays after a log-out: the countries, not the one that the user was looking at. */
export const keepCountries = ({ countries, jsonProvinces }: HomeSearchState): Partial<HomeSearchState> => ({
  countries,
  jsonProvinces,
  selectedCountry: chooseCountry(countries),
});

const addCountryCases = (builder: Builder) => {
  const endProvinces = (state: HomeSearchState) => {
    state.refreshingProvinces = false;
    state.loadingProvinces = false;
  };
  builder
    .addCase(A.getCountriesSuccess, (state, { payload: { data } }) => {
      state.countries = data;
      state.selectedCountry = chooseCountry(data, state.selectedCountry);
    })
    .addCase(A.changeCountry, (state, { payload }) => {
      state.selectedCountry = payload.selectedCountry;
    })
    .addCase(A.getProvincesRequest, (state, { payload }) => {
      state.loadingProvinces = !!payload.offset;
      state.refreshingProvinces = !payload.offset;
    })
    .addCase(A.getProvincesSuccess, (state, { payload: { countryAdId, offset, total, data } }) => {
      const former = offset ? (state.jsonProvinces[countryAdId]?.data ?? []) : [];
      state.jsonProvinces[countryAdId] = { total, data: [...former, ...data] };
      endProvinces(state);
    })
    .addCase(A.getProvincesFailure, endProvinces);
};

const results = pagedList<HomeSearchState, ServerHomeHit>({
  list: 'homeMapSearchData',
  total: 'homeMapSearchCount',
});
const addresses = pagedList<HomeSearchState, AddressHit>({
  list: 'locationSearchList',
  total: 'locationSearchListCount',
  filter: 'locationSearchText',
});
const addSearchCases = (builder: Builder) =>
  builder
    .addCase(A.getLocationSearchRequest, (state, { payload: { q: filter = '' } }) =>
      addresses.request(state, { filter }),
    )
    .addCase(A.getLocationSearchSuccess, (state, { payload: { q: filter, offset, count: total, data } }) =>
      addresses.success(state, { filter, isFirst: !offset, data, total }),
    )
    .addCase(A.getResultSearchRequest, (state, { payload }) => {
      state.textSearch = payload.q ?? '';
    })
    .addCase(A.getResultSearchSuccess, (state, { payload: { q, adId, offset, count: total, data } }) => {
      // The field has been emptied meanwhile, or something was chosen.
      if (q !== state.textSearch) return;
      results.success(state, { isFirst: !offset, data, total });
      state.homeMapSearchAdId = adId;
    })
    .addCase(A.clearSearchResult, (state) => {
      state.textSearch = '';
      state.homeMapSearchData = [];
      state.homeMapSearchCount = 0;
    })
    .addCase(A.setTextSearch, (state, { payload }) => {
      state.textSearch = payload;
    })
    .addCase(A.setInitDataHomeMap, (state, { payload }) => {
      state.initDataHomeMap = payload;
      state.textSearch = payload.textSearch ?? '';
    });

export const HomeSearchReducer = createReducer(initialState, (builder) => {
  addCountryCases(builder);
  addSearchCases(builder);
  addLoadingFlags(builder, {
    homeMapCountriesLoading: A.getCountriesRequest,
    homeMapSearchLoading: A.getResultSearchRequest,
    locationSearchListLoading: A.getLocationSearchRequest,
  });
});
