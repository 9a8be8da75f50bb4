import { Colors, DarkColors, KivStyleSheet } from '@/Themes';

import { useIsDarkMode } from './useColors';

type StyleTable = Parameters<typeof KivStyleSheet.create>[0];

/** Builds both sheets once, when a style module loads; the hook hands out the one of the present scheme. */
export const getStylesHook = <Table extends StyleTable>(table: Table) => {
  const light = {
    styles: KivStyleSheet.create(table),
    isDarkMode: false,
    dynamicColors: Colors,
    barStyle: 'dark-content',
    indicatorStyle: 'black',
  } as const;
  const dark = {
    styles: KivStyleSheet.create(table, true),
    isDarkMode: true,
    dynamicColors: DarkColors,
    barStyle: 'light-content',
    indicatorStyle: 'white',
  } as const;
  return () => (useIsDarkMode() ? dark : light);
};
