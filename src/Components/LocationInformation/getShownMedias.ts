import type { LayoutMedia } from '@/Components/MediaLayout';
import { RESOURCE_TYPE } from '@/Config/posts';
import type { LocationRecord } from '@/State/Location';

const none: readonly LayoutMedia[] = [];

/** Until all is known of a place, the picture that its card has shown stands for the others. */
export const getShownMedias = (place: LocationRecord): readonly LayoutMedia[] => {
  const { mediaContents, picture, pictureBlur, aspectRatio = 1 } = place;
  if (mediaContents) return mediaContents;
  if (typeof picture !== 'string') return none;
  const shape = { width: aspectRatio, height: 1 };
  return [
    {
      url: picture,
      urlBackground: picture,
      urlBlur: typeof pictureBlur === 'string' ? pictureBlur : undefined,
      resourceType: RESOURCE_TYPE.IMAGE,
      ...shape,
    },
  ];
};
