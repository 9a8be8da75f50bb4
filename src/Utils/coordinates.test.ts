/*
 * Checks which records count as points or map regions, how far apart points lie, and how positions
 * are read from records with other field names.
 */
import { formatCoords, LatLng } from './coordinates';

const danang = { latitude: 16.054, longitude: 108.202 };
const hanoi = { latitude: 21.028, longitude: 105.854 };

// A point needs a usable product of its two degrees, so 0 and 0 pass while null gives NaN. One
// delta alone leaves a point but no region; an infinite delta spoils both.
test.each([
  [danang, true, false],
  [{ ...danang, latitudeDelta: 0.1, longitudeDelta: 0.2 }, true, true],
  [{ ...danang, latitudeDelta: 0.1 }, true, false],
  [{ ...danang, latitudeDelta: Infinity, longitudeDelta: 1 }, false, false],
  [{ latitude: null, longitude: 108 }, false, false],
  [{ latitude: 0, longitude: 0 }, true, false],
  [undefined, false, false],
])('%j is a point: %s, a region: %s', (point, isPoint, isRegion) => {
  expect(LatLng.validate(point)).toBe(isPoint);
  expect(LatLng.validateRegion(point)).toBe(isRegion);
});

test('distances are metres on the earth', () => {
  // A precision of -1 allows a difference of just under 5 km.
  expect(LatLng.getDistance(danang, hanoi) / 1000).toBeCloseTo(607, -1);
  expect(LatLng.getDistance(danang, danang)).toBe(0);
  expect(LatLng.getDistance(danang, { latitude: null })).toBe(0);
  const region = { latitude: 0, longitude: 0, latitudeDelta: 3, longitudeDelta: 4 };
  // Spans of 3 and 4 degrees give a diagonal of 5, at about 111.2 km each near the equator.
  expect(LatLng.getDiagonalDistanceOfMap(region) / 1000).toBeCloseTo(556, -1);
  expect(LatLng.getDiagonalDistanceOfMap(danang)).toBe(0);
});

test('points of foreign records', () => {
  // `lat` wins over `latitude` when both are there, and text becomes a number.
  expect(formatCoords({ lat: '16.5', lng: 108, latitude: 1 })).toEqual({ latitude: 16.5, longitude: 108 });
  expect(formatCoords(null)).toBeUndefined();
  expect(LatLng.getValidCoordinates([danang, null, { latitude: 1 }, hanoi])).toEqual([danang, hanoi]);
  expect(LatLng.toString(undefined)).toBe(',');
});
