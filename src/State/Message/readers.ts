import { MESSAGE_TYPE } from '@/Config/messages';
import { MESSAGE_PERSIST_KEY } from '@/Config/storageKeys';
import { storage } from '@/Device/storage';
import { jsonParse } from '@/Utils/json';
import { getCurrentUserId } from '@/Utils/currentUser';
import { getState } from '@/Utils/storeHandle';

import type { ConversationRecord, MessageRecord } from './records';

type Lists = { conversations?: ConversationRecord[]; foundConversations?: ConversationRecord[] };

/** The conversation of this code, when the app holds it. */
export const getConversationInfo = (conversationCode?: string | null): ConversationRecord | undefined => {
  const { conversations = [], foundConversations = [] } =
    (getState() as { message?: Lists } | undefined)?.message ?? {};
  return [...conversations, ...foundConversations].find((one) => one.conversationCode === conversationCode);
};

/**
 * Whether a message tells of something that only the list of conversations shows: a new one, a group's new picture,
 * the pictures of new members, or that the user is out of the group.
 */
export const isNewsOfList = ({ conversationCode, messageType, data }: MessageRecord) =>
  !getConversationInfo(conversationCode) ||
  messageType === MESSAGE_TYPE.CHANGE_AVATAR ||
  messageType === MESSAGE_TYPE.ADD_USER ||
  (messageType === MESSAGE_TYPE.REMOVE_USER && data?.users?.[0]?.id === getCurrentUserId());

/** The stored count of unread conversations, for code that runs without the store. */
export const getTotalMessageUnreadFromAsyncStore = async () => {
  try {
    const stored = jsonParse(await storage.getItem(`persist:${MESSAGE_PERSIST_KEY}`));
    return Number(stored?.unreadTotal) || 0;
  } catch {
    return 0;
  }
};
