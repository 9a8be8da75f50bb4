import { files } from '@/Device/files';
import { library } from '@/Device/library';
import { picture } from '@/Device/picture';
import { video } from '@/Device/video';
import type { MediaItem } from './mediaItem';
import { getAssetUriByOS } from './mediaSource';

const LIBRARY_SCHEME = 'ph://';
const LIBRARY_ID_LENGTH = 36;

/** Only iOS gives its items an address in the photo library; all others have a file of their own. */
const getLibraryId = ({ uri }: MediaItem) =>
  uri?.startsWith(LIBRARY_SCHEME)
    ? uri.slice(LIBRARY_SCHEME.length, LIBRARY_SCHEME.length + LIBRARY_ID_LENGTH)
    : undefined;

const getLibraryFile = async (id: string) => getAssetUriByOS(await library.getAsset(id));

/** The file of a picked video: what stands in the photo library is copied to the cache. */
export const getVideoUri = async (media: MediaItem) => {
  const id = getLibraryId(media);
  if (!id) return media.filepath ?? '';
  return files.copy(await getLibraryFile(id), id + getVideoFormat(media.filename));
};

/** As above, as a JPEG in the item's size: the library may hold a format that few can read. */
export const getImageUri = async (media: MediaItem) => {
  const id = getLibraryId(media);
  if (!id) return media.filepath ?? '';
  const resize = { width: media.width, height: media.height };
  const made = await picture.edit(await getLibraryFile(id), [{ resize }], { format: 'jpeg', quality: 1 });
  const copy = await files.copy(made.uri, `${id}.jpeg`);
  await files.remove(made.uri);
  return copy;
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
