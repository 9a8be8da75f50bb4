import type { ValueOf } from './valueOf';

/** Kinds of chat message. From `RENAME` on they are notices about what somebody did. */
export const MESSAGE_TYPE = {
  MEDIA: 'ATTACH_FILE_MESSAGE',
  /** A single picture as attachment. */
  STICKER: 'STICKER_MESSAGE',
  /** Text, perhaps with mention markup. */
  SIMPLE: 'SIMPLE_MESSAGES',
  LINK: 'LINK_MESSAGE',
  SHARE_POST: 'SHARE_POST_MESSAGE',
  /** Taken back by its sender. */
  DELETED: 'DELETED_MESSAGE',
  /** Its text is a JSON record of texts by language. */
  SYSTEM: 'SYSTEM_MESSAGE',
  TESTING: 'TESTING_MESSAGE',
  RENAME: 'NOTIFICATION_MESSAGES_RENAME_CONVERSATION',
  CHANGE_AVATAR: 'NOTIFICATION_MESSAGES_CHANGE_CONVERSATION_AVATAR',
  ADD_USER: 'NOTIFICATION_MESSAGES_ADD_USER_TO_COVERSATION',
  SCREENSHOT: 'NOTIFICATION_MESSAGE_SCREENSHOT',
  REMOVE_USER: 'NOTIFICATION_MESSAGES_REMOVE_USER_FROM_COVERSATION',
  LEAVE_GROUP: 'NOTIFICATION_MESSAGES_LEAVE_COVERSATION',
  ASSIGN_ADMIN: 'NOTIFICATION_MESSAGES_ASSIGN_ADMIN',
  REACTION: 'NOTIFICATION_REACTION_MESSAGE',
  MENTION: 'NOTIFICATION_MENTION_MESSAGE',
} as const;
export type MESSAGE_TYPE = ValueOf<typeof MESSAGE_TYPE>;

/** Kinds that hold this are drawn as a centred line; `REACTION` and `MENTION` are not drawn at all. */
export const PRE_NOTIFICATION_MESSAGE = 'NOTIFICATION_MESSAGE';

export const MESSAGE_STATUS = {
  /** Made on this device: it waits for its turn, or its media are being uploaded. */
  IN_QUEUE: 'IN_QUEUE',
  /** Handed to the server, whose copy is still missing. */
  SENDING: 'SENDING',
  SENT: 'SENT',
  /** On the other side's device. */
  RECEIVED: 'RECEIVED',
  SEEN: 'SEEN',
  FAILURE: 'FAILURE',
  UPLOADING_MEDIA: 'UPLOADING_MEDIA',
  UPLOAD_MEDIA_FAILURE: 'UPLOAD_MEDIA_FAILURE',
} as const;
export type MESSAGE_STATUS = ValueOf<typeof MESSAGE_STATUS>;

/** Whether the two users of a pair can write to each other. */
export const BLOCK_MESSAGE_STATUS = {
  NONE: 0,
  IS_NOT_AVAILABLE: 'IS_NOT_AVAILABLE',
  /** The other user has blocked the signed-in one. */
  IS_BLOCKED: 'IS_BLOCKED',
  /** The signed-in user has blocked the other. */
  TO_BLOCK: 'TO_BLOCK',
} as const;
export type BLOCK_MESSAGE_STATUS = ValueOf<typeof BLOCK_MESSAGE_STATUS>;

export const CONVERSATION_TYPE = {
  GROUP: 'GROUP',
  PAIR: 'PAIR',
  /** In which the service writes to the user. */
  SYSTEM: 'SYSTEM',
  TESTING: 'TESTING',
} as const;
export type CONVERSATION_TYPE = ValueOf<typeof CONVERSATION_TYPE>;

/** The lists of a conversation's media. */
export const MEDIA_STORE_TYPE = {
  IMAGE: 'IMAGE',
  VIDEO: 'VIDEO',
  LINK: 'LINK',
} as const;
export type MEDIA_STORE_TYPE = ValueOf<typeof MEDIA_STORE_TYPE>;
