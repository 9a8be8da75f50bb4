import { Image } from 'expo-image';
import { Image as PlainImage } from 'react-native';
import { edit } from './edit';
import type { Picture } from './types';

export const picture: Picture = {
  edit,
  size: (uri) =>
    // The browser's version can only be used with callbacks.
    new Promise((resolve) => {
      PlainImage.getSize(
        uri,
        (width, height) => resolve({ width, height }),
        () => resolve(null),
      );
    }),
  async preload(uris) {
    await Image.prefetch(uris).catch(() => false);
  },
};
