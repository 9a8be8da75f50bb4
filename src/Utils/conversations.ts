import { CONVERSATION_TYPE, MESSAGE_STATUS } from '@/Config/messages';

type Conversation = {
  conversationCode: string;
  conversationType?: string | null;
  updatedAt?: string | number | null;
};

const getTime = ({ updatedAt }: Conversation) => new Date(updatedAt ?? 0).getTime() || 0;

/**
 * The order of the conversation list: the system's conversation first, then the newest. Of two copies of a
 * conversation the newer stays, since the older has an old last message and unread mark.
 */
export const sortConversationByTypeAndUpdateAt = <T extends Conversation>(conversations: T[]): T[] => {
  if (!Array.isArray(conversations)) return conversations;
  const isSystem = (conversation: T) => conversation.conversationType === CONVERSATION_TYPE.SYSTEM;
  const system = conversations.find(isSystem);
  const others = conversations.filter((one) => !isSystem(one)).sort((a, b) => getTime(b) - getTime(a));

  const byCode = new Map<string, T>();
  for (const conversation of system ? [system, ...others] : others) {
    const kept = byCode.get(conversation.conversationCode);
    // Of copies that are equally old the last one holds the latest changes.
    if (!kept || getTime(conversation) >= getTime(kept)) {
      byCode.set(conversation.conversationCode, conversation);
    }
  }
  return [...byCode.values()];
};

const STATUS_ICONS = new Map<string, string>([
  [MESSAGE_STATUS.IN_QUEUE, 'sending'],
  [MESSAGE_STATUS.UPLOADING_MEDIA, 'sending'],
  [MESSAGE_STATUS.SENDING, 'sending'],
  [MESSAGE_STATUS.UPLOAD_MEDIA_FAILURE, 'info'],
  [MESSAGE_STATUS.FAILURE, 'info'],
]);

/** The glyph that tells how far a sent message has come. */
export const getMessageStatusIcon = (status?: string | null) => STATUS_ICONS.get(status ?? '') ?? 'seen';

/** 4 is the server's mark for a chat that takes no messages. */
export const checkChatAvailable = (value: unknown) => String(value) !== '4';

/** Finds the entry that holds a text and has its translation; `keys` names the two fields. */
export const checkExistsTranslation = <T extends object>(
  list: readonly T[] | null | undefined,
  keys: { main: string; trans: string },
  value: string,
) => {
  const index = (list ?? []).findIndex((entry) => {
    const main = (entry as Record<string, string | unknown[] | null | undefined>)[keys.main] ?? '';
    return main.includes(value) && Object.hasOwn(entry, keys.trans);
  });
  return { index, exists: index > -1, translation: list?.[index] };
};
