import type { Resolvers } from '../generated.ts';
import { page } from '../list.ts';
import { DOLLAR, DONG, DONG_PER_DOLLAR } from './money.ts';

const currencies = [
  { id: DONG, code: 'VND', symbol: 'đ' },
  { id: DOLLAR, code: 'USD', symbol: '$' },
];

const rates = [
  { currencyPair: 'USDVND', value: DONG_PER_DOLLAR },
  { currencyPair: 'VNDUSD', value: 1 / DONG_PER_DOLLAR },
];

const units = [
  { vi: 'kg', en: 'kg' },
  { vi: 'phần', en: 'portion' },
  { vi: 'cái', en: 'piece' },
];

const resolvers: Resolvers = {
  Query: {
    getCurrencies: (_, { filter }) => page(currencies, filter ?? {}).data,
    getExchangeRates: () => page(rates),
    getMeasurements: () => units.map((names, index) => ({ id: index + 1, data: JSON.stringify(names) })),
  },
};

/** Currencies, rates and units: the same for all worlds. */
export const general = { resolvers: [resolvers] };
