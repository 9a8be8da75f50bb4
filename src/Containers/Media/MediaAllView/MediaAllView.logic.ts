/*
 * Keeps the list of media that are left on the screen and passes each removal on to whoever opened
 * it. The list lives twice: as state for drawing, and in a ref that is already right before the
 * next draw.
 */
import { useRef, useState } from 'react';

import { useHandlers } from '@/HOOK/useHandlers';
import { useMediaColumn } from '@/HOOK/useMediaColumn';
import type { ScreenOf } from '@/Navigation/service';
import type { MediaItem } from '@/Utils/mediaItem';

export type MediaAllViewProps = {
  navigation: { isFocused: () => boolean; goBack: () => void };
} & ScreenOf<'MEDIA_VIEW_ALL'>;

export const useMediaAllViewLogic = ({ navigation, route: { params } }: MediaAllViewProps) => {
  const [medias, setMedias] = useState(params.medias);
  /** Two may go before the list is drawn again. */
  const newest = useRef(params.medias);
  const { listProps, columnHandlers } = useMediaColumn(medias, params.initializeIndexImage);

  const handlers = useHandlers({
    ON_CLOSE: () => navigation.isFocused() && navigation.goBack(),
    ON_DELETE(media: MediaItem) {
      // The place is looked up in the ref: taking a and then b out of [a, b, c] before a redraw
      // reports 0 both times, as b has moved up. A second tap on the same item finds -1 and does
      // nothing.
      const index = newest.current.indexOf(media);
      if (index < 0) return;
      const rest = newest.current.filter((other) => other !== media);
      columnHandlers.ON_SETTLED();
      newest.current = rest;
      setMedias(rest);
      params.onDelete(index);
      if (rest.length === 0) handlers.ON_CLOSE();
    },
  });
  return { listProps, handlers };
};
