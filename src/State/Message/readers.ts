import { MESSAGE_PERSIST_KEY } from '@/Config/storageKeys';
import { storage } from '@/Device/storage';
import { jsonParse } from '@/Utils/json';
import { getState } from '@/Utils/storeHandle';

import type { ConversationRecord } from './records';

type Lists = { conversations?: ConversationRecord[]; foundConversations?: ConversationRecord[] };

/** The conversation of this code, when the app holds it. */
export const getConversationInfo = (conversationCode?: string | null): ConversationRecord | undefined => {
  const { conversations = [], foundConversations = [] } =
    (getState() as { message?: Lists } | undefined)?.message ?? {};
  return [...conversations, ...foundConversations].find((one) => one.conversationCode === conversationCode);
};

/** The stored count of unread conversations, for code that runs without the store. */
export const getTotalMessageUnreadFromAsyncStore = async () => {
  try {
    const stored = jsonParse(await storage.getItem(`persist:${MESSAGE_PERSIST_KEY}`));
    return Number(stored?.unreadTotal) || 0;
  } catch {
    return 0;
  }
};
