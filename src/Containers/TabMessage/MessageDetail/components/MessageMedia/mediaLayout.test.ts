import { MAX_MESSAGE_WIDTH } from '@/Containers/TabMessage/MessageDetail/sizes';
import { Size } from '@/Themes';

import { getMediaLayout } from './mediaLayout';

const picture = (width: number, height: number) => ({ metadata: { width, height } });

test.each([
  ['wide', picture(1200, 600), 2],
  ['too narrow', picture(300, 1000), 0.6],
  ['of unknown size', {}, 1],
])('one picture that is %s', (_name, media, ratio) => {
  const { width, height } = getMediaLayout([media]);
  expect(width / height).toBeCloseTo(ratio);
  expect(width).toBeLessThanOrEqual(MAX_MESSAGE_WIDTH);
  expect(height).toBeLessThanOrEqual(Size.screenHeight / 2);
});

test.each([
  [2, 2],
  [3, 3],
  [4, 2],
  [5, 3],
])('%i pictures: %i in a row, which holds them', (count, rowCount) => {
  const layout = getMediaLayout(Array.from({ length: count }, () => picture(2, 1)));
  expect(layout.rowCount).toBe(rowCount);
  expect(layout.width).toBe(layout.height);
  expect(layout.blockWidth).toBeLessThanOrEqual(MAX_MESSAGE_WIDTH);
});
