import { randomUUID } from 'expo-crypto';
import { Directory, File, Paths } from 'expo-file-system';

import type { Files } from './types';

/** The ending of the address's last segment, so that the photo library knows what the file is. */
const endingOf = (url: string) => /\.\w{1,5}$/.exec(new URL(url).pathname)?.[0] ?? '';

export const files: Files = {
  async size(uri) {
    try {
      return new File(uri).size;
    } catch {
      return 0;
    }
  },
  async type(uri) {
    try {
      return new File(uri).type;
    } catch {
      return '';
    }
  },
  async download(url) {
    const folder = new Directory(Paths.cache, 'downloads');
    folder.create({ idempotent: true, intermediates: true });
    // Two pictures of the same name must not overwrite each other.
    const target = new File(folder, `${randomUUID()}${endingOf(url)}`);
    return (await File.downloadFileAsync(url, target)).uri;
  },
  async remove(uri) {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
