import { useContext } from 'react';

import { Colors, DarkColors } from '@/Themes';

import { DarkModeContext } from './darkMode';

export const useIsDarkMode = () => useContext(DarkModeContext);

export const useColors = () => (useIsDarkMode() ? DarkColors : Colors);
