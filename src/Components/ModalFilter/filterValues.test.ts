/*
 * Checks what lists are asked for once a filter is chosen: untouched limits are left out, and
 * amounts are turned into dollars with the rate in the store.
 */
import { setStoreHandle } from '@/Utils/storeHandle';

import { getNoFilter, toCurrency, toFilterValue } from './filterValues';

/**
 * Stands in for the store, holding the given rates and the few settings beside them.
 */
const know = (exchangeRateJson: Record<string, number>) => {
  const generalInformation = {
    currencyCodeSetting: 'VND',
    exchangeRateJson,
    currencyList: [],
    measurementList: [],
  };
  setStoreHandle({
    getState: () => ({ generalInformation, language: { language: 'en' } }),
    dispatch: jest.fn(),
  });
};
const untouched = getNoFilter('VND');

test.each([
  ['nothing', {}, { point: 0 }],
  ['a lowest price', { minPrice: 200_000 }, { point: 0, minPrice: 10 }],
  ['free', { maxPrice: 0 }, { point: 0, minPrice: 0, maxPrice: 0 }],
  ['near and good', { distance: 0.3, point: 40 }, { distance: 0.3, point: 40 }],
])('%s: lists are asked for what the user has limited', (_, chosen, value) => {
  // At this rate 200,000 becomes 200,000 × 0.00005 = 10.
  know({ VNDUSD: 0.00005 });
  expect(toFilterValue({ ...untouched, ...chosen })).toEqual(value);
});

test('without the exchange rate no amount is taken for dollars, but what is free can be asked for', () => {
  know({});
  const free = { ...untouched, maxPrice: 0 };
  // Zero needs no rate, so free survives even a change of currency.
  for (const filter of [free, toCurrency(free, 'USD')])
    expect(toFilterValue(filter)).toEqual({ point: 0, minPrice: 0, maxPrice: 0 });
  const chosen = { ...untouched, minPrice: 200_000, point: 40 };
  // Without a rate the price limit is dropped, while the rating stays.
  expect(toFilterValue(chosen)).toEqual({ point: 40 });
  expect(toCurrency(chosen, 'USD')).toEqual({ ...getNoFilter('USD'), point: 40 });
});
