import { Image } from 'expo-image';

import { leftovers } from '.';

type Entry = { name: string; delete: () => void };
let mockCache: Entry[] = [];
jest.mock('expo-file-system', () => ({ File: class {}, Paths: { cache: { list: () => mockCache } } }));
jest.mock('expo-image', () => ({
  Image: { clearMemoryCache: jest.fn(async () => true), clearDiskCache: jest.fn(async () => true) },
}));

test('a start removes what broken uploads have left, a log-out all media, and nobody anything else', async () => {
  const { File } = jest.requireMock<{ File: new () => object }>('expo-file-system');
  const put = (name: string, entry: object = {}) => {
    const file = Object.assign(entry, {
      name,
      delete: () => {
        mockCache = mockCache.filter((one) => one !== file);
      },
    });
    mockCache = [...mockCache, file];
  };
  for (const name of ['upload-1', '8f.mp4', 'settings.json']) put(name, new File());
  for (const name of ['Camera', 'ImageManipulator', 'http-cache']) put(name);
  const names = () => mockCache.map(({ name }) => name);

  leftovers.removeUploads();
  expect(names()).toEqual(['8f.mp4', 'settings.json', 'Camera', 'ImageManipulator', 'http-cache']);
  await leftovers.removeMedia();
  expect(names()).toEqual(['settings.json', 'http-cache']);
  expect(Image.clearDiskCache).toHaveBeenCalled();
});
