/*
 * Answers the read requests of the home search: a routine takes a request, queries the server
 * through the given client and puts a success action for the reducer. Provinces need a selected
 * country, so their routine may first load the countries, whose success makes the reducer choose
 * one. The home search also takes its country from the store, and its answer carries the text and
 * country it was made with, because both can change while the query runs.
 */
import type { ApolloClient } from '@apollo/client';
import { put, select } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { MAIN_TABLE_NAME_LIST, TABLE_NAME } from '@/Config/places';
import {
  GET_COUNTRIES,
  GET_PROVINCES_QUERY,
  GET_RESULT_SEARCH,
  locationSearchQuery,
} from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait, type Steps } from '../routine';
import { HomeSearchActions as A } from './actions';
import { formatCountries, type CountryRecord } from './formatters';
import { HomeSearchSelectors } from './selectors';

/** Provinces are the second level of a country's divisions. */
const PROVINCE_LEVEL = 2;

/**
 * Kept apart from its routine so that `getProvinces` can run it inline with `yield*` and go on
 * only after the success action has been put.
 */
function* readCountries(client: ApolloClient): Steps<void> {
  const variables = { filter: { order: [FILTER_ORDER.OLDEST] } };
  const { getCountriesBySetting: answer } = yield* wait(query(GET_COUNTRIES, variables, client));
  yield put(A.getCountriesSuccess({ count: answer?.count ?? 0, data: formatCountries(answer?.data) }));
}
export const getCountries = routine(A.getCountriesRequest, A.getCountriesFailure, readCountries);

export const getProvinces = routine(
  A.getProvincesRequest,
  A.getProvincesFailure,
  function* (client, { callback, placeSearch, ...page }) {
    // When the app started without a line there are no countries yet.
    if (!(yield select(HomeSearchSelectors.selectSelectedCountry))) yield* readCountries(client);
    // Selected again, because the reducer may have chosen a country just now; after an empty list
    // of countries there is still none.
    const country: CountryRecord | undefined = yield select(HomeSearchSelectors.selectSelectedCountry);
    if (!country) throw new Error('No country is selected');
    // The later spreads win: a request that gives only `offset: 20` keeps the limit and order set
    // here, while its own `limit` or `placeSearch.maxAdLevel` would replace them. `callback` was
    // taken out of `page` above, so it does not get into the query.
    const filter = {
      limit: PAGE_LIMIT.MAX,
      order: [FILTER_ORDER.LOCATION_NAME],
      ...page,
      placeSearch: {
        mode: 'ADMINISTRATIVE_DIVISIONS' as const,
        adId: country.adId,
        maxAdLevel: PROVINCE_LEVEL,
        minAdLevel: PROVINCE_LEVEL,
        ...placeSearch,
      },
    };
    const { searchPlaces } = yield* wait(query(GET_PROVINCES_QUERY, { filter }, client));
    // The id comes from the country read before the query, so a late answer is filed under that
    // country even if another was selected meanwhile. The reducer appends when `offset` is above 0
    // and otherwise replaces the list.
    yield put(
      A.getProvincesSuccess({
        countryAdId: country.adId,
        offset: page.offset,
        total: searchPlaces?.count ?? 0,
        data: searchPlaces?.data ?? [],
      }),
    );
  },
);

export const getLocationSearchList = routine(
  A.getLocationSearchRequest,
  A.getLocationSearchFailure,
  function* (client, { q = '', offset = 0 }) {
    const filter = { q, offset, limit: PAGE_LIMIT.NORMAL, onlyDatabase: false };
    const { locationSearch: page } = yield* wait(query(locationSearchQuery.query, { filter }, client));
    yield put(A.getLocationSearchSuccess({ q, offset, count: page.count, data: page.data ?? [] }));
  },
);

export const getResultSearch = routine(
  A.getResultSearchRequest,
  A.getResultSearchFailure,
  function* (client, { q = '', offset = 0 }) {
    const country: CountryRecord | undefined = yield select(HomeSearchSelectors.selectSelectedCountry);
    const searched: number | undefined = yield select(HomeSearchSelectors.selectResultAdId);
    // Further pages stay in the country of the first one. If country 1 was searched and country 2
    // is selected since, a request with offset 50 still asks in 1, while one with offset 0 asks in
    // 2.
    const adId = offset > 0 ? searched : country?.adId;
    const tableName = [...MAIN_TABLE_NAME_LIST, TABLE_NAME.ADMINISTRATIVE_DIVISIONS];
    const filter = { offset, limit: PAGE_LIMIT.MAX, placeSearch: { q, adId, tableName } };
    const { searchPlaces: page } = yield* wait(query(GET_RESULT_SEARCH, { filter }, client));
    // The reducer drops the answer if `q` is no longer the text in the field; otherwise it stores
    // `adId` for the pages that follow.
    yield put(A.getResultSearchSuccess({ q, adId, offset, count: page.count, data: page.data ?? [] }));
  },
);

export const reads = [getCountries, getProvinces, getLocationSearchList, getResultSearch];
