import { getPriceRange } from '@/Components/PriceSlider/priceRange';
import { MAX_FILTER_DISTANCE } from '@/Config/filters';
import { getExchangeRateToUSD } from '@/Utils/currencies';

/** What lists are filtered by: kilometres, US dollars, and the lowest score. */
export type FilterValue = { distance: number; minPrice: number; maxPrice: number; point: number };

/** The same with the prices as the user chose them, in the currency of that time. */
export type ChosenFilter = FilterValue & { currency: string };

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

export const toFilterValue = ({ currency, minPrice, maxPrice, ...rest }: ChosenFilter): FilterValue => {
  const rate = getExchangeRateToUSD(currency);
  return { ...rest, minPrice: minPrice * rate, maxPrice: maxPrice * rate };
};

/** The user may change the currency while a filter is on; a range that leaves nothing out stays one. */
export const toCurrency = (filter: ChosenFilter, currency: string): ChosenFilter => {
  const { minPrice, maxPrice, currency: former } = filter;
  if (currency === former) return filter;
  if (!isPriceFiltered(minPrice, maxPrice, former))
    return { ...getNoFilter(currency), distance: filter.distance, point: filter.point };
  const rate = getExchangeRateToUSD(former) / getExchangeRateToUSD(currency);
  return {
    ...filter,
    currency,
    minPrice: Math.round(minPrice * rate),
    maxPrice: Math.round(maxPrice * rate),
  };
};
