import type { ImageSourcePropType } from 'react-native';
import { RESOURCE_TYPE } from '@/Config/posts';
import { Images } from '@/Themes/images';
import { clamp } from './clamp';
import { readRecord } from './json';

type MediaContent = {
  url?: string | null;
  urlBlur?: string | null;
  urlTiny?: string | null;
  urlBackground?: string | null;
  urlOptimize?: string | null;
  metadata?: unknown;
  resourceType?: string | null;
};

/** The addresses of an uploaded picture in its sizes, with a picture of the app for each that is missing. */
export const getImageFromMediaContent = <Fallback = number>(
  media?: MediaContent | null,
  fallback: Fallback = Images.task_image_default as Fallback,
) => ({
  url: media?.url || fallback,
  urlBlur: media?.urlBlur || fallback,
  urlTiny: media?.urlTiny || fallback,
  urlBackground: media?.urlBackground || fallback,
  urlOptimize: media?.urlOptimize || fallback,
  metadata: readRecord<{ width?: number; height?: number }>(media?.metadata),
  resourceType: media?.resourceType || RESOURCE_TYPE.IMAGE,
});

export type ImageContent = ReturnType<typeof getImageFromMediaContent>;

export const getSourceAvatar = <Source extends ImageSourcePropType | string>(source?: Source | null) =>
  source || Images.avatarDefault;

/** Width by height, kept within what a list can show well. */
export const verifyAspectRatio = (ratio?: number | null) => (ratio ? clamp(ratio, 3 / 7, 7 / 3) : 1);
