import { useColorScheme } from 'react-native';
import { useSelector } from 'react-redux';

import { SettingSelectors } from '@/State/Setting';
import { Colors, DarkColors } from '@/Themes';

/** The user's choice rules; without one the system's scheme does. Anything but "dark" is light. */
export const useIsDarkMode = () => {
  const system = useColorScheme();
  return (useSelector(SettingSelectors.selectUserColorScheme) || system) === 'dark';
};

export const useColors = () => (useIsDarkMode() ? DarkColors : Colors);
