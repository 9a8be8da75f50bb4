import type { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { MediaPickerActions, MediaPickerSelectors } from '@/State/MediaPicker';
import type { RootState } from '@/State/reducers';
import { connectV2, type BoundProps } from '@/Utils/connect';
import type { MediaItem } from '@/Utils/mediaItem';

import type { PickingScreen } from '../finishPicking';
import { MediasByAlbum } from './MediasByAlbum';

export type MediaPickerParams = {
  /** Without it photos and videos. */
  mediaPickerType?: MEDIA_PICKER_TYPE;
  /** How many may be chosen, those of `initializeMediaSelected` included. With a `mediaLimit` of 1 a tap is enough. */
  imageLimit?: number;
  videoLimit?: number;
  mediaLimit?: number;
  /** In place of the usual texts about the limits. */
  messageLimit?: string;
  /** Width by height: the photo that is tapped is cut to it and handed over alone. */
  cropRatio?: number;
  /** Lets the user choose between HD and the original; the result says it in `mediaQuality`. */
  showQualityOption?: boolean;
  initializeMediaSelected?: MediaItem[];
  /** In place of "Done". */
  submitTitle?: string;
  onSelectedMedias?: (medias: MediaItem[]) => void;
  /** Otherwise the first album. */
  albumId?: string;
};

type ScreenProps = Omit<PickingScreen, 'route'> & { route: { key: string; params?: MediaPickerParams } };

const noMedias: never[] = [];

const mapStateToProps = (store: RootState, { route: { params } }: ScreenProps) => {
  const { albumId, mediaPickerType } = params ?? {};
  // The chosen one may have been deleted meanwhile.
  const album =
    MediaPickerSelectors.selectAlbum(albumId, mediaPickerType)(store) ??
    MediaPickerSelectors.selectFirstAlbumByType(mediaPickerType)(store);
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
