/*
 * Checks that a picture is saved exactly once at each access level. The fake media library keeps
 * the access, the kind of permission asked for last and the saved entries in one shared object.
 * Each case resets access and entries, asks for permission to write, then saves and compares the
 * entries.
 */
import * as MediaLibrary from 'expo-media-library/legacy';

import { library } from '.';

jest.mock('expo-media-library/legacy', () => {
  // As on iOS: what was asked for last is what every other call needs.
  const world = { access: 'none', isAskedForAll: true, saved: [] as string[] };
  const allow = (isAllowed: boolean) => {
    if (!isAllowed) throw new Error('MEDIA_LIBRARY permission is required');
  };
  return {
    world,
    async getPermissionsAsync(isForWriting: boolean) {
      world.isAskedForAll = !isForWriting;
      const isGranted = isForWriting || world.access !== 'none';
      return { granted: isGranted, accessPrivileges: isForWriting ? 'all' : world.access };
    },
    async getAlbumAsync() {
      allow(world.access === 'all');
      // No album exists yet, so full access leads to createAlbumAsync, which records the title
      // with the address.
      return null;
    },
    async createAlbumAsync(title: string, _asset: undefined, _isCopied: undefined, uri: string) {
      allow(world.access === 'all');
      world.saved.push(`${title}: ${uri}`);
    },
    async createAssetAsync(uri: string) {
      allow(!world.isAskedForAll || world.access !== 'none');
      // Recorded before the check below: a save that fails there has still left its entry, and a
      // second attempt by another way would show up as two.
      world.saved.push(uri);
      // It looks for the new picture, which only readers find.
      allow(world.access !== 'none');
    },
    saveToLibraryAsync: async (uri: string) => void world.saved.push(uri),
  };
});

const { world } = MediaLibrary as unknown as { world: { access: string; saved: string[] } };

test.each([
  ['none', 'file:///a.jpg'],
  ['limited', 'file:///a.jpg'],
  ['all', 'Tavuro: file:///a.jpg'],
])('saves a picture once for who lets the app read: %s', async (access, saved) => {
  Object.assign(world, { access, saved: [] });
  await library.requestPermission(true);
  expect(await library.save('file:///a.jpg', 'Tavuro')).toBe(true);
  expect(world.saved).toEqual([saved]);
});
