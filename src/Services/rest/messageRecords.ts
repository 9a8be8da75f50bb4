import type { FOLLOW_STATUS } from '@/Config/follow';

import type { ServerMedia } from '../documents';

/** Records of the message service, as it sends them. Labels are JSON texts. */

type Picture = { urlBlur?: string | null; urlTiny?: string | null };

export type ServerAttachment = Partial<ServerMedia> &
  Picture & { urlBackground?: string | null; createdAt?: string };

type QuotedMessage = {
  id: string;
  conversationCode: string;
  message?: string;
  messageType: string;
  attachments?: ServerAttachment[];
  postId?: number | null;
  userId: number;
  userName?: string;
};

export type ServerMessageReaction = {
  emoticonId: string;
  userId: number;
  name?: string | null;
  avatar?: string | null;
  createdAt: string;
};

export type ServerMessage = {
  _id: string;
  conversationCode: string;
  messageType: string;
  createdAt: string;
  updatedAt?: string;
  userId: number;
  user?: { name?: string | null; avatar?: string | null; label?: string | null }[];
  userName?: string;
  status?: string;
  message?: string | null;
  /** The text with mention markup. */
  rawMessage?: string | null;
  /** The name that the sending device gave the message. */
  hash?: string;
  locale?: string;
  postId?: number | null;
  attachments?: ServerAttachment[];
  readUserIds?: number[];
  data?: {
    newConversationName?: string;
    users?: { id: number; name: string }[];
    replyingMessage?: QuotedMessage;
    replyingMessageId?: string;
    isForward?: boolean;
  };
  /** The newest ones. */
  emoticons?: ServerMessageReaction[];
  emoticonStatistics?: { emoticonId: string; count: number }[];
  /** The receiver's own reaction, as a list. */
  emoticonReacted?: { emoticonId: string }[];
};

export type ServerParticipant = {
  userId: number;
  name?: string | null;
  avatar?: string | null;
  avatarBlur?: string | null;
  label?: string | null;
  isAdmin?: boolean;
  isOnline?: boolean;
};

export type ServerConversation = {
  conversationCode: string;
  conversationType: string;
  userId: number;
  participants: ServerParticipant[];
  receiveNotification?: boolean;
  unreadMessage?: number;
  /** The message, or its JSON text. */
  lastMessageObj?: ServerMessage | string | null;
  updatedAt: string;
  createdAt: string;
  conversationName?: string | null;
  conversationAvatar?: Picture | null;
  isOnline?: boolean;
  isAdmin?: boolean;
};

export type ServerMessageReader = {
  id: number;
  name?: string | null;
  followStatus?: FOLLOW_STATUS;
  avatar?: string | null;
  avatarBlur?: string | null;
  label?: string | null;
  isAvailable?: boolean;
};

export type ServerRelatedUser = {
  id: number;
  name?: string | null;
  avatar?: string | null;
  avatarBlur?: string | null;
};
