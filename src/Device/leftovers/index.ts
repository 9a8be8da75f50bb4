import { File, Paths } from 'expo-file-system';
import { Image } from 'expo-image';

import { crashReporting } from '../crashReporting';
import { UPLOAD_BODY } from '../upload/bodyName';
import type { Leftovers } from './types';

/** The folders of the camera, the cutter, the photo library and `files.download`, which make them anew. */
const FOLDERS = ['Camera', 'ImageManipulator', 'MediaLibrary', 'downloads'];
/** The compressor puts its results beside the folders. */
const MEDIA = /\.(mp4|mov|jpe?g|png)$/i;

const removeWhere = (isObsolete: (name: string, isFile: boolean) => boolean) => {
  try {
    for (const entry of Paths.cache.list()) if (isObsolete(entry.name, entry instanceof File)) entry.delete();
  } catch (error) {
    crashReporting.recordError(error);
  }
};

export const leftovers: Leftovers = {
  async removeMedia() {
    removeWhere((name, isFile) => (isFile ? MEDIA.test(name) : FOLDERS.includes(name)));
    await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
  },
  removeUploads: () => removeWhere((name, isFile) => isFile && name.startsWith(UPLOAD_BODY)),
};
