import { useSyncExternalStore } from 'react';

import { screen } from '@/Device/screen';
import { Colors, DarkColors, KivStyleSheet } from '@/Themes';

import { useIsDarkMode } from './useColors';

type StyleTable = Parameters<typeof KivStyleSheet.create>[0];

const makeSheets = <Table extends StyleTable>(table: Table) => ({
  light: {
    styles: KivStyleSheet.create(table),
    isDarkMode: false,
    dynamicColors: Colors,
    barStyle: 'dark-content',
    indicatorStyle: 'black',
  } as const,
  dark: {
    styles: KivStyleSheet.create(table, true),
    isDarkMode: true,
    dynamicColors: DarkColors,
    barStyle: 'light-content',
    indicatorStyle: 'white',
  } as const,
});

/**
 * Builds both sheets once, when a style module loads; the hook hands out the one of the present scheme. A table
 * that leaves room for the system's bars is given as a function, and built anew when those change.
 */
export const getStylesHook = <Table extends StyleTable>(given: Table | (() => Table)) => {
  if (typeof given !== 'function') {
    const { light, dark } = makeSheets(given);
    return () => (useIsDarkMode() ? dark : light);
  }
  let madeFor = screen.measures();
  let sheets = makeSheets(given());
  return () => {
    const measures = useSyncExternalStore(screen.onChange, screen.measures, screen.measures);
    if (measures !== madeFor) {
      madeFor = measures;
      sheets = makeSheets(given());
    }
    return useIsDarkMode() ? sheets.dark : sheets.light;
  };
};
