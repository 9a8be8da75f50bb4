/*
 * Loads the general data in one query and the areas of a country in another, and puts the
 * formatted results into the store through the success actions.
 */
import { put } from 'redux-saga/effects';

import { GET_GENERAL_INFORMATION_QUERY, SEARCH_REGIONAL_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { formatCurrency, formatExchangeRate, formatMeasurement } from './formatters';
import { GeneralInformationActions as A } from './actions';

/**
 * Areas are fetched in a single call without an offset, so those beyond this number would not be
 * loaded.
 */
const MAX_AREAS = 1000;

export const getGeneralInformation = routine(
  A.getGeneralInformationRequest,
  A.getGeneralInformationFailure,
  function* (client) {
    // At most two currencies are asked for. The reducer looks for its default currency among them,
    // so the limit bears on that as well.
    const answer = yield* wait(
      query(GET_GENERAL_INFORMATION_QUERY, { currencyFilter: { limit: 2 } }, client),
    );
    yield put(
      A.getGeneralInformationSuccess({
        currency: formatCurrency(answer.getCurrencies),
        exchangeRate: formatExchangeRate(answer.getExchangeRates?.data),
        measurement: formatMeasurement(answer.getMeasurements),
      }),
    );
  },
);

export const getAreaByCountryId = routine(
  A.getAreaByCountryIdRequest,
  A.getAreaByCountryIdFailure,
  function* (client, { countryId, countryCode }) {
    const filter = { code: countryCode, limit: MAX_AREAS, where: { parentId: String(countryId) } };
    const { searchRegional } = yield* wait(query(SEARCH_REGIONAL_QUERY, { filter }, client));
    // A missing result is stored as an empty list, so the country then counts as loaded with no
    // areas.
    yield put(A.getAreaByCountryIdSuccess({ countryId, data: searchRegional?.data ?? [] }));
  },
  ({ countryId }) => countryId,
);

export const reads = [getGeneralInformation, getAreaByCountryId];
