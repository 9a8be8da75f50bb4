import type { ValueOf } from './valueOf';

export const LANGUAGE = { VI: 'vi', EN: 'en' } as const;
export type LANGUAGE = ValueOf<typeof LANGUAGE>;

/** Languages also come from the server and from the device's storage: what the app does not speak is Vietnamese. */
export const toLanguage = (given: unknown): LANGUAGE => (given === LANGUAGE.EN ? LANGUAGE.EN : LANGUAGE.VI);
