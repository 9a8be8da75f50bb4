/** Milliseconds of the animated splash screen until it has once been shown to its end. */
export const PLASH_SCREEN_TIME = 5000;

export const PLASH_SCREEN_TIME_AFTER_FIRST_TIME = 2700;

export const PLAYS_IN_SILENT_MODE_IOS = true;

/** Where the device keeps the version of the stored state. */
export const REDUCER_VERSION_KEY = 'reducerVersion';
