import type { ServerSticker, ServerStickerType } from '@/Services/documents';
import { mapV2 } from '@/Utils/lists';

export type StickerTypeRecord = {
  id: number;
  name?: string | null;
  picture?: string | null;
  pictureBlur?: string | null;
};

export type StickerRecord = {
  id: number;
  picture?: string | null;
  pictureBlur?: string | null;
  /** JSON text of the picture's `width` and `height`. */
  metadata?: string | null;
};

export const formatStickerType = (list?: ServerStickerType[] | null): StickerTypeRecord[] =>
  mapV2(list, ({ id, name, cover }) => ({
    id,
    name,
    picture: cover?.url,
    pictureBlur: cover?.urlBlur,
  }));

export const formatSticker = (list?: ServerSticker[] | null): StickerRecord[] =>
  mapV2(list, ({ id, url, urlBlur, metadata }) => ({ id, picture: url, pictureBlur: urlBlur, metadata }));

const MAX_RECENT = 80;

/** The sticker just used comes first, without its earlier place in the list. */
export const getNewStickerRecentList = (
  oldList: StickerRecord[] | null | undefined,
  sticker: StickerRecord,
): StickerRecord[] =>
  [sticker, ...(oldList ?? []).filter(({ id }) => id !== sticker.id)].slice(0, MAX_RECENT);
