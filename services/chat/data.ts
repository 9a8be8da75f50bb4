import type { DefaultEventsMap as Events, Socket } from 'socket.io';
import type { EmoticonType } from '../generated.ts';
import { Refusal } from '../refusal.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

export type ConversationRow = {
  id: number;
  code: string;
  type: 'PAIR' | 'GROUP' | 'SYSTEM';
  createdAt: string;
  memberIds: number[];
  /** The user who leads the group; a pair has none. */
  adminId?: number;
  name?: string;
  avatarId?: number;
  /** How many messages each member has not read, by member id. */
  unread: Record<number, number>;
  /** Members who want no push messages. */
  mutedIds: number[];
  /** The time of the last message that each member has deleted, by member id. */
  clearedAt: Record<number, string>;
};

export type MessageRow = {
  _id: string;
  conversationCode: string;
  messageType: string;
  userId: number;
  /** With mention markup. An address that begins with "/" is one of the services' own pages. */
  message: string;
  /** No two messages of a conversation have the same. */
  createdAt: string;
  /** RECEIVED: it has reached the device of another member. */
  status: 'SENT' | 'RECEIVED';
  /** The name that the sending device gave it. */
  hash?: string;
  locale?: string;
  postId?: number;
  mediaIds: number[];
  replyingMessageId?: string;
  isForward?: boolean;
  /** What a notice about a group tells of. */
  notice?: { newConversationName?: string; userIds?: number[] };
  /** All who have read it, but for its sender. */
  readerIds: number[];
  /** By user id, the newest last. */
  reactions: Map<number, { emoticonId: EmoticonType; createdAt: string }>;
};

/** The token is the one that it was opened with. */
export type ChatSocket = Socket<Events, Events, Events, { userId: number; token: string }>;

export const chatTables = () => ({
  conversations: new Table<ConversationRow>(),
  /** By their ids; within a conversation the oldest first. */
  messages: new Map<string, MessageRow>(),
  sockets: new Set<ChatSocket>(),
  /** Who has the app open. */
  online: new Set<number>(),
});

/** A conversation that the user belongs to; to others it does not exist. */
export function needConversation(world: World, code: string, userId: number) {
  const conversation = world.conversations.find((row) => row.code === code);
  if (!conversation?.memberIds.includes(userId)) throw new Refusal('OBJECT_NOT_FOUND');
  return conversation;
}

/** What the user can read of a conversation, the newest first. */
export function messagesFor(world: World, { code, clearedAt }: ConversationRow, userId: number) {
  const from = clearedAt[userId] ?? '';
  return [...world.messages.values()]
    .filter(({ conversationCode, createdAt }) => conversationCode === code && createdAt > from)
    .toReversed();
}

/** A message that the user can read, with its conversation. */
export function needMessage(world: World, id: string, userId: number) {
  const message = world.messages.get(id);
  const conversation = needConversation(world, message?.conversationCode ?? '', userId);
  if (!message || message.createdAt <= (conversation.clearedAt[userId] ?? ''))
    throw new Refusal('OBJECT_NOT_FOUND');
  return { message, conversation };
}

export const findPair = (world: World, one: number, other: number) =>
  world.conversations.find(
    ({ type, memberIds }) => type === 'PAIR' && memberIds.includes(one) && memberIds.includes(other),
  );
