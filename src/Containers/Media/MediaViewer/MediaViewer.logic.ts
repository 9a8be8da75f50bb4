/*
 * Runs the full-screen viewer: which medium is shown, whether the bar is visible, the download and
 * the way out. Handlers read the newest state through a ref, since a download or a gesture can
 * outlast the render it began in. The ways to close meet in `flight.close()`; the screen itself is
 * left only when the flight reports that it has closed.
 */
import { useEffect, useRef, useState } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';

import { useFlight, type GalleryRef } from '@/Components/Gallery';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { t } from '@/Locales';
import { noteScreen, type ScreenOf } from '@/Navigation/service';
import { clamp } from '@/Utils/clamp';
import { showSuccessMessage } from '@/Utils/flashMessage';
import { readRecord } from '@/Utils/json';
import { downloadMedia } from '@/Utils/mediaDownload';
import { tellNotSaved } from '@/Utils/permissions';
import { isVideo, type MediaItem } from '@/Utils/mediaItem';

export type MediaViewerProps = {
  navigation: { isFocused: () => boolean; goBack: () => void };
} & ScreenOf<'MEDIA_VIEWER'>;

/**
 * One shared empty list, so that a viewer without media does not get a new array at each render.
 */
const none: readonly MediaItem[] = [];

/**
 * Only picks the wording after a download. A `resourceType` of 'video' in any case counts; a
 * missing one becomes 'UNDEFINED' and leaves the choice to `isVideo`.
 */
const isFilm = (media: MediaItem) => {
  const { resourceType } = readRecord<{ resourceType?: unknown }>(media.metadata);
  return String(resourceType).toUpperCase() === 'VIDEO' || isVideo(media);
};

export const useMediaViewerLogic = ({ navigation, route }: MediaViewerProps) => {
  const [params] = useState(route.params ?? {});
  const { medias = none } = params;
  // A start index of 7 among 3 media becomes 2; an empty list gives 0, not -1.
  const [state, setState] = useMergingState({
    index: clamp(params.initialIndex || 0, 0, Math.max(0, medias.length - 1)),
    isBarShown: true,
    downloading: false,
  });
  const data = useDataToRef(state);
  const galleryRef = useRef<GalleryRef>(null);
  const headerOpacity = useSharedValue(1);
  const flight = useFlight({
    animationSpec: params.animationSpec,
    onClosed: () => navigation.isFocused() && navigation.goBack(),
  });

  const showBar = (isBarShown: boolean) => {
    // The shared value fades the bar, while the state decides whether it takes touches and is
    // hidden from screen readers. Both have to change together.
    headerOpacity.set(withTiming(isBarShown ? 1 : 0, { duration: 200 }));
    setState({ isBarShown });
  };

  const handlers = useHandlers({
    ON_GO_BACK: () => flight.close(),
    ON_TAP_GALLERY: () => showBar(!data.current.isBarShown),
    ON_INDEX_CHANGE(index: number) {
      setState({ index });
      params.onChangeIndex?.(index);
      // A tap on a video may be for its own buttons alone.
      if (isVideo(medias[index])) showBar(true);
    },
    ON_STEP(step: number) {
      // There is no wrapping round: a step before the first or past the last medium finds nothing
      // and is dropped.
      const index = data.current.index + step;
      if (medias[index]) galleryRef.current?.setIndex(index);
    },
    async ON_DOWNLOAD() {
      // The medium is held from before the wait, so the message fits what was saved even if the
      // user has paged on.
      const media = medias[data.current.index];
      if (!media || data.current.downloading) return;
      // Has to be taken before the wait, as it is asked afterwards whether the user is still on
      // the screen where the download began.
      const isStillHere = noteScreen();
      setState({ downloading: true });
      const isSaved = await downloadMedia(media);
      setState({ downloading: false });
      if (!isSaved) return tellNotSaved();
      const text = isFilm(media) ? 'common.video.download.success' : 'common.image.download.success';
      showSuccessMessage({ message: t(text) });
      if (params.shouldGoBackAfterSaved && isStillHere()) flight.close();
    },
  });

  useEffect(
    () =>
      lifecycle.onBack(() => {
        flight.close();
        return true;
      }),
    [flight],
  );

  return { state, medias, galleryRef, flight, headerOpacity, handlers };
};
