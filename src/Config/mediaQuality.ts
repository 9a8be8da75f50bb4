import type { ValueOf } from './valueOf';

/** `HD` is compressed, `ORIGINAL` sent as it is. */
export const MEDIA_QUALITY = {
  ORIGINAL: 'ORIGINAL',
  HD: 'HD',
} as const;
export type MEDIA_QUALITY = ValueOf<typeof MEDIA_QUALITY>;

/** Megabytes of the largest video that may be picked. */
export const VIDEO_LIMIT_SIZE = 1024;
