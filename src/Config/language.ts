import type { ValueOf } from './valueOf';

export const LANGUAGE = { VI: 'vi', EN: 'en' } as const;
export type LANGUAGE = ValueOf<typeof LANGUAGE>;
