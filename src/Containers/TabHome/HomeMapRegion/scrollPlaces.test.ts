/*
 * Checks which section counts as seen at a scroll position, and how far to scroll for a chosen
 * one.
 */
import { findSeen, getOffset, type Places } from './scrollPlaces';

const places: Places = {
  TOP_WHERE: { y: 0, height: 200 },
  TOP_STAY: { y: 200, height: 0 },
  TOP_FOOD: { y: 200, height: 500 },
  WEATHER: { y: 700, height: 300 },
  NOTE: { y: 1000, height: 100 },
};
/**
 * The page can scroll to 1130 - 600 = 530, where the middle is at 830: still above NOTE at 1000.
 */
const view = { height: 600, contentHeight: 1130 };

test.each([
  ['the first one, small as it is, at the top', 0, 'TOP_WHERE'],
  ['the one in the middle, never an empty one', 60, 'TOP_FOOD'],
  ['the next one', 420, 'WEATHER'],
  ['the last one at the end, though it never gets to the middle', 530, 'NOTE'],
])('%s', (_, y, id) => {
  expect(findSeen(places, { ...view, y })).toBe(id);
});

test('a chosen section comes to the middle, and is then the one that is seen', () => {
  // 200 - (600 - 500) / 2 = 150, which puts the middle at 450.
  const y = getOffset(places.TOP_FOOD!, view.height);
  expect(findSeen(places, { ...view, y })).toBe('TOP_FOOD');
  expect(getOffset({ y: 900, height: 800 }, view.height)).toBe(900);
  expect(getOffset(places.TOP_WHERE!, view.height)).toBe(0);
});
