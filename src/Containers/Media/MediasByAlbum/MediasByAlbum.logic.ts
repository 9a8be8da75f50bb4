/*
 * Joins the album's pages, the selection and the chosen quality into what the picker screen needs.
 * A tap leads one of three ways: to the crop screen, straight to the end when one medium is
 * enough, or into a selection that is confirmed in the header. Both the single pick and the
 * confirmed one leave through `finish`.
 */
import { useState } from 'react';

import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { MEDIA_QUALITY } from '@/Config/mediaQuality';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { LibraryMedia } from '@/State/MediaPicker';
import type { MediaItem } from '@/Utils/mediaItem';

import type { MediaPickerParams, Props } from '.';
import { finishPicking } from '../finishPicking';
import { useSettings } from '../useSettings';
import { useAlbumPages } from './useAlbumPages';
import { useSelection } from './useSelection';

/**
 * A constant, so that a screen opened without params sees the same object at each render.
 */
const noParams: MediaPickerParams = {};

export const useMediasByAlbumLogic = (props: Props) => {
  const params = props.route.params ?? noParams;
  const { albums, pages, readAlbums, refresh } = useAlbumPages(props);
  const openSettings = useSettings(readAlbums);
  const [quality, setQuality] = useState<MEDIA_QUALITY>(MEDIA_QUALITY.HD);
  const data = useDataToRef({ ...props, params, quality });

  const { finish } = useHandlers({
    finish(medias: MediaItem[]) {
      const { params: given, quality: mediaQuality } = data.current;
      // The quality is added to copies, and only if the user was offered the choice; otherwise the
      // media go on as they are.
      finishPicking(
        data.current,
        given.showQualityOption ? medias.map((media) => ({ ...media, mediaQuality })) : medias,
      );
    },
  });
  const { selected, isReady, toggle } = useSelection(params, (medias) => {
    // With a limit of 1 there is no button to confirm with, so the picking ends here.
    if (params.mediaLimit === 1) finish(medias);
  });

  const handlers = useHandlers({
    ON_TOGGLE_SELECT_MEDIA(media: LibraryMedia) {
      const { cropRatio, onSelectedMedias } = data.current.params;
      // Only photos can be cropped; a video goes to the selection even when a ratio is given. The
      // crop screen receives the caller's callback and the selection here stays untouched.
      if (typeof cropRatio === 'number' && media.mediaType === MEDIA_PICKER_TYPE.PHOTO)
        push(ROUTE_NAME.CROP_SINGLE_IMAGE, { cropRatio, onSelectedMedias, image: media });
      else toggle(media);
    },
    ON_PRESS_TITLE() {
      const {
        navigation,
        albumId,
        params: { mediaPickerType },
      } = data.current;
      push(ROUTE_NAME.ALBUMS, {
        mediaPickerType,
        selectedAlbumId: albumId,
        // Changes the param of this picker, not of the album screen that calls it.
        onChangeAlbum: (id: string) => navigation.setParams({ albumId: id }),
      });
    },
    ON_REFRESH_ALBUM: readAlbums,
    ON_SELECT_QUALITY: setQuality,
    ON_OPEN_SETTINGS: openSettings,
    ON_REFRESH: refresh,
  });

  return {
    albums,
    pages,
    selected,
    quality,
    /** Where a tap is enough there is nothing to confirm. */
    canConfirm: params.mediaLimit !== 1 && typeof params.cropRatio !== 'number' && selected.length > 0,
    isReady,
    // `canConfirm` decides whether the button is there, `isReady` whether it acts. The check here
    // holds even if a press gets past the disabled button.
    ON_DONE: () => isReady && finish(selected),
    handlers,
  };
};
