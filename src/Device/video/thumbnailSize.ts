/** Longest side of a thumbnail in pixels. */
export const THUMBNAIL_SIDE = 512;
