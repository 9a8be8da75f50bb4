import { Image } from 'expo-image';
import { Image as PlainImage } from 'react-native';
import { edit } from './edit';
import type { Picture } from './types';

export const picture: Picture = {
  edit,
  size: (uri) =>
    // The browser's version knows callbacks only.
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
