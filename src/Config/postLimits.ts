/** Images and videos of one post together. */
export const MAX_MEDIA = 40;

/** Images and videos of a review, which is written beside the place it is about. */
export const MAX_REVIEW_MEDIA = 9;

export const MAX_VIDEO = 1;

/** Seconds. */
export const VIDEO_MAX_TIME = 600;

export const MAX_LENGTH_POST = 16384;

/** A shorter post text is never folded. */
export const MAX_LENGTH_SHOW_PRE_TEXT = 210;

/** Lines of a folded post text. */
export const MAX_LINES_TEXT = 6;

/** Width by height of the picture of a shared map. */
export const RATIO_CROP_MAP = 0.8;

/** Where a text is cut when a shortened form of it is shown. */
export const MAX_LENGTH_TEXT = 90;

export const MAX_TAGGED_USERS = 200;
