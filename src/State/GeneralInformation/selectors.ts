/*
 * Reads currencies, measures, rates and areas from the state under `generalInformation`. Symbols
 * and rates are worked out by the currency helpers, which get the whole slice because they combine
 * several of its fields. Selectors with a parameter take it first and return the function for the
 * store.
 */
import {
  findExchangeRate,
  getCurrencyCodeSetting,
  getCurrencySymbol,
  getCurrencySymbolById,
  getExchangeRateToUSD,
  getMeasurementSymbol,
} from '@/Utils/currencies';

import type { Area } from './formatters';
import type { GeneralInformationState } from './slice';

type Store = { generalInformation: GeneralInformationState };
type Id = number | string;

/**
 * One shared array keeps the result the same between calls. A new `[]` each time would look like a
 * change to `useSelector` and render the component again.
 */
const noAreas: Area[] = [];

export const GeneralInformationSelectors = {
  selectCurrencyList: ({ generalInformation }: Store) => generalInformation.currencyList,
  selectMeasurementList: ({ generalInformation }: Store) => generalInformation.measurementList,
  selectCurrencyIdDefault: ({ generalInformation }: Store) => generalInformation.currencyIdDefault,
  selectCurrencyCodeSetting: ({ generalInformation }: Store) => getCurrencyCodeSetting(generalInformation),
  selectCurrencySymbol: ({ generalInformation }: Store) => getCurrencySymbol(generalInformation),
  selectCurrencySymbolByCurrencyId:
    (id: Id) =>
    ({ generalInformation }: Store) =>
      getCurrencySymbolById(id, generalInformation),
  selectMeasurementSymbol:
    (id: Id) =>
    ({ generalInformation }: Store) =>
      getMeasurementSymbol(id, generalInformation),
  /** The factor from a price's currency to the one that the user wants to see; 1 when it is not known. */
  selectExchangeRate:
    (currencyId: Id) =>
    ({ generalInformation }: Store) =>
      findExchangeRate(currencyId, generalInformation) ?? 1,
  // Unlike `selectExchangeRate`, this passes on the helper's result as it is, without falling back
  // to 1.
  selectExchangeRateToUSD:
    (code: string) =>
    ({ generalInformation }: Store) =>
      getExchangeRateToUSD(code, generalInformation),
  // A number and its string find the same entry, since object keys are strings: 7 and '7' both
  // read `areaJson['7']`.
  selectAreaListByCountryId: (countryId: Id) => (store: Store) =>
    store.generalInformation.areaJson[countryId] ?? noAreas,
};
