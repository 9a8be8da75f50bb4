import type { ConversationRecord } from '@/State/Message';

/**
 * The rows of the list, or with `found` those of a search. What was found goes on living: messages that have come
 * since show there too.
 */
export const getConversationsToShow = (
  conversations: readonly ConversationRecord[],
  found?: readonly ConversationRecord[],
) => {
  if (!found) return conversations.filter(({ isAvailable }) => isAvailable);
  const held = new Map(conversations.map((one) => [one.conversationCode, one]));
  return found.map((one) => {
    const known = held.get(one.conversationCode);
    return known && known.updatedAt >= one.updatedAt ? known : one;
  });
};
