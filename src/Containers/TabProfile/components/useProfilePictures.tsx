/*
 * Decides what a press on the avatar or the cover does. The owner gets a sheet of options, and
 * anybody else goes straight to the viewer. One `type` state serves both pictures: a press sets
 * it, and the sheet, the crop ratio and the profile update follow it. The caller has to render
 * `renderPictureOptions()` for the sheet to appear.
 */
import { useState } from 'react';

import { useOpening } from '@/Components/modalKit/useOpening';
import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { AVATAR_RATIO, COVER_RATIO } from '@/Config/mediaRatios';
import { RESOURCE_TYPE } from '@/Config/posts';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { ProfileActions, ProfileSelectors, type StoredMedia } from '@/State/Profile';
import type { MediaItem } from '@/Utils/mediaItem';
import { tellFailure } from '@/Utils/tellFailure';

import { SELECT_MEDIA_TYPE, SelectMediaOptions } from './SelectMediaOptions';

const { AVATAR, COVER } = SELECT_MEDIA_TYPE;

/** Lets the signed-in user look at the pictures of their profile, and others at those of `userId`. */
export const useProfilePictures = (userId: number) => {
  const dispatch = useAppDispatch();
  const user = useAppSelector(ProfileSelectors.selectUserById(userId));
  const isOwner = useAppSelector(ProfileSelectors.selectCurrentUserId) === userId;
  const { open, close, isNeeded, isVisible } = useOpening();
  const [type, setType] = useState<SELECT_MEDIA_TYPE>(AVATAR);

  const getPicture = (of: SELECT_MEDIA_TYPE) => {
    const picture = (of === AVATAR ? user?.avatar : user?.cover) as StoredMedia | '' | null | undefined;
    // An empty string, null, or a record with neither address counts as no picture.
    return picture && (picture.urlOptimize || picture.url) ? picture : undefined;
  };
  const view = (of: SELECT_MEDIA_TYPE) => {
    const picture = getPicture(of);
    const medias = [{ ...picture, resourceType: RESOURCE_TYPE.IMAGE }];
    // Without a picture a press does nothing; the list above is then built but not used.
    if (picture) push(ROUTE_NAME.MEDIA_VIEWER, { medias, initialIndex: 0 });
  };
  // Returns the handler for one picture. `type` is set together with opening, so the sheet comes
  // up for the picture that was pressed.
  const press = (of: SELECT_MEDIA_TYPE) => () => {
    if (!isOwner) return view(of);
    setType(of);
    open();
  };

  // Handed to both the album and the camera screen, so either way the picture gets the same crop
  // and ends in the same update.
  const picking = {
    cropRatio: type === AVATAR ? AVATAR_RATIO : COVER_RATIO,
    // Only the first item counts. With undefined or an empty list `media` is undefined, and no
    // request goes out.
    onSelectedMedias([media]: MediaItem[] = []) {
      const data = type === AVATAR ? { avatar: media } : { cover: media };
      if (media) dispatch(ProfileActions.updateProfileRequest({ data, callback: tellFailure }));
    },
  };
  const renderPictureOptions = () =>
    isNeeded && (
      <SelectMediaOptions
        isVisible={isVisible}
        type={type}
        onCloseModal={close}
        onViewImage={getPicture(type) && (() => view(type))}
        onSelectFromLibrary={() =>
          push(ROUTE_NAME.MEDIAS_BY_ALBUMS, {
            ...picking,
            mediaPickerType: MEDIA_PICKER_TYPE.PHOTO,
            mediaLimit: 1,
          })
        }
        onSelectCaptureImage={() =>
          push(ROUTE_NAME.CAMERA, { ...picking, initCameraType: type === AVATAR ? 'front' : 'back' })
        }
      />
    );
  return {
    onPressAvatar: press(AVATAR),
    onPressBanner: press(COVER),
    // Skips the sheet for the owner as well.
    onViewAvatar: () => view(AVATAR),
    renderPictureOptions,
  };
};
