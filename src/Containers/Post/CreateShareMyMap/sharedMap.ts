import { RATIO_CROP_MAP } from '@/Config/postLimits';
import { RESOURCE_TYPE } from '@/Config/posts';
import type { MapCamera } from '@/Device/map/types';
import type { ShareMyMap } from '@/State/Post';
import type { PostDraft } from '@/State/PostDraft';
import { Metrics } from '@/Themes';

/** As the map stands on the screen. */
export const PICTURE_SIZE = {
  width: Metrics.screenWidth,
  height: Metrics.screenWidth / RATIO_CROP_MAP,
};

/** `uri` is the picture of the map, `camera` where it was looking. */
export const getSharedMap = (draft: PostDraft, uri: string, camera: MapCamera): ShareMyMap => {
  const filename = uri.slice(uri.lastIndexOf('/') + 1);
  const { center, heading, pitch, zoom } = camera;
  return {
    accessType: draft.accessType,
    content: draft.content,
    medias: [
      {
        uri,
        id: filename,
        filename,
        type: 'image/jpeg',
        resourceType: RESOURCE_TYPE.IMAGE,
        mediaType: 'photo',
        ...PICTURE_SIZE,
      },
    ],
    mapZoom: { latitude: center.latitude, longitude: center.longitude, heading, pitch, zoom },
    tagPostRequest: { userIds: draft.tagUser.map(({ id }) => id) },
  };
};
