/*
 * Reads the `homeSearch` branch of the store, for the routines of this folder among others. The
 * selectors compute nothing and return what the state holds, so a result keeps its reference until
 * the reducer changes that part.
 */
import type { ProvinceRecord } from './formatters';
import type { HomeSearchState } from './slice';

type Store = { homeSearch: HomeSearchState };

/**
 * One shared array: a fresh `[]` per call would look like a change to code that compares results
 * by reference.
 */
const noProvinces: ProvinceRecord[] = [];

export const HomeSearchSelectors = {
  selectCountries: ({ homeSearch }: Store) => homeSearch.countries,
  selectCountriesLoading: ({ homeSearch }: Store) => homeSearch.homeMapCountriesLoading,
  selectSelectedCountry: ({ homeSearch }: Store) => homeSearch.selectedCountry,
  // Takes the id first and returns the selector. Object keys are strings, so 5 and '5' find the
  // same entry.
  selectProvinces:
    (adId: number | string) =>
    ({ homeSearch }: Store) =>
      homeSearch.jsonProvinces[adId]?.data ?? noProvinces,
  // The total reported with the last stored page, which can exceed the number of provinces loaded
  // so far.
  selectProvinceTotal:
    (adId: number | string) =>
    ({ homeSearch }: Store) =>
      homeSearch.jsonProvinces[adId]?.total ?? 0,

  selectTextSearch: ({ homeSearch }: Store) => homeSearch.textSearch,
  selectResultData: ({ homeSearch }: Store) => homeSearch.homeMapSearchData,
  selectResultCount: ({ homeSearch }: Store) => homeSearch.homeMapSearchCount,
  selectResultLoading: ({ homeSearch }: Store) => homeSearch.homeMapSearchLoading,
  /** Where further pages of the results come from. */
  selectResultAdId: ({ homeSearch }: Store) => homeSearch.homeMapSearchAdId,

  selectLocationSearchList: ({ homeSearch }: Store) => homeSearch.locationSearchList,
  selectLocationSearchListCount: ({ homeSearch }: Store) => homeSearch.locationSearchListCount,
  selectLocationSearchListLoading: ({ homeSearch }: Store) => homeSearch.locationSearchListLoading,

  selectInitDataHomeMap: ({ homeSearch }: Store) => homeSearch.initDataHomeMap,
};
