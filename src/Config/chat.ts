/** Milliseconds after which a typing indicator ends without a new start. */
export const EVENT_TYPING_TIMEOUT = 6000;

/** Images that one pick for a chat message may hold. */
export const MAX_IMAGE_TO_SEND = 50;

/** Videos that one pick for a chat message may hold. */
export const MAX_VIDEO_TO_SEND = 9;

/** Media of both kinds that one pick for a chat message may hold. */
export const MAX_FILE_TO_SEND = 50;

/** Characters of a group conversation's name. */
export const MAX_CONVERSATION_NAME_LENGTH = 120;

/** Characters of a chat message. */
export const MAX_LENGTH_MESSAGE = 5000;
