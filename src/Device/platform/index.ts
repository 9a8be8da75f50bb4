import { nativeApplicationVersion } from 'expo-application';
import Constants from 'expo-constants';
import { getCalendars, getLocales } from 'expo-localization';
import { Appearance, Platform as System } from 'react-native';

import { Config } from '@/Config';

import type { ColorScheme, Platform } from './types';

// Since the first iPhone with a notch its status bar is at least 44 points high, before it was 20.
// Android cuts 24 points for a plain screen and more where a camera stands in it.
const PLAIN_STATUS_BAR = System.OS === 'ios' ? 20 : 24;

const schemeOf = (scheme: string | null | undefined): ColorScheme | null =>
  scheme === 'dark' || scheme === 'light' ? scheme : null;

export const platform: Platform = {
  os: System.OS === 'ios' ? 'ios' : 'android',
  osVersion: String(System.Version),
  appVersion: nativeApplicationVersion ?? Config.APP_VERSION,
  languageTag: getLocales()[0]?.languageTag ?? 'en',
  timeZone: getCalendars()[0]?.timeZone ?? 'UTC',
  statusBarHeight: () => Constants.statusBarHeight,
  hasNotch: () => Constants.statusBarHeight > PLAIN_STATUS_BAR + 4,
  colorScheme: () => schemeOf(Appearance.getColorScheme()),
  onColorScheme(changed) {
    const listener = Appearance.addChangeListener(({ colorScheme }) => changed(schemeOf(colorScheme)));
    return () => listener.remove();
  },
};
