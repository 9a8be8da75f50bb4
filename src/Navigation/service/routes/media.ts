import type { SharedValue } from 'react-native-reanimated';

import type { SuggestionParams } from '@/Components/KivInput';
import type { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import type { AnimationSpec } from '@/HOOK/useShareMediaLayout';
import type { MediaItem } from '@/Utils/mediaItem';

import { task } from './kinds';

type OnPicked = (medias: MediaItem[]) => void;

type MediaPickerParams = {
  /** When it is missing, photos and videos are offered. */
  mediaPickerType?: MEDIA_PICKER_TYPE;
  /** How many may be chosen, those of `initializeMediaSelected` included. With a `mediaLimit` of 1 a tap is enough. */
  imageLimit?: number;
  videoLimit?: number;
  mediaLimit?: number;
  /** How long a video may be, in seconds. */
  videoMaxTime?: number;
  /** In place of the usual texts about the limits. */
  messageLimit?: string;
  /** Width by height: the photo that is tapped is cut to it and handed over alone. */
  cropRatio?: number;
  /** Lets the user choose between HD and the original; the result says it in `mediaQuality`. */
  showQualityOption?: boolean;
  initializeMediaSelected?: MediaItem[];
  /** In place of "Done". */
  submitTitle?: string;
  onSelectedMedias?: OnPicked;
  /** Otherwise the first album. */
  albumId?: string;
};

type MediaViewerParams = {
  medias?: readonly MediaItem[];
  initialIndex?: number;
  /** Where the tile lies that opened the viewer. */
  animationSpec?: SharedValue<AnimationSpec | null>;
  /** Hears which medium is shown, and keeps `animationSpec` at its tile. */
  onChangeIndex?: (index: number) => void;
  shouldGoBackAfterSaved?: boolean;
};

/** What lies over the tabs. */
export const mediaRoutes = {
  MEDIA_VIEWER: task<MediaViewerParams>(),
  MEDIA_VIEWER_WITHIN_ANIMATION_SPEC: task<MediaViewerParams>(),
  MEDIA_VIEW_ALL: task<{
    medias: readonly MediaItem[];
    initializeIndexImage?: number;
    /** Gets the place that the deleted one had just before. */
    onDelete: (index: number) => void;
  }>(),

  MEDIAS_BY_ALBUMS: task<MediaPickerParams>(),
  ALBUMS: task<{
    mediaPickerType?: MEDIA_PICKER_TYPE;
    selectedAlbumId?: string;
    onChangeAlbum: (id: string) => void;
  }>(),
  CAMERA: task<{
    onSelectedMedias: OnPicked;
    /** Width by height. With it the picture is cut before it is handed over, otherwise this screen stays open. */
    cropRatio?: number;
    initCameraType?: 'back' | 'front';
    initFlashMode?: 'on' | 'off';
  }>(),
  CROP_SINGLE_IMAGE: task<{
    image: MediaItem & { width: number; height: number };
    /** Width by height. */
    cropRatio: number;
    onSelectedMedias?: OnPicked;
  }>(),
  SUGGESTION_KIV_INPUT: task<SuggestionParams>(),
};
