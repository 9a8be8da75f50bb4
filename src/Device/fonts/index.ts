import { loadAsync } from 'expo-font';
import { orElse } from '../crashReporting/orElse';
import type { Fonts } from './types';

export const fonts: Fonts = {
  add: (files) => void loadAsync(files).catch(orElse(undefined)),
};
