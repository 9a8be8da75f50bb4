import { CURRENCY_CODE } from '@/Config/account';
import { DELTA_CURRENCY, MAXIMUM_FILTER_CURRENCY } from '@/Config/filters';

/** The bounds and steps of the price filter. A currency without its own has those of the dong. */
export const getPriceRange = (currency: string) => {
  const code = currency === CURRENCY_CODE.USD ? CURRENCY_CODE.USD : CURRENCY_CODE.VND;
  return {
    max: MAXIMUM_FILTER_CURRENCY[code],
    /** Kept between two amounts when a typed one reaches the other. */
    gap: DELTA_CURRENCY[code],
    step: code === CURRENCY_CODE.USD ? 1 : 10000,
  };
};
