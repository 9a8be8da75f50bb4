/*
 * Checks that moveMarker keeps to steps, range and neighbours.
 */
import { moveMarker } from './moveMarker';

const RANGE = { min: 10, max: 50, step: 20 };

// Target 24 is 0.7 steps above 10, which rounds to 30.
test.each([
  [[10], 0, 24, [30]],
  [[10], 0, 99, [50]],
  [[10], 0, -99, [10]],
  [[10, 30], 0, 50, [30, 30]],
  [[30, 50], 1, 10, [30, 30]],
])('%j: marker %i goes to %i', (values, index, to, moved) => {
  expect(moveMarker(values, index, to, RANGE)).toEqual(moved);
});
