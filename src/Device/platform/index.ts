import { nativeApplicationVersion } from 'expo-application';
import { getCalendars, getLocales } from 'expo-localization';
import { Appearance, Platform as System } from 'react-native';

import { Config } from '@/Config';

import type { ColorScheme, Platform } from './types';

const schemeOf = (scheme: string | null | undefined): ColorScheme | null =>
  scheme === 'dark' || scheme === 'light' ? scheme : null;

export const platform: Platform = {
  os: System.OS === 'ios' ? 'ios' : 'android',
  osVersion: String(System.Version),
  appVersion: nativeApplicationVersion ?? Config.APP_VERSION,
  languageTag: getLocales()[0]?.languageTag ?? 'en',
  timeZone: getCalendars()[0]?.timeZone ?? 'UTC',
  colorScheme: () => schemeOf(Appearance.getColorScheme()),
  onColorScheme(changed) {
    const listener = Appearance.addChangeListener(({ colorScheme }) => changed(schemeOf(colorScheme)));
    return () => listener.remove();
  },
};
