import { getCurrencyCodeSetting, getCurrencySymbol } from '@/Utils/currencies';

import type { Area } from './formatters';
import type { GeneralInformationState } from './slice';

type Store = { generalInformation: GeneralInformationState };
type Id = number | string;

const noAreas: Area[] = [];

export const GeneralInformationSelectors = {
  selectCurrencyList: ({ generalInformation }: Store) => generalInformation.currencyList,
  selectMeasurementList: ({ generalInformation }: Store) => generalInformation.measurementList,
  selectCurrencyIdDefault: ({ generalInformation }: Store) => generalInformation.currencyIdDefault,
  selectCurrencyCodeSetting: ({ generalInformation }: Store) => getCurrencyCodeSetting(generalInformation),
  selectCurrencySymbol: ({ generalInformation }: Store) => getCurrencySymbol(generalInformation),
  selectAreaListByCountryId: (countryId: Id) => (store: Store) =>
    store.generalInformation.areaJson[countryId] ?? noAreas,
};
