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

export const isDistanceFiltered = (distance: number) => distance !== MAX_FILTER_DISTANCE;
export const isPriceFiltered = (minPrice: number, maxPrice: number, currency: string) =>
  minPrice !== 0 || maxPrice !== getPriceRange(currency).max;
export const isPointFiltered = (point: number) => point !== 0;

/** Without a known exchange rate the prices would be taken for dollars: they are left out too. */
const toPrices = ({ currency, minPrice, maxPrice }: ChosenFilter) => {
  const rate = findExchangeRateToUSD(currency);
  if (!rate || !isPriceFiltered(minPrice, maxPrice, currency)) return {};
  const hasTop = maxPrice !== getPriceRange(currency).max;
  return { minPrice: minPrice * rate, ...(hasTop && { maxPrice: maxPrice * rate }) };
};

export const toFilterValue = (chosen: ChosenFilter): FilterValue => ({
  ...(isDistanceFiltered(chosen.distance) && { distance: chosen.distance }),
  ...toPrices(chosen),
  point: chosen.point,
});

/** The user may change the currency while a filter is on; a range that leaves nothing out stays one. */
export const toCurrency = (filter: ChosenFilter, currency: string): ChosenFilter => {
  const { distance, point, minPrice, maxPrice, currency: former } = filter;
  if (currency === former) return filter;
  const rate = (findExchangeRateToUSD(former) ?? 0) / (findExchangeRateToUSD(currency) ?? Infinity);
  if (!rate || !isPriceFiltered(minPrice, maxPrice, former))
    return { ...getNoFilter(currency), distance, point };
  return {
    ...filter,
    currency,
    minPrice: Math.round(minPrice * rate),
    maxPrice: Math.round(maxPrice * rate),
  };
};
