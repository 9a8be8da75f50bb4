/*
 * Covers the media helpers from upload sizes to downloads, with the device, the network and the
 * frame replaced by fakes. The fake disk and the fake album are shared by the whole file:
 * downloads add to the disk, removals take away, and the album's answers are queued by the test
 * that needs them. The size and source tests are tables of input and expected result.
 */
import { setLocale } from '@/Locales';
import { getFileExtension } from './fileTypes';
import { downloadMedia } from './mediaDownload';
import { getCountByMediaType, getHeaderCreatePost, getImageRatio } from './mediaItem';
import { getImgSize, getSizeImageAfterResize } from './mediaSizes';
import { getFinalSource, getProcessedMedias } from './mediaSource';

/**
 * The prefix `mock` is what lets Jest's hoisted factories refer to these two.
 */
const mockDisk = new Set<string>();
const mockSave = jest.fn();
jest.mock('@/Device/files', () => ({
  files: {
    // The capitals check that the ending comes out in lower case.
    type: async (uri: string) => (uri.endsWith('.heic') ? 'image/HEIC' : ''),
    download: async (url: string, name: string) => {
      // Throws before the file is noted, so a failed download leaves nothing on the disk.
      if (url.includes('missing')) throw new Error('404');
      mockDisk.add(`file:///${name}`);
      return `file:///${name}`;
    },
    remove: async (uri: string) => void mockDisk.delete(uri),
  },
}));
jest.mock('@/Device/pageReader', () => ({
  pageReader: {
    // The slash inside `codecs` must not be taken for the one that parts type and subtype; the
    // "odd" type yields no usable ending at all.
    head: async (url: string) =>
      url.includes('missing')
        ? null
        : { type: url.includes('odd') ? 'x/../y' : 'video/MP4; codecs="a/b"', length: 1 },
  },
}));
jest.mock('@/Device/library', () => ({
  library: {
    // The wrapper looks `mockSave` up at the call; the factory can run before that constant has
    // its value.
    save: (...given: unknown[]) => mockSave(...given),
    getAsset: async (id: string) => ({ uri: `ph://${id}`, localUri: `file:///${id}` }),
  },
}));
jest.mock('./permissions', () => ({ checkPermissionWriteStorage: async () => true }));
jest.mock('@/Themes/frame', () => ({ getFrame: () => ({ width: 400, height: 800 }) }));

// Widths are brought between 320 and 1080 and the height follows: 3000 * 1080 / 4000 = 810.
// Without a usable width and height only the width 1080 is given.
test.each([
  [
    { width: 4000, height: 3000 },
    { width: 1080, height: 810 },
  ],
  [
    { width: 200, height: 100 },
    { width: 320, height: 160 },
  ],
  [
    { width: 1000, height: 333 },
    { width: 1000, height: 333 },
  ],
  [{ width: 0, height: 333 }, { width: 1080 }],
  [{ width: 5000 }, { width: 1080 }],
])('%j is uploaded as %j', (size, resized) => {
  expect(getSizeImageAfterResize(size)).toEqual(resized);
});

// At a width of 100, a picture of 1 by 10 would be 1000 high. The frame's 800 cuts that off unless
// the height is free and the maximum allows it; free without a maximum, the width shrinks to 80
// instead.
test.each([
  ['{"width":800,"height":400}', false, undefined, { width: 100, height: 50 }],
  [{ width: 1, height: 10 }, false, 2000, { width: 100, height: 800 }],
  [{ width: 1, height: 10 }, true, 2000, { width: 100, height: 1000 }],
  [{ width: 1, height: 10 }, true, undefined, { width: 80, height: 800 }],
  ['broken', false, undefined, { width: 100, height: 100 }],
  [null, false, undefined, { width: 100, height: 100 }],
])('a picture of %j is shown in its frame', (metadata, isHeightFree, maxHeight, size) => {
  expect(getImgSize(metadata, { width: 100, height: 100 }, isHeightFree, maxHeight)).toEqual(size);
});

test('the ratio is 1 when the size cannot be known', () => {
  const ratios = [
    '{"width":3,"height":2}',
    '{"width":0,"height":2}',
    '{"width":"3","height":2}',
    null,
    undefined,
  ];
  // A zero or a number written as text does not count as a size.
  expect(ratios.map((metadata) => getImageRatio({ metadata }))).toEqual([1.5, 1, 1, 1, 1]);
});

// A number is a bundled picture and passes unchanged. Inside a record, null becomes an empty text,
// but as an entry of a list it becomes an empty record.
test.each([
  [7, 7],
  ['https://a.b/c.jpg', { uri: 'https://a.b/c.jpg' }],
  ['blob:http://localhost/1', { uri: 'blob:http://localhost/1' }],
  [
    { uri: '/assets/like.png', width: 1 },
    { uri: '/assets/like.png', width: 1 },
  ],
  ['content://media/1', {}],
  [{ uri: null }, {}],
  [undefined, {}],
  [
    { uri: 'ph://1', name: null, size: { width: null }, tags: [null, { a: null }] },
    { uri: 'ph://1', name: '', size: { width: '' }, tags: [{}, { a: '' }] },
  ],
])('the picture view gets for %j', (source, shown) => {
  expect(getFinalSource(source)).toEqual(shown);
});

test('the header of a post counts its media', () => {
  // The header below is made of translated words, so the language must be fixed first.
  setLocale('en');
  // The fourth item names both kinds and counts as a video, because that is looked for first.
  const counts = getCountByMediaType([
    { resourceType: 'IMAGE' },
    { mediaType: 'photo' },
    { type: 'Video' },
    { type: 'IMAGE', mediaType: 'video' },
    {},
  ]);
  expect(counts).toEqual({ image: 2, video: 2, other: 1 });
  expect(getHeaderCreatePost({ image: 3, video: 1 })).toBe('3 Pictures, 1 Video');
  expect(getHeaderCreatePost({})).toBe('');
});

test('picked videos get a file that can be played, in their place', async () => {
  // The undefined entry must keep its place, so that results still line up with what was picked.
  const picked = [{ uri: 'file:///a.jpg' }, { id: 'v', uri: 'ph://v?x=1', resourceType: 'VIDEO' }, undefined];
  const [first, second, third] = await getProcessedMedias(picked);
  expect(first).toBe(picked[0]);
  // The playable file goes into `url`; `uri` stays the library's address.
  expect(second).toMatchObject({ uri: 'ph://v?x=1', url: 'file:///v', indexAnimation: 1 });
  expect(third).toBeUndefined();
});

test('file types', async () => {
  const addresses = ['https://a.b/c', 'https://a.b/missing', 'file:///c.heic', 'file:///c'];
  expect(await Promise.all(addresses.map(getFileExtension))).toEqual(['mp4', undefined, 'heic', undefined]);
});

test('a download lies in the album and nowhere else', async () => {
  // One save succeeds and the next one throws; the copy must be gone from the disk after both.
  mockSave.mockResolvedValueOnce(true).mockRejectedValueOnce(new Error('full'));
  // An empty `url` is passed over for the next address that has content.
  expect(await downloadMedia({ url: '', urlOptimize: 'https://a.b/c.jpg' })).toBe(true);
  expect(mockSave).toHaveBeenCalledTimes(1);
  expect(await downloadMedia('https://a.b/c.jpg')).toBe(false);
  expect(mockDisk.size).toBe(0);
  expect(await downloadMedia('https://a.b/missing')).toBe(false);
  expect(await downloadMedia({})).toBe(false);
});

// The dot in the query is not taken for an ending, as only the path is searched. Where the
// server's type is of no use, the record's kind decides between mp4 and jpg.
test.each([
  ['https://a.b/c.webp?size=1.5', 'webp'],
  ['https://a.b/c', 'mp4'],
  [{ url: 'https://a.b/odd', resourceType: 'VIDEO' }, 'mp4'],
  ['https://a.b/odd', 'jpg'],
])('the album gets the file of %j with an ending it knows', async (source, ending) => {
  await downloadMedia(source);
  const name = new RegExp(`/Tavuro_\\w{32}\\.${ending}$`);
  // The mock is shared by all cases, so only its latest call is looked at.
  expect(mockSave).toHaveBeenLastCalledWith(expect.stringMatching(name), 'Tavuro');
});
