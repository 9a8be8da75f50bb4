import { RESOURCE_TYPE } from '@/Config/posts';
import { t } from '@/Locales';
import { readRecord } from './json';
import { isPlural } from './textFormat';

/** One picture or video, as pickers, forms and routines hand it around. */
export type MediaItem = {
  /** The id of the asset in the phone's library, or of the record on the server. */
  id?: string | number;
  /** The picture to show; of a video its thumbnail. Without it the item is on the server already. */
  uri?: string | null;
  /** The file to show or to upload. */
  url?: string | null;
  urlBackground?: string | null;
  urlOptimize?: string | null;
  urlBlur?: string | null;
  videoUri?: string;
  filepath?: string;
  /** "IMAGE" or "VIDEO". */
  type?: string | null;
  resourceType?: string | null;
  /** "photo" or "video", as the device's library says it. */
  mediaType?: string;
  width?: number;
  height?: number;
  /** JSON text of the width and height, or the record itself. */
  metadata?: unknown;
  /** In seconds. */
  playableDuration?: number;
  /** The size of a picked video, in megabytes. */
  size?: number;
  filename?: string;
  name?: string;
  mediaQuality?: string;
  index?: number;
  indexAnimation?: number;
  isFromCropImage?: boolean;
};

type MediaCounts = { video: number; image: number; other: number };

export const isVideo = (media?: MediaItem | null) => media?.resourceType === RESOURCE_TYPE.VIDEO;

/** Width by height; 1 when the size is not known. */
export const getImageRatio = (media?: Pick<MediaItem, 'metadata'> | null) => {
  const { width, height } = readRecord<{ width?: unknown; height?: unknown }>(media?.metadata);
  return typeof width === 'number' && typeof height === 'number' && width && height ? width / height : 1;
};

/** Parts what is on the server, and sent by its id, from what is still to be uploaded. */
export const checkNewMedias = <T extends Pick<MediaItem, 'uri'>>(medias: readonly T[] | null = []) => ({
  old: (medias ?? []).filter((media) => !media.uri),
  new: (medias ?? []).filter((media) => media.uri),
});

export const getCountByMediaType = (medias: readonly MediaItem[] | null = []): MediaCounts => {
  const counts = { video: 0, image: 0, other: 0 };
  for (const { type, resourceType, mediaType } of medias ?? []) {
    const kinds = [type, resourceType, mediaType].map((kind) => kind?.toLowerCase());
    if (kinds.includes('video')) counts.video += 1;
    else if (kinds.includes('image') || kinds.includes('photo')) counts.image += 1;
    else counts.other += 1;
  }
  return counts;
};

/** "3 Pictures, 1 Video" */
export const getHeaderCreatePost = ({ image = 0, video = 0 }: Partial<MediaCounts>) =>
  [
    { count: image, unit: t('common.picture') },
    { count: video, unit: t('common.video') },
  ]
    .filter(({ count }) => count > 0)
    .map(({ count, unit }) => isPlural(count, unit))
    .join(', ');
