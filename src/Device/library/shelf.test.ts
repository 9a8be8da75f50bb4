/*
 * Pins down the paging, counting and album order of the shelf with four assets in two albums, one
 * of them a video. They go in with a single add and so keep the order in which they are written.
 */
import type { Fixture } from './fixtures';
import { makeShelf } from './shelf';

/**
 * There is no filename here, so the name has to come from the address, without its query:
 * "1.jpg?size=large" becomes "1.jpg".
 */
const fixture = (name: string, album: string, type: Fixture['type'] = 'photo'): Fixture => ({
  url: `http://localhost/${name}?size=large`,
  type,
  album,
  width: 40,
  height: 30,
  durationMs: type === 'video' ? 1500 : 0,
});
const names = (assets: { filename: string }[]) => assets.map(({ filename }) => filename);

function filledShelf() {
  const shelf = makeShelf();
  shelf.add([
    fixture('1.jpg', 'Sea'),
    fixture('2.mp4', 'Sea', 'video'),
    fixture('3.jpg', 'Hills'),
    fixture('4.jpg', 'Sea'),
  ]);
  return shelf;
}

test('pages follow the id or the number of the assets read, without gaps or repeats', () => {
  const shelf = filledShelf();
  const first = shelf.query({ first: 2 }).assets;
  expect(names(first)).toEqual(['1.jpg', '2.mp4']);
  // Two ways to say that two assets were read: the id of the second one and the count "2" both
  // start the next page at index 2.
  for (const after of [first[1].id, '2']) {
    expect(names(shelf.query({ first: 2, after }).assets)).toEqual(['3.jpg', '4.jpg']);
  }
  expect(shelf.query({ first: 2, after: '4' }).assets).toEqual([]);
});

test('a query counts what its album and kinds hold, beyond the page', () => {
  const { assets, totalCount } = filledShelf().query({ albumId: 'Sea', mediaTypes: ['photo'], first: 1 });
  expect(names(assets)).toEqual(['1.jpg']);
  // Sea holds three assets, but 2.mp4 is a video: two photos match, though the page has room for
  // one.
  expect(totalCount).toBe(2);
});

test('albums: one of everything, then each by its title; none while the library is empty', () => {
  expect(makeShelf().albums()).toEqual([]);
  expect(filledShelf().albums()).toMatchObject([
    { title: 'Recents', assetCount: 4 },
    { title: 'Sea', assetCount: 3 },
    { title: 'Hills', assetCount: 1 },
  ]);
});
