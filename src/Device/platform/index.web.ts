import { Config } from '@/Config';

import type { ColorScheme, Platform } from './types';

const darkQuery = globalThis.matchMedia?.('(prefers-color-scheme: dark)');
const schemeOf = (isDark: boolean): ColorScheme => (isDark ? 'dark' : 'light');

export const platform: Platform = {
  os: 'web',
  osVersion: globalThis.navigator?.userAgent ?? '',
  appVersion: Config.APP_VERSION,
  languageTag: globalThis.navigator?.language ?? 'en',
  // The first question for it takes a browser 30 ms.
  get timeZone() {
    return Intl.DateTimeFormat().resolvedOptions().timeZone;
  },
  colorScheme: () => (darkQuery ? schemeOf(darkQuery.matches) : null),
  onColorScheme(changed) {
    const report = (event: MediaQueryListEvent) => changed(schemeOf(event.matches));
    darkQuery?.addEventListener('change', report);
    return () => darkQuery?.removeEventListener('change', report);
  },
};
