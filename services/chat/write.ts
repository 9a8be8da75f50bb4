/*
 * Changes the stored messages of a conversation and announces what changed. The functions mostly
 * follow one path: a need function fetches the row and checks the user, the row or the unread
 * numbers are changed in place, and an event goes to the conversation's room. New messages,
 * deletions and reactions go to the push functions as well. The change has to come before the
 * event, since the events show the row as it stands when they are built.
 */
import { randomUUID } from 'node:crypto';
import { REACTION_KINDS } from '../posts/data.ts';
import { Refusal } from '../refusal.ts';
import type { World } from '../world.ts';
import { messagesFor, needConversation, needMessage, type ConversationRow, type MessageRow } from './data.ts';
import { blockStatusOf, emitInRoom, isInRoom } from './live.ts';
import { pushDeletion, pushMessage, pushReaction } from './push.ts';
import { showMessage } from './show.ts';

type Draft = Pick<MessageRow, 'userId' | 'messageType'> & Partial<MessageRow>;

/**
 * Takes a function of the id instead of a finished message, so that the view can be built for the
 * one who gets it.
 */
const emitMessage = (world: World, row: MessageRow, name: string, by: number) =>
  emitInRoom(world, row.conversationCode, { name, by, show: (id) => showMessage(world, row, id) });

/** Stores a message and brings it to everybody, by socket or push. */
export function saveMessage(
  world: World,
  conversation: ConversationRow,
  draft: Draft,
  event = 'messageSaved',
) {
  const { code, memberIds, unread } = conversation;
  // The writer is left out here, so their own unread number does not rise and their own presence
  // in the room does not count as receipt.
  const others = memberIds.filter((id) => id !== draft.userId);
  const last = [...world.messages.values()].findLast(({ conversationCode }) => conversationCode === code);
  // Keeps createdAt strictly rising within a conversation, which readUpTo relies on: if the last
  // message has the same millisecond as the clock, the new one gets one millisecond more. In an
  // empty conversation the 1970 fallback loses to the clock.
  const time = Math.max(Date.now(), Date.parse(last?.createdAt ?? '1970') + 1);
  // The draft is spread last and wins over these defaults. One other member in the room is enough
  // for RECEIVED, even when further members are away.
  const row: MessageRow = {
    _id: randomUUID(),
    conversationCode: code,
    message: '',
    createdAt: new Date(time).toISOString(),
    status: others.some((id) => isInRoom(world, code, id)) ? 'RECEIVED' : 'SENT',
    mediaIds: [],
    readerIds: [],
    reactions: new Map(),
    ...draft,
  };
  // Stored and counted before it is announced, so that whatever the event or the push looks up is
  // already there.
  world.messages.set(row._id, row);
  for (const id of others) unread[id] = (unread[id] ?? 0) + 1;
  emitMessage(world, row, event, row.userId);
  pushMessage(world, conversation, row);
  return row;
}

/** Confirms a message once more. */
export const resendMessage = (world: World, row: MessageRow) =>
  emitMessage(world, row, 'messageSaved', row.userId);

/** A conversation that the user may write to. */
export function needOpenConversation(world: World, code: string, userId: number) {
  const conversation = needConversation(world, code, userId);
  if (blockStatusOf(world, conversation, userId)) throw new Refusal('PERMISSION_DENIED', { status: 403 });
  return conversation;
}

/** Writes a text as one of the members. */
export function sendMessage(
  world: World,
  { conversationCode, userId, message }: Pick<MessageRow, 'conversationCode' | 'userId' | 'message'>,
) {
  const conversation = needOpenConversation(world, conversationCode, userId);
  // The type follows from the conversation, not from who writes in it.
  const messageType = conversation.type === 'SYSTEM' ? 'SYSTEM_MESSAGE' : 'SIMPLE_MESSAGES';
  return saveMessage(world, conversation, { userId, messageType, message });
}

/** Leaves an empty message in its place. */
export function deleteMessage(world: World, id: string, userId: number) {
  const { message, conversation } = needMessage(world, id, userId);
  if (message.userId !== userId) throw new Refusal('PERMISSION_DENIED', { status: 403 });
  // The row keeps its _id, createdAt and readerIds, so the order of messages and the read marks
  // still hold. The new type also makes react refuse the message from now on.
  Object.assign(message, {
    messageType: 'DELETED_MESSAGE',
    message: '',
    mediaIds: [],
    postId: undefined,
    replyingMessageId: undefined,
    reactions: new Map(),
  });
  emitMessage(world, message, 'messageDeleted', userId);
  pushDeletion(world, conversation, message);
}

/** An empty kind takes the reaction back. */
export function react(world: World, id: string, userId: number, emoticonId: string) {
  const { message } = needMessage(world, id, userId);
  const conversation = needOpenConversation(world, message.conversationCode, userId);
  // An unknown kind and an empty one both find nothing; the check below refuses the unknown one
  // and lets the empty one through as a withdrawal.
  const kind = REACTION_KINDS.find((each) => each === emoticonId);
  if ((emoticonId && !kind) || message.messageType === 'DELETED_MESSAGE') throw new Refusal('BAD_REQUEST');
  // Leaves one reaction for each user. Deleting first also moves a changed reaction to the end of
  // the Map, where set alone would keep its old place.
  message.reactions.delete(userId);
  if (kind) message.reactions.set(userId, { emoticonId: kind, createdAt: new Date().toISOString() });
  emitMessage(world, message, 'messageUpdated', userId);
  pushReaction(world, conversation, message, userId);
  return message;
}

/** Whoever has read a message has also read those before it. */
export function readUpTo(world: World, id: string, userId: number) {
  const { message, conversation } = needMessage(world, id, userId);
  const fromOthers = messagesFor(world, conversation, userId).filter((row) => row.userId !== userId);
  // ISO times in UTC with the same number of digits sort as text in the order of time. The message
  // itself is included.
  const isRead = ({ createdAt }: MessageRow) => createdAt <= message.createdAt;
  for (const { readerIds } of fromOthers.filter(isRead))
    if (!readerIds.includes(userId)) readerIds.push(userId);
  // Counted anew instead of set to zero: with five unread messages, reading up to the third leaves
  // 2. Reading an older message again changes nothing.
  conversation.unread[userId] = fromOthers.filter((row) => !row.readerIds.includes(userId)).length;
  const show = () => ({ conversationCode: conversation.code, userId, messageId: id });
  emitInRoom(world, conversation.code, { name: 'readMessage', by: userId, show });
}

/** The message is on a device of another member. */
export function markReceived(world: World, id: string, userId: number) {
  const { message } = needMessage(world, id, userId);
  // The writer's own device says nothing about delivery to others.
  if (message.userId === userId) return;
  message.status = 'RECEIVED';
  const { conversationCode, status } = message;
  const show = () => ({ conversationCode, messageId: id, status });
  // Here by names the writer of the message, not the user who received it; in the other events it
  // is the one who acted.
  emitInRoom(world, conversationCode, { name: 'messageStatusUpdated', by: message.userId, show });
}
