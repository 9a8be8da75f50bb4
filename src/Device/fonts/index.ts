import { loadAsync, useFonts } from 'expo-font';
import { orElse } from '../crashReporting/orElse';
import type { Fonts } from './types';

export const fonts: Fonts = {
  useFirst(files) {
    const [isLoaded, error] = useFonts(files);
    return isLoaded || !!error;
  },
  add: (files) => void loadAsync(files).catch(orElse(undefined)),
};
