import { MEDIA_PICKER_TYPE } from '@/Config/mediaPicker';
import { RESOURCE_TYPE } from '@/Config/posts';

/** A photo that was just taken, in the form of one of the phone's library. */
export const toMediaItem = ({ uri, width, height }: { uri: string; width: number; height: number }) => {
  const filename = uri.slice(uri.lastIndexOf('/') + 1);
  const now = Date.now();
  return {
    id: filename.split('.')[0],
    filename,
    uri,
    mediaType: MEDIA_PICKER_TYPE.PHOTO,
    resourceType: RESOURCE_TYPE.IMAGE,
    metadata: JSON.stringify({ width, height }),
    width,
    height,
    creationTime: now,
    modificationTime: now,
    duration: 0,
  };
};
