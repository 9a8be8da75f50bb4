/*
 * Checks that a holiday on the last day still counts, one day later does not, and a missing list
 * means normal prices. Text and number prices both come out as numbers.
 */
import { getPriceTour } from './tourPrice';

const metadata = {
  normalAdultPrice: '100',
  normalChildPrice: 50,
  holidayAdultPrice: 150,
  holidayChildPrice: '70',
};

test.each([
  ['on the last day', ['2026-05-03'], { adultPrice: 150, childPrice: 70 }],
  ['after it', ['2026-05-04'], { adultPrice: 100, childPrice: 50 }],
  ['nowhere', undefined, { adultPrice: 100, childPrice: 50 }],
])('a tour with a holiday %s', (_, holidays, prices) =>
  expect(
    getPriceTour({ startDay: '2026-05-01', endDay: '2026-05-03', metadata: { ...metadata, holidays } }),
  ).toEqual(prices),
);
