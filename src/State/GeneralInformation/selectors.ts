import { CURRENCY_CODE } from '@/Config/account';
import { getLocale } from '@/Locales';

import type { Area } from './formatters';
import type { GeneralInformationState } from './slice';

type Store = { generalInformation: GeneralInformationState };
type Id = number | string;

const noAreas: Area[] = [];
const currencyById = ({ generalInformation }: Store, id: Id) =>
  generalInformation.currencyList.find((currency) => currency.value === String(id));
const selectCurrencyCodeSetting = ({ generalInformation }: Store) =>
  generalInformation.currencyCodeSetting || CURRENCY_CODE.VND;
const rate = ({ generalInformation }: Store, from: string, to: string) =>
  from === to ? 1 : (generalInformation.exchangeRateJson[from + to] ?? 1);

export const GeneralInformationSelectors = {
  selectCurrencyList: ({ generalInformation }: Store) => generalInformation.currencyList,
  selectMeasurementList: ({ generalInformation }: Store) => generalInformation.measurementList,
  selectCurrencyIdDefault: ({ generalInformation }: Store) => generalInformation.currencyIdDefault,
  selectCurrencyCodeSetting,
  selectCurrencySymbol: (store: Store) =>
    store.generalInformation.currencyList.find(({ code }) => code === selectCurrencyCodeSetting(store))
      ?.symbol ?? 'đ',
  selectCurrencySymbolByCurrencyId: (id: Id) => (store: Store) => currencyById(store, id)?.symbol ?? 'đ',
  selectMeasurementSymbol: (id: Id) => (store: Store) =>
    store.generalInformation.measurementList.find((unit) => String(unit.id) === String(id))?.[getLocale()],
  /** The factor from a price's currency to the one that the user wants to see; 1 when it is not known. */
  selectExchangeRate: (currencyId: Id) => (store: Store) =>
    rate(store, currencyById(store, currencyId)?.code ?? CURRENCY_CODE.VND, selectCurrencyCodeSetting(store)),
  selectExchangeRateToUSD: (code: string) => (store: Store) => rate(store, code, CURRENCY_CODE.USD),
  selectAreaListByCountryId: (countryId: Id) => (store: Store) =>
    store.generalInformation.areaJson[countryId] ?? noAreas,
  selectAreaByCountryIdLoading: ({ generalInformation }: Store) => generalInformation.getAreaLoading,
};
