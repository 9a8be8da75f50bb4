/*
 * Checks the arithmetic between a photo, a frame in points and a placement: which pixels show, how
 * the photo is resized and cut, and how a moved or zoomed photo comes to rest. The numbers are
 * worked out by hand, with the rounding down and the pixel that is held back.
 */
import {
  CENTERED,
  fillFrame,
  getCropChanges,
  getImageSizeToShow,
  getTransformData,
  zoomAt,
} from './cropArea';

const square = { width: 375, height: 375 };
const wide = { width: 375, height: 210.9375 };
const photo = { width: 4000, height: 3000 };
const part = (x: number, y: number, width: number, height: number) => ({
  offset: { x, y },
  size: { width, height },
});

// Centred, the 4000 by 3000 photo is shown at 500 by 375, so 62.5 points stick out on the left; at
// 8 pixels a point the part starts at 500. Its length is 4000 * 375 / 500 - 1 = 2999. Moving the
// photo 20 points right leaves 42.5 points, hence 340.
test.each([
  ['centred', photo, square, {}, part(500, 0, 2999, 2999)],
  ['zoomed', photo, square, { scale: 3 }, part(1500, 1000, 999, 999)],
  ['moved to the right', photo, square, { x: 20 }, part(340, 0, 2999, 2999)],
  ['upright, for a cover', { width: 3000, height: 4000 }, wide, {}, part(0, 1156, 2999, 1686)],
])('the part in the frame: %s', (_, image, frame, moved, expected) => {
  expect(getTransformData(image, frame, { ...CENTERED, ...moved })).toEqual(expected);
});

// At scale 3 only 999 pixels show, so 800 sharp ones need a width of ceil(800 * 4000 / 999) =
// 3204. The strip would need more than it has and stops at its own 10,000.
test.each([
  ['a large photo', photo, {}, [1080, 810], [135, 0, 809, 809]],
  ['a small one', { width: 200, height: 100 }, {}, [320, 160], [80, 0, 158, 158]],
  ['a small part stays sharp', photo, { scale: 3 }, [3204, 2403], [1201, 801, 800, 800]],
  ['a strip', { width: 10_000, height: 100 }, {}, [10_000, 100], [4950, 0, 99, 99]],
])('the cut: %s', (_, image, moved, [width, height], [originX, originY, cutWidth, cutHeight]) => {
  expect(getCropChanges(image, square, { ...CENTERED, ...moved })).toEqual([
    { resize: { width, height } },
    { crop: { originX, originY, width: cutWidth, height: cutHeight } },
  ]);
});

test('a released photo fills the frame; a point under two fingers stays there', () => {
  const shown = getImageSizeToShow(square, 4 / 3);
  // Shown at 500 by 375, the photo has 62.5 points to spare on each side and none above or below.
  // The y limit is then -0, which `toEqual` tells apart from 0.
  expect(fillFrame({ x: 400, y: -30, scale: 1 }, square, shown)).toEqual({ x: 62.5, y: -0, scale: 1 });
  expect(fillFrame({ x: 400, y: -30, scale: 0.7 }, square, shown)).toEqual(CENTERED);
  // The factor is 3 / 2 = 1.5, so x becomes 30 - 20 * 1.5 = 0 and y becomes 50 - 50 * 1.5 = -25.
  const zoomed = zoomAt({ x: 10, y: 0, scale: 2 }, 3, { x: 30, y: 50 });
  expect(zoomed).toEqual({ x: 0, y: -25, scale: 3 });
});
