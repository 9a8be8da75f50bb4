import { RESOURCE_TYPE } from '@/Config/posts';
import type { ItemOf, ServerPost } from '@/Services/documents';
import { readRecord } from '@/Utils/json';
import { mapV2 } from '@/Utils/lists';
import { checkNewMedias, type MediaItem } from '@/Utils/mediaItem';

type ServerMedia = Partial<ItemOf<ServerPost['mediaContents']>>;
type Metadata = { width?: number; height?: number; color?: string };

/** Media of the server in the form of picked ones, so that the composer can hold both in one list. */
export const formatMedia = (medias?: ServerMedia[] | null) =>
  mapV2(medias, ({ id, resourceType, url, urlTiny, urlBlur, urlBackground, urlOptimize, metadata }) => {
    const data = readRecord<Metadata>(metadata);
    return {
      id: id === undefined || id === null ? undefined : String(id),
      resourceType,
      url,
      urlTiny,
      urlBlur,
      urlBackground,
      urlOptimize,
      metadata,
      data,
      filename: '',
      /** Empty: it is on the server already. */
      uri: '',
      mediaType: resourceType === RESOURCE_TYPE.IMAGE ? 'photo' : 'video',
      width: data.width || 0,
      height: data.height || 0,
      color: data.color,
      creationTime: 0,
      modificationTime: 0,
      duration: 0,
    };
  });
export type MediaRecord = ReturnType<typeof formatMedia>[number];

/** Parts an edited post's media into what must be uploaded and the ids of what the server has. */
export const formatMediaUpload = (medias?: readonly MediaItem[] | null) => {
  const { old, new: mediasUpload } = checkNewMedias(medias);
  return { mediasUpload, mediaIds: old.map(({ id }) => Number(id)) };
};
