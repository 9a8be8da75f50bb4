import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { MAX_MEDIA, MAX_VIDEO, VIDEO_MAX_TIME } from '@/Config/postLimits';
import { orElse } from '@/Device/crashReporting/orElse';
import { keyboard } from '@/Device/keyboard';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { checkNewMedias, getCountByMediaType, type MediaItem } from '@/Utils/mediaItem';
import { getProcessedMedias } from '@/Utils/mediaSource';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

type Options = {
  /** The media of the form: those on the server, and those that were picked before. */
  medias?: readonly MediaItem[] | null;
  /** Gets all media of the form, those on the server first. */
  onChange: (medias: MediaItem[]) => void;
  /** Makes the form take photos only, and this many at most. */
  photoLimit?: number;
  /** For forms that take fewer photos and videos than a post. */
  mediaLimit?: number;
};

/** Lets a form add photos and videos from the device. The picker shows those picked before as chosen. */
export const usePickMedias = (options: Options) => {
  const data = useDataToRef(options);
  const { pickMedias, take } = useHandlers({
    async take(picked: MediaItem[]) {
      const playable = await getProcessedMedias(picked).catch(orElse(picked));
      data.current.onChange([...checkNewMedias(data.current.medias).old, ...playable]);
    },
    pickMedias() {
      const { medias, photoLimit, mediaLimit = MAX_MEDIA } = data.current;
      const { old, new: initializeMediaSelected } = checkNewMedias(medias);
      const { image, video } = getCountByMediaType(old);
      const shared = { initializeMediaSelected, onSelectedMedias: take };
      keyboard.dismiss();
      if (photoLimit !== undefined)
        return push(ROUTE_NAME.MEDIAS_BY_ALBUMS, {
          ...shared,
          mediaPickerType: MEDIA_PICKER_TYPE.PHOTO,
          mediaLimit: photoLimit - image,
          messageLimit: t('errors.limit.image.count', { imageLimit: photoLimit }),
        });
      return push(ROUTE_NAME.MEDIAS_BY_ALBUMS, {
        ...shared,
        mediaLimit: mediaLimit - image - video,
        videoLimit: MAX_VIDEO - video,
        videoMaxTime: VIDEO_MAX_TIME,
        messageLimit: t('errors.limit.media.createPost', { imageLimit: mediaLimit, videoLimit: MAX_VIDEO }),
      });
    },
  });
  return pickMedias;
};
