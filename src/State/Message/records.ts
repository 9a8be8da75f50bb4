import type { FOLLOW_STATUS } from '@/Config/follow';
import type { CONVERSATION_TYPE, MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import type { ServerAttachment, ServerMessage, ServerMessageReaction } from '@/Services/rest';
import type { MediaItem } from '@/Utils/mediaItem';

/** The badge of a user, as profiles carry it. */
type UserLabel = Record<string, unknown>;

type MessageData = NonNullable<ServerMessage['data']>;

/** In a message that is still to be sent these are the picked media, which have a local `uri`. */
export type MessageAttachment = MediaItem & Pick<ServerAttachment, 'urlTiny' | 'createdAt'>;

export type MessageRecord = {
  /** For a message made on this device it is the `hash`, until the server's copy takes its place. */
  id: string;
  conversationCode: string;
  messageType?: MESSAGE_TYPE;
  /** ISO texts, here and below. */
  createdAt?: string;
  /** The sender. */
  userId?: number;
  userName?: string;
  ownerMessage?: { urlBackground?: string | null; name: string; label: UserLabel };
  status: MESSAGE_STATUS;
  /** With mention markup. */
  message?: string;
  updatedAt?: string;
  /** The name that the sending device gave the message. */
  hash?: string;
  /** The language of the sender. */
  locale?: string;
  postId?: number;
  attachments?: MessageAttachment[];
  readUserIds?: number[];
  data?: MessageData;
  /** From 0 to 1. */
  uploadMediaProgress?: number;
  /** It came by itself: those right before it may be missing. */
  isFromPush?: boolean;
  /** The most frequent first. */
  emoticonStatistics: { emoticonId: string; count: number }[];
  reacted: boolean;
  /** The signed-in user's own reaction. */
  emoticonReacted?: { emoticonId: string };
  emoticons: ServerMessageReaction[];
};

/** A picture or video of a conversation. The same one may have been sent several times: `id` is this time's own. */
export type StoredMedia = Omit<ServerAttachment, 'id'> & { id: string };

export type MemberRecord = {
  userId?: number;
  id?: number;
  name?: string;
  avatar: { urlBlur?: string | null; urlTiny?: string | null };
  label: UserLabel;
  isAdmin?: true;
  isOnline?: true;
};

export type ConversationRecord = {
  conversationType: CONVERSATION_TYPE;
  conversationCode: string;
  userId: number;
  /** Only in a conversation of two: the other user. */
  targetUserId?: number;
  receiveNotification: boolean;
  totalUnread: number;
  lastMessage: MessageRecord;
  updatedAt: string;
  createdAt: string;
  conversationName?: string;
  isOnline?: boolean;
  conversationAvatarBlur?: string;
  conversationAvatarTiny?: string;
  members?: MemberRecord[];
  /** The badge of the other user; groups have none. */
  label?: UserLabel;
  /** The signed-in user leads the group. */
  isAdmin?: boolean;
  /** False while the list of conversations does not show it yet. */
  isAvailable: boolean;
  /** False when the other user has gone. */
  targetIsReady: boolean;
  haveConversationName: boolean;
};

export type MessageReaderRecord = {
  id: number;
  userId: number;
  name?: string | null;
  avatar?: string | null;
  avatarBlur?: string | null;
  followStatus: FOLLOW_STATUS;
  label: UserLabel;
  isAvailable: boolean;
};
