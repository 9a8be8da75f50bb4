export const DONG = 1;
export const DOLLAR = 2;
export const DONG_PER_DOLLAR = 25_400;

/** A price in US dollars, in which searches ask for prices. */
export const inDollars = (price: number, currencyId: number | undefined) =>
  currencyId === DOLLAR ? price : price / DONG_PER_DOLLAR;
