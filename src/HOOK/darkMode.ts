import { createContext } from 'react';

/** Whether the app is drawn in dark colours: `App/ColorScheme` says so for everything in it. */
export const DarkModeContext = createContext(false);
