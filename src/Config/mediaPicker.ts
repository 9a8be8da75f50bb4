import type { ValueOf } from './valueOf';

/** What a picker shows, as the phone's library names it. Without one it shows photos and videos. */
export const MEDIA_PICKER_TYPE = {
  PHOTO: 'photo',
  VIDEO: 'video',
} as const;
export type MEDIA_PICKER_TYPE = ValueOf<typeof MEDIA_PICKER_TYPE>;

/** How many media a page of an album holds: 36 rows of three. */
export const MEDIA_PAGE = 108;
