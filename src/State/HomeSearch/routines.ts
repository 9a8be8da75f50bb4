import { put, select } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { GET_COUNTRIES, GET_PROVINCES_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { unbuilt } from '../unbuilt';
import { formatCountries, type CountryRecord } from './formatters';
import { searchActions } from './searchActions';
import { HomeSearchSelectors } from './selectors';
import { actions as A } from './slice';

/** Provinces are the second level of a country's divisions. */
const PROVINCE_LEVEL = 2;

export const getCountries = routine(A.getCountriesRequest, A.getCountriesFailure, function* (client) {
  const variables = { filter: { order: [FILTER_ORDER.OLDEST] } };
  const { getCountriesBySetting: answer } = yield* wait(query(GET_COUNTRIES, variables, client));
  yield put(A.getCountriesSuccess({ count: answer?.count ?? 0, data: formatCountries(answer?.data) }));
});

export const getProvinces = routine(
  A.getProvincesRequest,
  A.getProvincesFailure,
  function* (client, { placeSearch, ...page }) {
    const country: CountryRecord | undefined = yield select(HomeSearchSelectors.selectSelectedCountry);
    if (!country) throw new Error('No country is selected');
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

export const reads = [
  getCountries,
  getProvinces,
  unbuilt(searchActions.getLocationSearchRequest, searchActions.getLocationSearchFailure),
  unbuilt(searchActions.getResultSearchRequest, searchActions.getResultSearchFailure),
];
