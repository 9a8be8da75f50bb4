/*
 * Checks the cover's transform at rest, pulled down and scrolled up.
 */
import { BANNER_HEIGHT } from '../components/ProfileInfo/styles';
import { getBannerTransform } from './banner';

test.each([0, -40, -BANNER_HEIGHT, 120])('at offset %d the cover ends where the content begins', (offset) => {
  const { translateY, scale } = Object.assign({ translateY: 0, scale: 0 }, ...getBannerTransform(offset));
  // Scaling starts from the middle, so the lower edge lies half a scaled height below it, plus the
  // shift.
  const lowerEdge = BANNER_HEIGHT / 2 + (BANNER_HEIGHT / 2) * scale + translateY;
  expect(lowerEdge).toBeCloseTo(BANNER_HEIGHT - offset);
});
