// Milliseconds that a flash message stays.
export const AUTO_HIDE_PLASH_MESSAGE_TIME = 2000;
export const AUTO_HIDE_CREATE_POST_FAILED_TIME = 20000;
