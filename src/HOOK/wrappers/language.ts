import { createContext } from 'react';

import { getLocale } from '@/Locales';

/** The language that the app is drawn in. `withMemo` listens to it for every component. */
export const LanguageContext = createContext(getLocale());
