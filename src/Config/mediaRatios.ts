// Width by height.
export const AVATAR_RATIO = 1;
export const COVER_RATIO = 16 / 9;

/** The narrowest first picture of a shared post. */
export const MAX_PORTRAIT_RATIO_SHOW = 2 / 3;
