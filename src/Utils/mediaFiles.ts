import { library } from '@/Device/library';
import { picture } from '@/Device/picture';
import { video } from '@/Device/video';
import type { MediaItem } from './mediaItem';
import { getAssetUriByOS } from './mediaSource';

const LIBRARY_SCHEME = 'ph://';
const LIBRARY_ID_LENGTH = 36;

/** The readable file of a picked item: on iOS the one behind its address in the photo library. */
const getFilePath = async ({ uri, filepath = '' }: MediaItem) => {
  if (!uri?.startsWith(LIBRARY_SCHEME)) return filepath;
  const id = uri.slice(LIBRARY_SCHEME.length, LIBRARY_SCHEME.length + LIBRARY_ID_LENGTH);
  return getAssetUriByOS(await library.getAsset(id));
};

export const getVideoUri = getFilePath;

/** On iOS a JPEG copy in the item's size, since the library may hold a format that few can read. */
export const getImageUri = async (media: MediaItem) => {
  const path = await getFilePath(media);
  if (!media.uri?.startsWith(LIBRARY_SCHEME)) return path;
  const { width, height } = media;
  return (await picture.edit(path, [{ resize: { width, height } }], { format: 'jpeg', quality: 1 })).uri;
};

export const getVideoFormat = (filename?: string | null) =>
  typeof filename === 'string' ? `.${filename.slice(filename.lastIndexOf('.') + 1)}` : '.mp4';

/** Copies a picture as it is, through the picture editor. */
export const convertPhAsset = async ({ filepath = '', width = 0, height = 0 }: MediaItem) =>
  picture.edit(filepath, [{ crop: { originX: 0, originY: 0, width, height } }]);

export const isPickingFromCropImagePicker = (medias?: readonly MediaItem[] | null) =>
  medias?.some((media) => media.isFromCropImage);

type Film = Pick<MediaItem, 'videoUri' | 'playableDuration'> & {
  transformData?: { infoEdit?: { startTime?: number } };
};

/**
 * The thumbnails that fill a strip under a video. `duration` (in seconds) is that of a cut, which begins at
 * the item's start time.
 */
export const getVideoThumbnails = async (
  { videoUri = '', playableDuration = 0, transformData }: Film,
  stripWidth: number,
  frameWidth: number,
  duration?: number,
) => {
  const count = Math.ceil(stripWidth / frameWidth);
  const start = duration ? (transformData?.infoEdit?.startTime ?? 0) : 0;
  const timeOf = (frame: number) => Math.floor((frame * (duration || playableDuration)) / count) + start;
  try {
    const frames = Array.from({ length: count }, (_, frame) =>
      video.thumbnail(videoUri, timeOf(frame) * 1000),
    );
    return (await Promise.all(frames)).map(({ uri }) => uri);
  } catch {
    return [];
  }
};
