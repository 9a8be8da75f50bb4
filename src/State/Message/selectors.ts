import { BLOCK_MESSAGE_STATUS } from '@/Config/messages';

import type { InputBackup } from './actions';
import type { ConversationRecord, MessageRecord } from './records';
import { findEnd, isUnsent } from './messageList';
import { findRecords, type MessageState } from './state';
import { getConversationName, getLastMessageConversation } from './titles';

type Store = { message: MessageState };
type WithUser = Store & { profile: { currentUserId: number | null } };

const nothing: readonly never[] = [];
const noInput: InputBackup = {};

type NameOf<Value> = {
  [Name in keyof MessageState]: MessageState[Name] extends Record<string, Value> ? Name : never;
}[keyof MessageState];

const list =
  <Name extends NameOf<unknown[]>>(name: Name) =>
  (key?: string) =>
  ({ message }: Store) =>
    (message[name][key ?? ''] ?? nothing) as MessageState[Name][string];
const flag =
  (name: NameOf<boolean>) =>
  (key?: string) =>
  ({ message }: Store) =>
    message[name][key ?? ''] ?? false;

const find = ({ message }: Store, code?: string): ConversationRecord | undefined =>
  findRecords(message, code ?? '')[0];

const named = new WeakMap<ConversationRecord, ConversationRecord>();
/** The same record for the same conversation, or its screen would be drawn at every change of the store. */
const withName = (conversation: ConversationRecord) => {
  const conversationName = getConversationName(conversation);
  const known = named.get(conversation);
  if (known?.conversationName === conversationName) return known;
  const record = { ...conversation, conversationName };
  named.set(conversation, record);
  return record;
};

/** The last message of a conversation. The list may know of a newer one than the conversation itself. */
const findLast = (store: Store, code = '') => {
  const last = find(store, code)?.lastMessage;
  const newest = store.message.jsonMessages[code]?.[0];
  const isNewer = !!newest?.createdAt && !(last?.createdAt && last.createdAt >= newest.createdAt);
  return isNewer ? newest : last;
};

/* Lists and their flags are those of a conversation, readers those of a message. */
export const MessageSelectors = {
  selectConversations: ({ message }: Store) => message.conversations,
  selectLoadingConversations: ({ message }: Store) => message.loadingConversations,
  selectFoundConversations: ({ message }: Store) => message.foundConversations,
  selectUnreadTotal: ({ message }: Store) => message.unreadTotal,

  selectConversation: (code?: string) => (store: Store) => {
    const conversation = find(store, code);
    return conversation && withName(conversation);
  },
  selectConversationName: (code?: string) => (store: Store) => getConversationName(find(store, code)),
  /** The members tell of a role that was handed over since the conversation was loaded. */
  selectIsGroupAdmin:
    (code?: string) =>
    (store: WithUser): boolean => {
      const { isAdmin, members = [] } = find(store, code) ?? {};
      return !!isAdmin || members.some((one) => one.isAdmin && one.userId === store.profile.currentUserId);
    },
  selectLastMessageText: (code?: string) => (store: Store) =>
    getLastMessageConversation(findLast(store, code)),
  /** How far the last message has come, as long as it has not gone out. */
  selectUnsentStatus: (code?: string) => (store: Store) => {
    const last = findLast(store, code);
    return last && isUnsent(last) ? last.status : undefined;
  },

  selectMessages: list('jsonMessages'),
  /** By the name that this device has given it. */
  selectOwnMessage: (code: string, hash: string) => (store: Store) =>
    list('jsonMessages')(code)(store).find((message) => message.hash === hash),
  /** Whether a log-out would lose something that the user has written to somebody. */
  selectHasUnsentMessages: ({ message }: Store) =>
    Object.values(message.jsonMessages).some((messages) => messages.some(isUnsent)),
  /** Whether its sender has taken a message back. */
  selectIsTakenBack:
    (id: string) =>
    ({ message }: Store) =>
      !!message.takenBack[id],
  selectLine: ({ message }: Store) => message.line,
  /**
   * The oldest message that has to be read anew with a newest page, since somebody reads there: changes may have been
   * missed, or messages before that page.
   */
  selectEndToRenew:
    (code: string, page: MessageRecord[]) =>
    ({ message }: Store) => {
      const held = message.jsonMessages[code] ?? [];
      const isFollowed = message.readOnLine[code] === message.line && findEnd(held, page) >= 0;
      return message.readingBack[code] && !isFollowed
        ? held.findLast((one) => !isUnsent(one))?.id
        : undefined;
    },
  /** Its newest messages have not come since there is this line: what the socket brings hides that some are missing. */
  selectIsBehind:
    (code: string) =>
    ({ message }: Store) =>
      ![message.readOnLine[code], message.newestPages[code]?.line].includes(message.line),
  selectLoadingMessages: flag('loadingMessages'),
  selectRefreshingMessages: flag('refreshingMessages'),
  selectTypingUsers: list('jsonTypingUser'),
  selectBlockStatus:
    (code?: string) =>
    ({ message }: Store) =>
      message.jsonBlockStatus[code ?? ''] ?? BLOCK_MESSAGE_STATUS.NONE,
  selectInputBackup:
    (code?: string) =>
    ({ message }: Store) =>
      message.backupInputObj[code ?? ''] ?? noInput,

  selectMembers: list('jsonMembers'),
  selectMemberKeyword:
    (code?: string) =>
    ({ message }: Store) =>
      message.memberKeywords[code ?? ''],
  selectChangingGroupAdmin: ({ message }: Store) => message.changingGroupAdmin,

  selectMessageReaders: list('jsonReaders'),
  selectMessageReaderTotal:
    (messageId?: string) =>
    ({ message }: Store) =>
      message.readerTotals[messageId ?? ''] ?? 0,

  selectImages: list('images'),
  selectVideos: list('videos'),
  selectLinks: list('links'),
};
