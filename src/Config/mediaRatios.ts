// Width by height.
export const AVATAR_RATIO = 1;
export const COVER_RATIO = 16 / 9;

/** Crop frame of an image that is higher than wide. */
export const PORTRAIT_RATIO = 0.8;

/** Bounds of the crop frame of any other image. */
export const MIN_LANDSCAPE_RATIO = 16 / 9;

export const MAX_LANDSCAPE_RATIO = 1.91;

/** The narrowest first picture of a shared post. */
export const MAX_PORTRAIT_RATIO_SHOW = 2 / 3;
