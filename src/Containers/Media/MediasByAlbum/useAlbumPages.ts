import { useEffect, useState } from 'react';

import { MEDIA_PAGE } from '@/Config/mediaPicker';
import { IS_ANDROID } from '@/Constants/platform';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePages } from '@/HOOK/usePages';

import type { Props } from '.';
import { useLibraryChanges } from '../useLibraryChanges';

/** Reads the albums, and the one that is shown page by page; both follow the changes of the phone's library. */
export const useAlbumPages = (props: Props) => {
  const { albumId, medias, mediaCount, getAlbums, getMedias } = props;
  const mediaPickerType = props.route.params?.mediaPickerType;
  const [albums, setAlbums] = useState<'reading' | 'read' | 'failed'>('reading');

  const pages = usePages(
    {
      rows: medias,
      hasMore: mediaCount > medias.length,
      isNeeded: !!albumId,
      ask: ({ offset, callback }) => {
        if (!albumId) return;
        // The systems mark the place to go on from in ways of their own.
        const last = IS_ANDROID ? String(offset) : medias.at(-1)?.id;
        getMedias({ mediaPickerType, albumId, lastMediaId: offset > 0 ? last : undefined, callback });
      },
    },
    [albumId],
  );

  const data = useDataToRef({ isLoading: pages.isLoading, albumId, count: medias.length });
  const { readAlbums, refresh } = useHandlers({
    readAlbums() {
      setAlbums('reading');
      getAlbums({ mediaPickerType, callback: (error) => setAlbums(error ? 'failed' : 'read') });
    },
    refresh() {
      const { isLoading, albumId: shown, count } = data.current;
      if (isLoading) {
        refreshSoon();
        return;
      }
      readAlbums();
      // As many as there are: the list must not end above what the user is looking at.
      if (shown) getMedias({ mediaPickerType, albumId: shown, count: Math.max(count, MEDIA_PAGE) });
    },
  });
  const refreshSoon = useLibraryChanges(refresh);
  useEffect(readAlbums, [readAlbums]);

  return { albums, pages, readAlbums, refresh };
};
