import type { ReactNode } from 'react';
import { useColorScheme } from 'react-native';

import { useAppSelector } from '@/HOOK/useAppStore';
import { DarkModeContext } from '@/HOOK/darkMode';
import { SettingSelectors } from '@/State/Setting';

/**
 * Finds out once whether the app is dark. Each text and each table of styles asks for it: hundreds of them on a
 * screen would otherwise listen to the store and to the system.
 */
export function ColorScheme({ children }: { children: ReactNode }) {
  const system = useColorScheme();
  // The user's choice rules; without one the system's scheme does. Anything but "dark" is light.
  const isDarkMode = (useAppSelector(SettingSelectors.selectUserColorScheme) || system) === 'dark';
  return <DarkModeContext value={isDarkMode}>{children}</DarkModeContext>;
}
