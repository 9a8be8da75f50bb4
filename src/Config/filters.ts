/** Top of the price filter's range. */
export const MAXIMUM_FILTER_CURRENCY = {
  VND: 10000000,
  USD: 300,
} as const;

/** Gap kept between the typed lowest and highest price. */
export const DELTA_CURRENCY = {
  VND: 200000,
  USD: 5,
} as const;

/** Kilometres. This value means no distance filter. */
export const MAX_FILTER_DISTANCE = 50;
