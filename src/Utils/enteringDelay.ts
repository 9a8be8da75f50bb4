const STEP = 100;
const ROWS = 4;

/**
 * Milliseconds before a row of a list appears: one after the other. Those further down, which are drawn while the
 * user scrolls, don't take longer for that.
 */
export const getEnteringDelay = (indexAnimation = 0) => Math.min(indexAnimation, ROWS) * STEP;
