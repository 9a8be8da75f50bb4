/*
 * Serves the photo library in a browser from a shelf in memory. The first listing, query or save
 * fills the shelf, from the local services or else from files the user picks. Picked or saved
 * files and a new access level call the listeners, so that readers can ask again. The access level
 * is only reported: listings and queries do not look at it.
 */
import { dev } from '../dev';
import { chooseFiles } from './chooseFiles';
import { readFixtures } from './fixtures';
import { makeShelf } from './shelf';
import { toFixture } from './toFixture';
import type { Library, LibraryPermission } from './types';

const shelf = makeShelf();
const listeners = new Set<() => void>();
let accessLevel: LibraryPermission['accessLevel'] = 'all';
let filling: Promise<void> | undefined;

const tellListeners = () => listeners.forEach((listener) => listener());

async function addFiles() {
  shelf.add(await chooseFiles());
  tellListeners();
}

/** Without the services' pictures the user is asked for some of their own. */
async function fill() {
  const fixtures = await readFixtures();
  shelf.add(fixtures);
  // Without a recent press the browser would not open the chooser, and the promise that listings,
  // queries and saves wait for might never settle.
  if (!fixtures.length && navigator.userActivation?.isActive) await addFiles();
}
/**
 * Calls that come together share one promise, so the fixtures are added once. An empty answer is
 * kept as well: the services are not asked again until the page reloads.
 */
const filled = () => (filling ??= fill());

dev.addControls({
  chooseFiles: addFiles,
  setLibraryAccess(level: LibraryPermission['accessLevel']) {
    accessLevel = level;
    tellListeners();
  },
});

export const library: Library = {
  async requestPermission(forWriting = false) {
    dev.record('library', 'requestPermission', forWriting);
    return { granted: accessLevel !== 'none', accessLevel };
  },
  async chooseVisible() {
    dev.record('library', 'chooseVisible');
  },
  async listAlbums() {
    await filled();
    return shelf.albums();
  },
  async queryAssets(query) {
    await filled();
    return shelf.query(query);
  },
  async getAsset(id) {
    const asset = shelf.get(id);
    if (!asset) throw new Error('No such asset');
    return { uri: asset.uri, localUri: asset.uri };
  },
  async save(uri, albumTitle) {
    dev.record('library', 'save', uri, albumTitle);
    await filled();
    try {
      shelf.add([await toFixture(await (await fetch(uri)).blob(), albumTitle)]);
    } catch {
      return false;
    }
    tellListeners();
    return true;
  },
  onChange(listener) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
