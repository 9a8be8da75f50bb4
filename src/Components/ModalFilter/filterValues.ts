import { getPriceRange } from '@/Components/PriceSlider/priceRange';
import { MAX_FILTER_DISTANCE } from '@/Config/filters';
import { findExchangeRateToUSD } from '@/Utils/currencies';

/** What lists are filtered by: kilometres, US dollars, and the lowest score. What limits nothing is left out. */
export type FilterValue = { distance?: number; minPrice?: number; maxPrice?: number; point: number };

/** All of it, with the prices as the user chose them, in the currency of that time. */
export type ChosenFilter = Required<FilterValue> & { currency: string };

export const getNoFilter = (currency: string): ChosenFilter => ({
  distance: MAX_FILTER_DISTANCE,
  minPrice: 0,
  maxPrice: getPriceRange(currency).max,
  point: 0,
  currency,
});

type Prices = Pick<ChosenFilter, 'minPrice' | 'maxPrice' | 'currency'>;
const isPriceFiltered = ({ minPrice, maxPrice, currency }: Prices) =>
  minPrice !== 0 || maxPrice !== getPriceRange(currency).max;

/** Whether anything is limited at all. */
export const checkIsFiltering = ({ distance, point, ...prices }: ChosenFilter) =>
  distance !== MAX_FILTER_DISTANCE || point !== 0 || isPriceFiltered(prices);

/**
 * Without a known exchange rate the prices would be taken for dollars: they are left out too. What is free is so in
 * every currency.
 */
const toPrices = (prices: Prices) => {
  const { currency, minPrice, maxPrice } = prices;
  const rate = maxPrice === 0 ? 1 : findExchangeRateToUSD(currency);
  if (!rate || !isPriceFiltered(prices)) return {};
  const hasTop = maxPrice !== getPriceRange(currency).max;
  return { minPrice: minPrice * rate, ...(hasTop && { maxPrice: maxPrice * rate }) };
};

export const toFilterValue = (chosen: ChosenFilter): FilterValue => ({
  ...(chosen.distance !== MAX_FILTER_DISTANCE && { distance: chosen.distance }),
  ...toPrices(chosen),
  point: chosen.point,
});

/** The user may change the currency while a filter is on; a range that leaves nothing out stays one. */
export const toCurrency = (filter: ChosenFilter, currency: string): ChosenFilter => {
  const { distance, point, minPrice, maxPrice, currency: former } = filter;
  if (currency === former) return filter;
  if (maxPrice === 0) return { ...filter, currency };
  const rate = (findExchangeRateToUSD(former) ?? 0) / (findExchangeRateToUSD(currency) ?? Infinity);
  if (!rate || !isPriceFiltered(filter)) return { ...getNoFilter(currency), distance, point };
  return {
    ...filter,
    currency,
    minPrice: Math.round(minPrice * rate),
    maxPrice: Math.round(maxPrice * rate),
  };
};
