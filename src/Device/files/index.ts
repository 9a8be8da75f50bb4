import { Directory, File, Paths } from 'expo-file-system';

import { orElse } from '../crashReporting/orElse';
import type { Files } from './types';

export const files: Files = {
  async size(uri) {
    try {
      return new File(uri).size;
    } catch (error) {
      return orElse(0)(error);
    }
  },
  async type(uri) {
    try {
      return new File(uri).type;
    } catch (error) {
      return orElse('')(error);
    }
  },
  async download(url, name) {
    const folder = new Directory(Paths.cache, 'downloads');
    folder.create({ idempotent: true, intermediates: true });
    return (await File.downloadFileAsync(url, new File(folder, name))).uri;
  },
  async copy(uri, name) {
    const copy = new File(Paths.cache, name);
    await new File(uri).copy(copy, { overwrite: true });
    return copy.uri;
  },
  documentFolder: () => decodeURI(Paths.document.uri).replace(/^file:\/\/|\/$/g, ''),
  async remove(uri) {
    const file = new File(uri);
    if (file.exists) file.delete();
  },
};
