import { takeSnapshot } from './takeSnapshot';

const point = (latitude: number, longitude: number) => ({ latitude, longitude });
const makeView = (center: object, northEast: object, southWest: object, file: string) =>
  ({
    getCamera: async () => ({ center }),
    getMapBoundaries: async () => ({ northEast, southWest }),
    takeSnapshot: jest.fn(async () => file),
  }) as unknown as Parameters<typeof takeSnapshot>[0];

test.each([
  ['Apple’s path', point(18, 109), point(17, 107), 2, '/a.jpg'],
  ['Google’s address, over the date line', point(18, -178), point(17, 179), 3, 'file:///a.jpg'],
])('the picture shows what the map does: %s', async (_, northEast, southWest, longitudeDelta, file) => {
  const center = point(17.6, 108);
  const view = makeView(center, northEast, southWest, file);
  expect(await takeSnapshot(view, { width: 300, height: 200 })).toBe('file:///a.jpg');
  const region = { ...center, latitudeDelta: 1, longitudeDelta };
  expect(view.takeSnapshot).toHaveBeenCalledWith(expect.objectContaining({ region, width: 300 }));
});
