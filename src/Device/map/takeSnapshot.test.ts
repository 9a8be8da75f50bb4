import { takeSnapshot } from './takeSnapshot';

const mockDisk = new Set<string>();
jest.mock('../files', () => ({
  files: {
    async copy(_uri: string, name: string) {
      mockDisk.add(`file:///cache/${name}`);
      return `file:///cache/${name}`;
    },
    remove: async (uri: string) => void mockDisk.delete(uri),
  },
}));

const point = (latitude: number, longitude: number) => ({ latitude, longitude });
const makeView = (center: object, northEast: object, southWest: object, file: string) =>
  ({
    getCamera: async () => ({ center }),
    getMapBoundaries: async () => ({ northEast, southWest }),
    takeSnapshot: jest.fn(async () => file),
  }) as unknown as Parameters<typeof takeSnapshot>[0];

test.each([
  ['Apple’s path', point(18, 109), point(17, 107), 2, '/documents/a.jpg'],
  ['Google’s address, over the date line', point(18, -178), point(17, 179), 3, 'file:///cache/a.jpg'],
])(
  'the picture shows what the map does, and lies in the cache alone: %s',
  async (_, northEast, southWest, longitudeDelta, file) => {
    const center = point(17.6, 108);
    mockDisk.clear();
    mockDisk.add(file.startsWith('/') ? `file://${file}` : file);
    const view = makeView(center, northEast, southWest, file);
    expect(await takeSnapshot(view, { width: 300, height: 200 })).toBe('file:///cache/a.jpg');
    expect([...mockDisk]).toEqual(['file:///cache/a.jpg']);
    const region = { ...center, latitudeDelta: 1, longitudeDelta };
    expect(view.takeSnapshot).toHaveBeenCalledWith(expect.objectContaining({ region, width: 300 }));
  },
);
