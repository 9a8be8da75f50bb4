/*
 * Checks how masonry items are dealt out to columns and when a scroll place counts as near the
 * end.
 */
import { isCloseToBottom } from './isCloseToBottom';
import { splitIntoColumns } from './Columns';

test('items go to columns by their position', () => {
  const columns = splitIntoColumns(Array.from({ length: 7 }), 3);
  expect(columns.map((rows) => rows.map(({ index }) => index))).toEqual([
    [0, 3, 6],
    [1, 4],
    [2, 5],
  ]);
});

// The view is 100 high and the content 500. Threshold 0 needs 500: 399.2 + 100 is rounded up to
// it. Threshold 0.5 needs 250, which 150 + 100 just reaches.
test.each([
  { offset: 399, threshold: 0, isClose: false },
  { offset: 399.2, threshold: 0, isClose: true },

  { offset: 149, threshold: 0.5, isClose: false },
  { offset: 150, threshold: 0.5, isClose: true },
])('$offset with threshold $threshold: $isClose', ({ offset, threshold, isClose }) => {
  const place = {
    layoutMeasurement: { width: 1, height: 100 },
    contentOffset: { x: 0, y: offset },
    contentSize: { width: 1, height: 500 },
  };
  expect(isCloseToBottom(place, threshold)).toBe(isClose);
});
