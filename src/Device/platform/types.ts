import type { Off } from '../types';

export type ColorScheme = 'light' | 'dark';

export type Platform = {
  os: 'ios' | 'android' | 'web';
  osVersion: string;
  appVersion: string;
  /** Such as "vi-VN". */
  languageTag: string;
  /** Such as "Asia/Ho_Chi_Minh". */
  timeZone: string;
  colorScheme(): ColorScheme | null;
  onColorScheme(changed: (scheme: ColorScheme | null) => void): Off;
};
