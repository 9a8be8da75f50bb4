import { PEOPLE } from '../accounts/samples.ts';
import { Table } from '../table.ts';
import type { World } from '../world.ts';

export type ConversationRow = {
  id: number;
  code: string;
  memberIds: number[];
  /** How many messages each member has not read, by member id. */
  unread: Record<number, number>;
};

export type MessageRow = {
  _id: string;
  conversationCode: string;
  userId: number;
  message: string;
  createdAt: string;
  status: 'SENT' | 'RECEIVED';
};

export const chatTables = () => ({
  conversations: new Table<ConversationRow>(),
  /** By their ids. */
  messages: new Map<string, MessageRow>(),
});

export const findConversation = (world: World, code: string) =>
  world.conversations.find((conversation) => conversation.code === code);

const UNREAD_COUNT = 5;

/** The main user has a conversation with the partner, and unread ones with some friends. */
export function seedChat(world: World) {
  const friends = Array.from({ length: UNREAD_COUNT }, (_, index) => 4 + index);
  for (const id of [PEOPLE.partner, ...friends])
    world.conversations.add({
      code: `pair-${PEOPLE.main}-${id}`,
      memberIds: [PEOPLE.main, id],
      unread: { [PEOPLE.main]: id === PEOPLE.partner ? 0 : 1 },
    });
}
