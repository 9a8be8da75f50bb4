import { scaleTo } from '@/Themes/scale';

const SIDE = 100;

/** The box into which the sticker or picture of a comment is fitted. Read also where there is no screen yet. */
export const DEFAULT_IMAGE_SIZE = {
  get width() {
    return scaleTo().sizeWidth(SIDE);
  },
  get height() {
    return scaleTo().sizeWidth(SIDE);
  },
};
