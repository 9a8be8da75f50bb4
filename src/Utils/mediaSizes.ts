import { getFrame } from '@/Themes/frame';
import { clamp } from './clamp';
import { readRecord } from './json';

export type Size = { width: number; height: number };

const MIN_UPLOAD_WIDTH = 320;
const MAX_UPLOAD_WIDTH = 1080;

/** The size in which a picture is uploaded. Without a height the picture keeps its own ratio. */
export const getSizeImageAfterResize = ({ width, height }: Partial<Size>): Partial<Size> => {
  const newWidth = clamp(width || MAX_UPLOAD_WIDTH, MIN_UPLOAD_WIDTH, MAX_UPLOAD_WIDTH);
  if (!width || !height) return { width: newWidth };
  if (newWidth === width) return { width, height };
  return { width: newWidth, height: Math.max(1, Math.floor((newWidth * height) / width)) };
};

/** The size of a picture in a frame of the default size's width. */
export const getImgSize = (
  metadata: unknown,
  defaultSize: Size,
  isHeightFree = false,
  maxHeight = getFrame().height,
): Size => {
  const { width, height } = readRecord<Partial<Size>>(metadata);
  if (!width || !height) return defaultSize;
  const ratio = width / height;
  const ownHeight = defaultSize.width / ratio;
  const shownHeight = isHeightFree ? ownHeight : Math.min(ownHeight, getFrame().height);
  if (shownHeight >= maxHeight) return { height: maxHeight, width: maxHeight * ratio };
  return { width: defaultSize.width, height: shownHeight };
};
