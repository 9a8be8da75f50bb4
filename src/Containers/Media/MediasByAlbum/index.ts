/*
 * Connects the album screen to the store. The route's params name the album and the kind of media
 * wanted; the state mapping turns them into the album's fields, and the two actions let the screen
 * ask for albums and pages.
 */
import type { ParamsOf } from '@/Navigation/service';
import { MediaPickerActions, MediaPickerSelectors } from '@/State/MediaPicker';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';

import type { PickingScreen } from '../finishPicking';
import { MediasByAlbum } from './MediasByAlbum';

export type MediaPickerParams = ParamsOf<'MEDIAS_BY_ALBUMS'>;

/**
 * The params are optional here, which is why the mapping below falls back to an empty object.
 */
type ScreenProps = Omit<PickingScreen, 'route'> & { route: { key: string; params?: MediaPickerParams } };

/**
 * One shared array, so that `medias` stays the same reference while there is no album; a new `[]`
 * at each run would look like a change.
 */
const noMedias: never[] = [];

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  const { albumId, mediaPickerType } = params ?? {};
  // The chosen one may have been deleted meanwhile.
  const album =
    MediaPickerSelectors.selectAlbum(albumId, mediaPickerType)(store) ??
    MediaPickerSelectors.selectFirstAlbumByType(mediaPickerType)(store);
  // `mediaCount` is the size of the whole album, `medias` what has been read of it. With 200
  // against 60, `useAlbumPages` knows that there is more to ask for. Without an album `albumId` is
  // undefined, and no page is asked for.
  return {
    albumId: album?.id,
    albumName: album?.title ?? '',
    mediaCount: album?.assetCount ?? 0,
    medias: album?.medias ?? noMedias,
    haveReadPhotoPermission: MediaPickerSelectors.selectHaveReadPhotoPermission(store),
  };
};
const mapDispatchToProps = {
  getAlbums: MediaPickerActions.getAlbumsRequest,
  getMedias: MediaPickerActions.getMediasRequest,
};

export type Props = ScreenProps & BoundProps<typeof mapStateToProps, typeof mapDispatchToProps>;
export default connectV2(mapStateToProps, mapDispatchToProps)(MediasByAlbum);
