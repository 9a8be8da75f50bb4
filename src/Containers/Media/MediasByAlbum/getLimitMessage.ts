/*
 * Checks a would-be selection against the limits of the picker and returns the text for the first
 * one exceeded. `useSelection` calls it with the new item already included, before anything is
 * stored.
 */
import { t } from '@/Locales';
import { getCountByMediaType, type MediaItem } from '@/Utils/mediaItem';

import type { MediaPickerParams } from '.';

/** What to tell somebody who would choose that many; nothing while there is room. */
export const getLimitMessage = (medias: MediaItem[], params: MediaPickerParams) => {
  // A limit left out becomes `Infinity`, which no count exceeds.
  const { imageLimit = Infinity, videoLimit = Infinity, mediaLimit = Infinity, messageLimit } = params;
  const { image, video } = getCountByMediaType(medias);
  // Reaching a limit is fine, passing it is not: with `videoLimit` 1, one video gives no message
  // and two do. The kinds are checked before the total, so the more specific text wins.
  if (video > videoLimit)
    return (
      messageLimit ||
      (videoLimit === 1 ? t('post.create.video.limit.one') : t('errors.limit.video.count', { videoLimit }))
    );
  if (image > imageLimit) return messageLimit || t('errors.limit.image.count', { imageLimit });
  if (image + video > mediaLimit) return messageLimit || t('errors.limit.media.count', { mediaLimit });
  return undefined;
};
