import { CURRENCY_CODE } from '@/Config/account';
import { getState } from './storeHandle';

const DONG = 'đ';

const information = () => getState()?.generalInformation;

/** The currency in which the user wants to see prices. */
export const getCurrencyCodeSetting = (): string => information()?.currencyCodeSetting || CURRENCY_CODE.VND;

const findCurrency = (currencyId: number | string) =>
  information()?.currencyList.find(({ id }) => String(id) === String(currencyId));

export const getCurrencySymbol = () => {
  const chosen = getCurrencyCodeSetting();
  return information()?.currencyList.find(({ code }) => code === chosen)?.symbol ?? DONG;
};

export const getCurrencySymbolById = (currencyId: number | string) =>
  findCurrency(currencyId)?.symbol ?? DONG;

/** The factor from a stored price to the user's currency; nothing when it is not known. */
export const findExchangeRate = (currencyId: number | string): number | undefined => {
  const from = findCurrency(currencyId)?.code ?? CURRENCY_CODE.VND;
  const to = getCurrencyCodeSetting();
  return from === to ? 1 : information()?.exchangeRateJson[from + to];
};

export const getExchangeRateToUSD = (): number => {
  const chosen = getCurrencyCodeSetting();
  if (chosen === CURRENCY_CODE.USD) return 1;
  return information()?.exchangeRateJson[chosen + CURRENCY_CODE.USD] ?? 1;
};

/** The name of a unit of measure in the user's language. */
export const getMeasurementSymbol = (measurementId: number | string): string | undefined => {
  const unit = information()?.measurementList.find(({ id }) => String(id) === String(measurementId));
  return unit?.[getState()?.language.language === 'en' ? 'en' : 'vi'];
};
