/* In milliseconds. */

export const RECONNECT_AFTER = 3000;
/** Until a room is joined once more: a service that is not listening yet never hears of it. */
export const REJOIN_AFTER = 2000;
/** Until messages that have not arrived are sent again: several causes make one attempt, and most have arrived. */
export const RESEND_AFTER = 10_000;
/** Until messages without an answer are looked through, and an open conversation that may lack some. */
export const CHECK_AFTER = 10_000;
