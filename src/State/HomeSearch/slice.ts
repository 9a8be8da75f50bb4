import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { VariablesOf } from 'gql.tada';

import type { GET_PROVINCES_QUERY } from '@/Services/documents';

import type { CountryRecord, ProvinceRecord } from './formatters';

/** The code of the country that the app opens with. */
const HOME_COUNTRY = 'VN';

export type ProvincesRequest = VariablesOf<typeof GET_PROVINCES_QUERY>['filter'];
type Provinces = { total: number; data: ProvinceRecord[] };

const initialState = {
  countries: [] as CountryRecord[],
  /** The country that the home search and the provinces work in. */
  selectedCountry: undefined as CountryRecord | undefined,
  homeMapCountriesLoading: false,
  /** The provinces loaded so far, by the country's id. */
  jsonProvinces: {} as Record<string, Provinces>,
  refreshingProvinces: false,
  loadingProvinces: false,
};
export type HomeSearchState = typeof initialState;

const getHomeCountry = (countries: CountryRecord[]) =>
  countries.find(({ code }) => code === HOME_COUNTRY) ?? countries[0];

/** What stays after a log-out: the countries, not the one that the user was looking at. */
export const keepCountries = ({ countries, jsonProvinces }: HomeSearchState): Partial<HomeSearchState> => ({
  countries,
  jsonProvinces,
  selectedCountry: getHomeCountry(countries),
});

const endProvinces = (state: HomeSearchState) => {
  state.refreshingProvinces = false;
  state.loadingProvinces = false;
};

const slice = createSlice({
  name: 'HomeSearch',
  initialState,
  reducers: {
    getCountriesRequest(state) {
      state.homeMapCountriesLoading = true;
    },
    getCountriesSuccess(state, { payload }: PayloadAction<{ count: number; data: CountryRecord[] }>) {
      state.homeMapCountriesLoading = false;
      state.countries = payload.data;
      state.selectedCountry = getHomeCountry(payload.data);
    },
    getCountriesFailure(state) {
      state.homeMapCountriesLoading = false;
    },
    changeCountry(state, { payload }: PayloadAction<{ selectedCountry?: CountryRecord }>) {
      state.selectedCountry = payload.selectedCountry;
    },

    getProvincesRequest(state, { payload }: PayloadAction<ProvincesRequest>) {
      state.loadingProvinces = !!payload.offset;
      state.refreshingProvinces = !payload.offset;
    },
    getProvincesSuccess(
      state,
      { payload }: PayloadAction<Provinces & { countryAdId: number; offset?: number | null }>,
    ) {
      const { countryAdId, offset, total, data } = payload;
      const former = offset ? (state.jsonProvinces[countryAdId]?.data ?? []) : [];
      state.jsonProvinces[countryAdId] = { total, data: [...former, ...data] };
      endProvinces(state);
    },
    getProvincesFailure: endProvinces,
  },
});

export const { actions, reducer: HomeSearchReducer } = slice;
