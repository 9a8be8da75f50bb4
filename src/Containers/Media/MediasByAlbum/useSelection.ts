import { useRef, useState } from 'react';

import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { VIDEO_LIMIT_SIZE } from '@/Config/mediaQuality';
import { useHandlers } from '@/HOOK/useHandlers';
import { t } from '@/Locales';
import type { LibraryMedia } from '@/State/MediaPicker';
import { showErrorMessage } from '@/Utils/flashMessage';
import type { MediaItem } from '@/Utils/mediaItem';

import type { MediaPickerParams } from '.';
import { getFileSizeBy } from './getFileSizeBy';
import { getLimitMessage } from './getLimitMessage';

type Chosen = MediaItem & {
  /** The size of a video, without which it cannot be handed over, is still being read. */
  isMeasuring?: boolean;
};

export const isTooLarge = ({ size = 0 }: MediaItem) => size > VIDEO_LIMIT_SIZE;
const isReady = (media: Chosen) => !media.isMeasuring && !isTooLarge(media);

const tellTooLarge = () => {
  const sizeLimit = Math.round((VIDEO_LIMIT_SIZE * 100) / 1024) / 100;
  showErrorMessage({ message: t('errors.limit.media.size', { sizeLimit }) });
};

/**
 * What the user has chosen, in that order. `onChosen` hears of what a tap has added, once it can be handed over.
 */
export const useSelection = (params: MediaPickerParams, onChosen: (medias: MediaItem[]) => void) => {
  const [selected, setSelected] = useState<Chosen[]>(params.initializeMediaSelected ?? []);
  // Quick taps come before the screen is drawn again.
  const newest = useRef(selected);

  const handlers = useHandlers({
    select(medias: Chosen[]) {
      newest.current = medias;
      setSelected(medias);
    },
    async measure(video: LibraryMedia) {
      const size = await getFileSizeBy(video.id);
      // The user may have changed their mind.
      if (!newest.current.some(({ id }) => id === video.id)) return;
      if (!size) {
        handlers.select(newest.current.filter(({ id }) => id !== video.id));
        showErrorMessage({ message: t('errors.video.unreadable') });
        return;
      }
      handlers.select(newest.current.map((media) => (media.id === video.id ? { ...video, size } : media)));
      if (isTooLarge({ size })) tellTooLarge();
      else onChosen(newest.current);
    },
    toggle(media: LibraryMedia) {
      const others = newest.current.filter(({ id }) => id !== media.id);
      if (others.length < newest.current.length) {
        handlers.select(others);
        return;
      }
      const { videoMaxTime = Infinity } = params;
      if (Math.floor(media.duration) > videoMaxTime) {
        showErrorMessage({ message: t('post.create.video.limit') });
        return;
      }
      // Where one is all that can be had, the next takes its place.
      const kept = params.mediaLimit === 1 ? [] : others;
      const message = getLimitMessage([...kept, media], params);
      if (message) {
        showErrorMessage({ message });
        return;
      }
      const isVideo = media.mediaType === MEDIA_PICKER_TYPE.VIDEO;
      handlers.select([...kept, isVideo ? { ...media, isMeasuring: true } : media]);
      if (isVideo) void handlers.measure(media);
      else onChosen(newest.current);
    },
  });
  return { selected, isReady: selected.every(isReady), toggle: handlers.toggle };
};
