/*
 * Stores a plain text message from a member, raises the unread counts of the others and emits one
 * push event for all who want it. The membership check comes first, so a refused message leaves
 * nothing behind.
 */
import { randomUUID } from 'node:crypto';
import { isWanted } from '../notifications/index.ts';
import { Refusal } from '../refusal.ts';
import type { World } from '../world.ts';
import { findConversation, type MessageRow } from './data.ts';

/** A message as the app gets it. */
const showMessage = (world: World, row: MessageRow) => ({
  ...row,
  messageType: 'SIMPLE_MESSAGES',
  updatedAt: row.createdAt,
  user: [{ name: world.accounts.get(row.userId)?.name }],
});

/** Stores a message and pushes it to the other members. */
export function sendMessage(
  world: World,
  { conversationCode, userId, message }: Pick<MessageRow, 'conversationCode' | 'userId' | 'message'>,
) {
  const conversation = findConversation(world, conversationCode);
  // An unknown conversation and one the user is not in are refused alike, so the answer does not
  // tell which it was.
  if (!conversation?.memberIds.includes(userId)) throw new Refusal('OBJECT_NOT_FOUND');
  const row: MessageRow = {
    _id: randomUUID(),
    conversationCode,
    userId,
    message,
    createdAt: new Date().toISOString(),
    status: 'SENT',
  };
  world.messages.set(row._id, row);
  const others = conversation.memberIds.filter((id) => id !== userId);
  // A member without a count yet starts from 0; the sender's own count stays as it is.
  for (const id of others) conversation.unread[id] = (conversation.unread[id] ?? 0) + 1;
  world.events.emit('push', {
    to: others.filter((id) => isWanted(world, id, 'MESSAGE')),
    notification: { title: world.accounts.get(userId)?.name ?? 'Tavuro', body: message },
    data: { notificationType: 'MESSAGE', message: JSON.stringify(showMessage(world, row)) },
  });
  return row;
}
