import { CURRENCY_CODE } from '@/Config/account';
import { getLocale } from '@/Locales';
import { getState, type StoreView } from './storeHandle';

const DONG = 'đ';

/* Each reads the present state. The store's selectors hand in theirs, so that both follow the same rules. */
type General = StoreView['generalInformation'];
const information = () => getState()?.generalInformation;

/** The currency in which the user wants to see prices. */
export const getCurrencyCodeSetting = (general: General | undefined = information()): string =>
  general?.currencyCodeSetting || CURRENCY_CODE.VND;

const findCurrency = (currencyId: number | string, general?: General) =>
  general?.currencyList.find(({ id }) => String(id) === String(currencyId));

export const getCurrencySymbol = (general: General | undefined = information()) => {
  const chosen = getCurrencyCodeSetting(general);
  return general?.currencyList.find(({ code }) => code === chosen)?.symbol ?? DONG;
};

export const getCurrencySymbolById = (
  currencyId: number | string,
  general: General | undefined = information(),
) => findCurrency(currencyId, general)?.symbol ?? DONG;

const findRate = (from: string, to: string, general?: General): number | undefined =>
  from === to ? 1 : general?.exchangeRateJson[from + to];

/** The factor from a stored price to the user's currency; nothing when it is not known. */
export const findExchangeRate = (
  currencyId: number | string,
  general: General | undefined = information(),
): number | undefined => {
  const from = findCurrency(currencyId, general)?.code ?? CURRENCY_CODE.VND;
  return findRate(from, getCurrencyCodeSetting(general), general);
};

/** The factor from a currency to US dollars; nothing when it is not known. */
export const findExchangeRateToUSD = (code: string, general: General | undefined = information()) =>
  findRate(code, CURRENCY_CODE.USD, general);

export const getExchangeRateToUSD = (
  code = getCurrencyCodeSetting(),
  general: General | undefined = information(),
): number => findExchangeRateToUSD(code, general) ?? 1;

/** The name of a unit of measure in the user's language. */
export const getMeasurementSymbol = (
  measurementId: number | string,
  general: General | undefined = information(),
): string | undefined =>
  general?.measurementList.find(({ id }) => String(id) === String(measurementId))?.[getLocale()];
