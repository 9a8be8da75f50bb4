/*
 * Checks where the copy of a message comes to rest, from one that need not move to one taller than
 * the screen.
 */
import { getTargetTop, MARGIN_TOP, MENU_HEIGHT } from './place';
import { Size } from '@/Themes';

const screen = { screenHeight: 800, headerHeight: 90, bottomBarHeight: 34 };
const menu = MENU_HEIGHT + MARGIN_TOP;
/** The menu ends so far above the system's bar. */
const space = Size.width20;
/**
 * The lowest top that leaves room for the menu. It is negative for a very tall message: with 1200,
 * 800 - 34 - 1200 is already -434.
 */
const lowest = (height: number) => 800 - 34 - space - menu - height;

test.each([
  ['in the middle stays where it is', 300, 40, 300],
  ['at the bottom is lifted until the menu fits', 700, 40, lowest(40)],
  ['under the header comes down', 60, 40, 90 + space],
  ['tall and scrolled off at its top comes down only as far as the menu fits', -100, 540, lowest(540)],
  ['taller than the screen shows its end', -500, 1200, lowest(1200)],
])('a message %s', (_what, top, height, expected) =>
  expect(getTargetTop({ top, height }, screen)).toBeCloseTo(expected),
);
