import type { LANGUAGE } from '@/Config/language';
import type { GET_GENERAL_INFORMATION_QUERY, SEARCH_REGIONAL_QUERY } from '@/Services/documents';
import type { ItemOf, ResultOf } from '@/Services/documents/graphql';
import { jsonParse } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';

type Answer = ResultOf<typeof GET_GENERAL_INFORMATION_QUERY>;
type ServerCurrency = ItemOf<Answer['getCurrencies']>;

export type Area = ItemOf<ResultOf<typeof SEARCH_REGIONAL_QUERY>['searchRegional']['data']>;
/** A currency that a dropdown can offer. */
export type CurrencyOption = ServerCurrency & { value: string; label: string };
/** A unit of measure: its symbol by language code. */
export type Measurement = { id: number } & Partial<Record<LANGUAGE, string>>;

export const formatCurrency = (list?: Answer['getCurrencies'] | null): CurrencyOption[] =>
  mapV2(list, (currency) => ({ ...currency, value: String(currency.id), label: currency.code }));

export const formatMeasurement = (list?: Answer['getMeasurements'] | null): Measurement[] =>
  mapV2(list, ({ id, data }) => ({ ...jsonParse(data), id }));

/** Rates by the pair of currency codes, such as "USDVND". */
export const formatExchangeRate = (
  list?: Answer['getExchangeRates']['data'] | null,
): Record<string, number> =>
  Object.fromEntries(mapV2(list, ({ exchangeKey, value }) => [exchangeKey, Number(value)]));
