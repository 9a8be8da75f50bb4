import { Asset } from 'expo-asset';
import type { Fonts } from './types';

export const fonts: Fonts = {
  // A browser fetches each when a text first needs it.
  add(files) {
    const style = document.createElement('style');
    style.textContent = Object.entries(files)
      .map(([family, file]) => `@font-face{font-family:"${family}";src:url("${Asset.fromModule(file).uri}")}`)
      .join('');
    document.head.append(style);
  },
};
