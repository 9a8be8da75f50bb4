/*
 * Keeps assets in memory and answers album lists and pages from them. Added fixtures become assets
 * and go before the older ones. Albums and queries read that one list through the same album
 * filter, so they agree on what an album holds.
 */
import type { Fixture } from './fixtures';
import type { Album, Asset, AssetQuery } from './types';

type Kept = Asset & { album: string };

const ALL = 'Recents';

/** A photo library in memory, newest first. */
export function makeShelf() {
  let assets: Kept[] = [];
  let made = 0;

  const inAlbum = (albumId?: string) =>
    albumId && albumId !== ALL ? assets.filter(({ album }) => album === albumId) : assets;

  const toAsset = ({ url, type, durationMs, filename, ...rest }: Fixture): Kept => {
    made += 1;
    const time = Date.now();
    const [, lastPart = ''] = /([^/?#]*)(?:[?#].*)?$/.exec(url) ?? [];
    return {
      ...rest,
      id: `browser-${made}`,
      filename: filename ?? lastPart,
      uri: url,
      mediaType: type,
      duration: durationMs / 1000,
      creationTime: time,
      modificationTime: time,
    };
  };

  return {
    add(fixtures: Fixture[]) {
      assets = [...fixtures.map(toAsset), ...assets];
    },
    albums(): Album[] {
      // The Set drops repeated titles and keeps the album of everything first. With no assets
      // there are no titles, so Math.min and Math.max below never run on an empty list, which
      // would give Infinity and -Infinity.
      const titles = assets.length ? new Set([ALL, ...assets.map(({ album }) => album)]) : [];
      return [...titles].map((title) => {
        const times = inAlbum(title).map(({ creationTime }) => creationTime);
        return {
          id: title,
          title,
          assetCount: times.length,
          startTime: Math.min(...times),
          endTime: Math.max(...times),
        };
      });
    },
    /** `after` may be the id of the last asset read or the number of those read, as on the two kinds of phones. */
    query({ albumId, mediaTypes = ['photo', 'video'], after, first }: AssetQuery) {
      const found = inAlbum(albumId).filter(({ mediaType }) => mediaTypes.includes(mediaType));
      const last = found.findIndex(({ id }) => id === after);
      // An id continues behind its asset even when newer ones were added in between; a number
      // counts from the front of the present list. A missing or unknown id is not a number either
      // and starts at 0.
      const start = last >= 0 ? last + 1 : Number(after) || 0;
      return { assets: found.slice(start, start + first), totalCount: found.length };
    },
    get: (id: string) => assets.find((asset) => asset.id === id),
  };
}
