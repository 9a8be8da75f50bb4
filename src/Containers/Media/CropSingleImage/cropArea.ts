import type { PictureChange } from '@/Device/picture/types';
import { clamp } from '@/Utils/clamp';
import { getSizeImageAfterResize, type Size } from '@/Utils/mediaSizes';

/** How a photo lies behind the frame: its centre's way from the frame's centre, in points, and its zoom. */
export type Placement = { x: number; y: number; scale: number };

/** The part of a photo that shows in the frame, in whole pixels of the photo. */
type TransformData = { offset: { x: number; y: number }; size: Size };

export const MAX_SCALE = 3;
export const CENTERED: Placement = { x: 0, y: 0, scale: 1 };

/** The size at which a picture just covers the frame. */
export const getImageSizeToShow = (frame: Size, ratio: number): Size => {
  const height = frame.width / ratio;
  return height < frame.height
    ? { width: frame.height * ratio, height: frame.height }
    : { width: frame.width, height };
};

/** The nearest place at which a photo of this size fills the whole frame. */
export const fillFrame = ({ x, y, scale }: Placement, frame: Size, shown: Size): Placement => {
  'worklet';
  if (scale < 1) return { x: 0, y: 0, scale: 1 };
  const maxX = (shown.width * scale - frame.width) / 2;
  const maxY = (shown.height * scale - frame.height) / 2;
  return { x: clamp(x, -maxX, maxX), y: clamp(y, -maxY, maxY), scale };
};

/** Zooms so that the point of the photo that lies at `focus`, seen from the frame's centre, stays there. */
export const zoomAt = ({ x, y, scale }: Placement, newScale: number, focus: { x: number; y: number }) => {
  'worklet';
  const factor = newScale / scale;
  return {
    x: focus.x - (focus.x - x) * factor,
    y: focus.y - (focus.y - y) * factor,
    scale: newScale,
  };
};

export const getTransformData = (image: Size, frame: Size, { x, y, scale }: Placement): TransformData => {
  const shown = getImageSizeToShow(frame, image.width / image.height);
  const read = (side: 'width' | 'height', shift: number) => {
    const zoomed = shown[side] * scale;
    const start = Math.floor((image[side] / zoomed) * ((zoomed - frame[side]) / 2 - shift));
    const offset = Math.max(0, start);
    // One pixel less than would fit, as the edges are rounded.
    const length = Math.floor((image[side] * frame[side]) / zoomed) - 1;
    return { offset, length: Math.max(1, Math.min(image[side] - offset, length)) };
  };
  const [across, down] = [read('width', x), read('height', y)];
  return {
    offset: { x: across.offset, y: down.offset },
    size: { width: across.length, height: down.length },
  };
};

/** The least width of a cut picture, in pixels, at which it still looks sharp. */
const SHARP_WIDTH = 800;

/**
 * Makes the photo as small as uploads want it, then cuts out what the frame shows. Where that would be a blurred
 * remainder, the photo stays larger.
 */
export const getCropChanges = (image: Size, frame: Size, placement: Placement): PictureChange[] => {
  const { offset, size } = getTransformData(image, frame, placement);
  const { width: usual = image.width } = getSizeImageAfterResize(image);
  const sharp = Math.min(image.width, Math.ceil((SHARP_WIDTH * image.width) / size.width));
  const width = Math.max(usual, sharp);
  const height = Math.max(1, Math.floor((image.height * width) / image.width));
  const crop = {
    originX: Math.floor((offset.x * width) / image.width),
    originY: Math.floor((offset.y * height) / image.height),
    width: Math.max(1, Math.floor((size.width * width) / image.width)),
    height: Math.max(1, Math.floor((size.height * height) / image.height)),
  };
  return [{ resize: { width, height } }, { crop }];
};
