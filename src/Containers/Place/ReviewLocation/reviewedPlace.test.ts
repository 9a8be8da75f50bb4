import { getReviewedPlace } from './reviewedPlace';

const stored = { id: 8, foodId: 8, name: 'New name', averagePoint: 90, totalReview: 4 };

test.each([
  ['a place by its ids alone', { foodId: 8 }, stored, { ...stored, locationType: 'FOOD' }],
  [
    // The record of a visit: its own id is another one.
    'a place that is not stored yet',
    { id: 31, stayId: 5, name: 'Given' },
    {},
    { id: 5, stayId: 5, name: 'Given', locationType: 'STAY' },
  ],
  // As the post of a review names it.
  [
    'a shop',
    { storeId: 12, whereId: null, locationType: 'WHERE' },
    {},
    { id: 12, storeId: 12, locationType: 'STORE' },
  ],
  ['a means of transport', { transportId: 3 }, {}, { id: 3, transportId: 3, locationType: 'TRANSPORT' }],
  ['nothing', { id: 4, name: 'Nowhere' }, {}, undefined],
])('%s: what the composer gets', (_, given, known, expected) => {
  expect(getReviewedPlace(given, known)).toEqual(expected);
});
