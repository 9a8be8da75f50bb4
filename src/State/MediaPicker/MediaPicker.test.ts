/*
 * Runs the media picker against a made-up library and platform, from the request for access to the
 * albums, their pages and what is stored of them. The mocks are shared by the tests, so start sets
 * them anew and returns two helpers: ask dispatches a request and lets its work finish, read
 * applies a selector to the state of that moment.
 */
import type { Album, Asset, AssetQuery, LibraryPermission } from '@/Device/library/types';

import { applyBounds } from '../boundedStorage';
import { later, settle, startStore } from '../testStore';
import { MediaPickerActions as A, MediaPickerSelectors as S } from '.';
import { sortAlbums } from './formatters';
import { storedAlbums } from './slice';

/**
 * Jest lifts jest.mock above the imports and lets its factories use outer variables only if their
 * names begin with "mock".
 */
const mockPhone = { os: 'ios' };
const mockLibrary = {
  requestPermission: jest.fn<Promise<LibraryPermission>, []>(),
  listAlbums: jest.fn<Promise<Album[]>, []>(),
  queryAssets: jest.fn<Promise<{ assets: Asset[]; totalCount: number }>, [AssetQuery]>(),
  getAsset: async (id: string) => ({ uri: `ph://${id}`, localUri: `file:///${id}.gif` }),
};
jest.mock('@/Device/library', () => ({
  // A getter, because the module may be loaded before mockLibrary has its value; it is read only
  // on use.
  get library() {
    return mockLibrary;
  },
}));
jest.mock('@/Constants/platform', () => ({
  IS_IOS: true,
  // Read at each use, so a test can change mockPhone.os halfway.
  get IS_ANDROID() {
    return mockPhone.os === 'android';
  },
}));

const asset = (id: string, more: Partial<Asset> = {}): Asset => {
  const times = { creationTime: 0, modificationTime: 0, duration: 0 };
  return {
    id,
    filename: `${id}.jpg`,
    uri: `ph://${id}`,
    mediaType: 'photo',
    width: 4,
    height: 3,
    ...times,
    ...more,
  };
};
/**
 * The 9 is the size of no album in these tests, so the expected counts of 1, 2 and 110 can't come
 * from here.
 */
const album = (title: string): Album => ({ id: title, title, assetCount: 9, startTime: 0, endTime: 0 });

/** Pictures by album; "all" stands for a query without one. */
const start = (assets: Record<string, Asset[]>, accessLevel: LibraryPermission['accessLevel'] = 'all') => {
  // Set back because another test may have left it at android.
  mockPhone.os = 'ios';
  mockLibrary.requestPermission.mockImplementation(async () => ({
    granted: accessLevel !== 'none',
    accessLevel,
  }));
  mockLibrary.listAlbums.mockImplementation(async () =>
    Object.keys(assets)
      .filter((title) => title !== 'all')
      .map(album),
  );
  mockLibrary.queryAssets.mockImplementation(async ({ albumId = 'all', mediaTypes, first, after }) => {
    // A query without mediaTypes gets every asset of the album.
    const found = (assets[albumId] ?? []).filter(({ mediaType }) => mediaTypes?.includes(mediaType) ?? true);
    // The cursor may be a number or an id. 'sea99' gives NaN, so the search by id finds index 99
    // and the page starts at 100. Without a cursor findIndex gives -1, and the page starts at 0.
    const from = Number(after) || found.findIndex(({ id }) => id === after) + 1;
    // The total is counted after the filter but before the cut, so it covers all pages.
    return { assets: found.slice(from, from + first), totalCount: found.length };
  });
  const store = startStore({});
  const ask = async (request: ReturnType<typeof A.getAlbumsRequest | typeof A.getMediasRequest>) => {
    store.dispatch(request);
    // A request goes through several awaited library calls, so the store is given five turns
    // before a test reads it.
    for (let turn = 0; turn < 5; turn += 1) await settle();
  };
  return {
    ask,
    read: <Value>(select: (state: ReturnType<typeof store.getState>) => Value) => select(store.getState()),
  };
};

test('each kind of picker has its albums; their pages stay when the albums are read again', async () => {
  const clip = asset('clip', { mediaType: 'video' });
  const sea = Array.from({ length: 110 }, (_, index) => asset(`sea${index}`));
  const albums = { Clips: [clip], Moving: [asset('dance', { filename: 'Dance.GIF' })], Sea: sea, Empty: [] };
  const { ask, read } = start(albums);
  await ask(A.getAlbumsRequest({ mediaPickerType: 'photo' }));
  await ask(A.getAlbumsRequest({}));
  // Clips holds only a video and Empty nothing, so neither is an album of photos. The GIF,
  // recognised in capitals too, takes its thumbnail from localUri, the other picture from its own
  // uri.
  expect(read(S.selectAlbums('photo'))).toMatchObject([
    { id: 'Moving', assetCount: 1, thumbnail: 'file:///dance.gif' },
    { id: 'Sea', assetCount: 110, thumbnail: 'ph://sea0' },
  ]);
  // Without a kind the video counts as well: Clips, Moving and Sea.
  expect(read(S.selectAlbums())).toHaveLength(3);

  const getMedias = () => read(S.selectAlbum('Sea', 'photo'))?.medias;
  const page = { albumId: 'Sea', mediaPickerType: 'photo' } as const;
  await ask(A.getMediasRequest(page));
  // Starts after the last media of the first page; both pages together give all 110.
  await ask(A.getMediasRequest({ ...page, lastMediaId: getMedias()!.at(-1)!.id }));
  expect(getMedias()).toHaveLength(110);
  expect(getMedias()![0]).toMatchObject({
    uri: 'ph://sea0?id=sea0',
    metadata: '{"width":4,"height":3}',
    resourceType: 'IMAGE',
  });
  // Albums are read afresh here, but the pages already loaded for Sea must survive.
  await ask(A.getAlbumsRequest({ mediaPickerType: 'photo' }));
  expect(getMedias()).toHaveLength(110);
  const stored = applyBounds(
    storedAlbums,
    read(({ mediaPicker }) => mediaPicker),
  );
  // No page of Moving was asked for, so it has no medias; those of Sea are cut from 110 to 108 for
  // storage, while the state keeps them all.
  expect(stored.photoAlbums.map(({ medias }) => medias?.length)).toEqual([undefined, 108]);
});

test('what the user shares or refuses: one album, or none until access is given again', async () => {
  const { ask, read } = start({ all: [asset('one'), asset('two')], Sea: [asset('one')] }, 'limited');
  await ask(A.getAlbumsRequest({}));
  // With limited access Sea isn't shown as an album: both files come from the query without an
  // album.
  expect(read(S.selectAlbums())).toMatchObject([
    { title: 'Shared files', assetCount: 2, thumbnail: 'ph://one' },
  ]);

  // Holds for one call only; after it the answer set in start applies again.
  mockLibrary.requestPermission.mockResolvedValueOnce({ granted: false, accessLevel: 'none' });
  await ask(A.getMediasRequest({ albumId: 'undefined' }));
  expect([read(S.selectHaveReadPhotoPermission), read(S.selectAlbums())]).toEqual([false, []]);
  // This one request brings back both the album and its medias after the refusal.
  await ask(A.getMediasRequest({ albumId: 'undefined' }));
  expect(read(S.selectFirstAlbumByType())?.medias).toHaveLength(2);

  // Keeps the first listing open while a second one is asked for and answered. If the late empty
  // list won, Sea would be missing at the end.
  const slow = later<Album[]>();
  mockLibrary.listAlbums.mockReturnValueOnce(slow.promise);
  // On this platform the albums are listed in spite of the limited access, after Recents.
  mockPhone.os = 'android';
  await ask(A.getAlbumsRequest({}));
  await ask(A.getAlbumsRequest({}));
  slow.resolve([]);
  await settle();
  expect(read(S.selectAlbums()).map(({ title }) => title)).toEqual(['Recents', 'Sea']);
});

test('well-known albums come first; of two for one place the last is shown', () => {
  // Favorites and FAVORITES differ only in case and claim one place, so the later one is kept. Sea
  // and Hills aren't well known and follow in their given order.
  const titles = ['Sea', 'Favorites', 'From Tavuro', 'FAVORITES', 'Gần đây', 'Hills'];
  const albums = titles.map((title) => ({ ...album(title), thumbnail: '' }));
  expect(sortAlbums(albums).map(({ title }) => title)).toEqual([
    ...['Gần đây', 'FAVORITES', 'From Tavuro', 'Sea', 'Hills'],
  ]);
});
