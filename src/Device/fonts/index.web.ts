import { Asset } from 'expo-asset';
import { useEffect, useState } from 'react';
import type { FontFiles, Fonts } from './types';

/** A browser fetches each when a text first needs it, or at once with `load`. */
const toFaces = (files: FontFiles) =>
  Object.entries(files).map(([family, file]) => {
    const face = new FontFace(family, `url("${Asset.fromModule(file).uri}")`);
    document.fonts.add(face);
    return face;
  });

export const fonts: Fonts = {
  useFirst(files) {
    const [isReady, setReady] = useState(false);
    useEffect(() => {
      const loading = toFaces(files).map((face) => face.load());
      void Promise.allSettled(loading).then(() => setReady(true));
    }, [files]);
    return isReady;
  },
  add: (files) => void toFaces(files),
};
