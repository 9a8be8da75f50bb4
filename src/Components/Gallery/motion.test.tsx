import { getDistance, getIndexAt, getPose, pickPage, rubberBand } from './motion';

test.each([
  ['a slow drag over less than half of the page stays', { place: 2.4, moved: -150, velocity: -40 }, 2],
  ['a slow drag over more than half turns it', { place: 2.6, moved: -240, velocity: -40 }, 3],
  ['a short flick turns it', { place: 2.1, moved: -40, velocity: -900 }, 3],
  ['a flick back after a long drag stays', { place: 2.7, moved: -280, velocity: 900 }, 2],
  ['a flick turns one page at most', { place: 3.9, moved: -390, velocity: -4000 }, 3],
  ['before the first there is nothing', { current: 0, place: -0.2, moved: 80, velocity: 900 }, 0],
  ['nor after the last', { current: 4, place: 4.2, moved: -80, velocity: -900 }, 4],
  ['in a loop there is', { current: 4, place: 4.2, moved: -80, velocity: -900, last: Infinity }, 5],
  ['and before the first', { current: 0, place: -0.6, moved: 80, velocity: 0, first: -Infinity }, -1],
])('%s', (_, release, page) => {
  expect(pickPage({ current: 2, last: 4, ...release })).toBe(page);
});

test('a loop begins again on both sides, and its ends are neighbours', () => {
  expect([-4, -1, 0, 2, 3, 7].map((place) => getIndexAt(place, 3))).toEqual([2, 2, 0, 2, 0, 1]);
  const fromFirst = (isLoop: boolean) => [0, 1, 2, 3, 4].map((index) => getDistance(5, index, 5, isLoop));
  expect([fromFirst(false), fromFirst(true)]).toEqual([
    [0, 1, 2, 3, 4],
    [0, 1, 2, 2, 1],
  ]);
});

test('a closed medium lies exactly over its tile, undistorted and filling it', () => {
  const size = { width: 390, height: 260 };
  const room = { width: 390, height: 844 };
  const tile = { pageX: 200, pageY: 500, width: 100, height: 130 };
  const zoom = { x: 30, y: -40, scale: 0.8 };
  const { x, y, box, picture } = getPose({ size, room, zoom, tile, progress: 0 });
  const [width, height] = [size.width * box.x, size.height * box.y];
  const corner = [room.width / 2 + x - width / 2, room.height / 2 + y - height / 2];
  expect([...corner, width, height].map(Math.round)).toEqual([200, 500, 100, 130]);
  expect(box.x * picture.x).toBeCloseTo(box.y * picture.y);
  expect(size.width * box.x * picture.x).toBeGreaterThanOrEqual(width);
  // Open, it is where the fingers have put it.
  expect(getPose({ size, room, zoom, tile, progress: 1 })).toMatchObject({
    x: 30,
    y: -40,
    box: { x: 0.8, y: 0.8 },
  });
});

test('beyond its limit a value lags behind the finger and never turns back', () => {
  const shown = [-50, 0, 100, 150, 300, 3000].map((value) => rubberBand(value, 0, 100, 400));
  expect(shown.slice(1, 3)).toEqual([0, 100]);
  expect(shown).toEqual(shown.toSorted((a, b) => a - b));
  expect([shown[0] > -50, shown[3] < 150, shown[5] < 500]).toEqual([true, true, true]);
});
