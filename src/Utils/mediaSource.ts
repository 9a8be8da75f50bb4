import { Config } from '@/Config';
import { library } from '@/Device/library';
import { dayjs } from './dayjs';
import { isNil } from './isNilOrEmpty';
import { isVideo, type MediaItem } from './mediaItem';

type AssetInfo = { uri: string; localUri?: string };

/** The readable file of a library's asset. iOS puts notes of its own behind a "#", which no reader knows. */
export const getAssetUriByOS = ({ uri, localUri }: AssetInfo) => (localUri ?? uri).replace(/#.*/, '');

/** The address of an item's file; on iOS the library is asked for the file behind its own addresses. */
export const getAssetUri = async ({ id, uri }: MediaItem) => {
  const address = uri?.match(/[^?]+/)?.[0] ?? '';
  const isLibraryAddress = address.includes('ph://') && typeof id === 'string';
  return isLibraryAddress ? getAssetUriByOS(await library.getAsset(id)) : address;
};

/** Gives each picked video the address of a file that can be played. */
export const getProcessedMedias = <T extends MediaItem | null | undefined>(medias: readonly T[]) =>
  Promise.all(
    medias.map(async (media, indexAnimation) =>
      media?.uri && isVideo(media) ? { ...media, url: await getAssetUri(media), indexAnimation } : media,
    ),
  );

type PictureSource = number | { uri?: string; [member: string]: unknown };

// In a browser the pictures packed with the app lie in "/assets/" of its own site.
const SHOWN_ADDRESS = /(https?|file|ph):\/\/|^(blob:|data:|\/assets\/)/;

/** Native picture views stop at members without a value. */
const withoutNil = (record: object): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record).map(([name, value]: [string, unknown]) => {
      if (isNil(value)) return [name, ''];
      if (Array.isArray(value))
        return [name, value.map((item) => withoutNil(Object(item) === item ? item : {}))];
      return [name, typeof value === 'object' ? withoutNil(value as object) : value];
    }),
  );

/** What a picture view can take; an empty record when there is nothing to show. */
export const getFinalSource = (source?: number | string | { uri?: string | null } | null): PictureSource => {
  if (typeof source === 'number') return source;
  const uri = typeof source === 'string' ? source : source?.uri;
  if (typeof uri !== 'string' || !SHOWN_ADDRESS.test(uri)) return {};
  return { ...(typeof source === 'object' && source ? withoutNil(source) : undefined), uri };
};

/** The address changes with every hour, so that a new avatar gets through the picture caches. */
export const getThumbnailAvatarURL = (userId: number | string) =>
  `${Config.AWS_S3_MEDIA_URL}/avatar/tiny/${userId}.jpeg?${dayjs().format('YYYY-MM-DD-HH')}`;
