import type { GoodsDetailRecord } from '@/State/Goods';

import { mapPropsToValues, validate } from './form';

test.each([
  ['new goods', undefined, '', true],
  ['goods without a price', { price: null }, '', true],
  ['free goods', { price: 0 }, '0', false],
  ['others', { price: 2500.5 }, '2,500.5', false],
])('%s: the price that the form opens with, and whether one is still needed', (_, goods, price, isNeeded) => {
  const values = mapPropsToValues({ goods: goods as GoodsDetailRecord | undefined, currencyIdDefault: '1' });
  expect([values.price, 'price' in validate(values)]).toEqual([price, isNeeded]);
});
