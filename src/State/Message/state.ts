import { current, isDraft } from '@reduxjs/toolkit';

import type { BLOCK_MESSAGE_STATUS } from '@/Config/messages';

import type { EarlyChanges } from '../earlyChanges';
import type { InputBackup, MessageActions, TypingUser } from './actions';
import { formatMessage } from './formatters';
import { isUnsent } from './messageList';
import type {
  ConversationRecord,
  MemberRecord,
  MessageReaderRecord,
  MessageRecord,
  StoredMedia,
} from './records';

type ByCode<Value> = Record<string, Value>;
type ByMessage<Value> = Record<string, Value>;
type Flags = Record<string, boolean>;
export type NewestPage = ReturnType<typeof MessageActions.getMessagesSuccess>['payload'];

export const initialState = {
  /** In the order of the list, with those that it does not show yet. */
  conversations: [] as ConversationRecord[],
  loadingConversations: false,
  unreadTotal: 0,
  /** What a search has found. They may stand among the conversations too. */
  foundConversations: [] as ConversationRecord[],
  foundKeyword: '',
  earlyNotifyStatus: {} as EarlyChanges<boolean>,

  /** The newest first. */
  jsonMessages: {} as ByCode<MessageRecord[]>,
  refreshingMessages: {} as Flags,
  loadingMessages: {} as Flags,
  /** Counts the lines to the message service. Between two of them changes may have been missed. */
  line: 0,
  /** The line on which the newest page was read last: only since then have the older messages been followed. */
  readOnLine: {} as ByCode<number>,
  /** Somebody has scrolled back in it. */
  readingBack: {} as Flags,
  /** The newest messages, where what lies between them and the reader has not come yet. */
  newestPages: {} as ByCode<NewestPage>,
  /** By id, also of those that are not held. */
  takenBack: {} as Record<string, true>,
  earlyReactions: {} as EarlyChanges<string | undefined>,
  jsonBlockStatus: {} as ByCode<BLOCK_MESSAGE_STATUS>,
  jsonTypingUser: {} as ByCode<TypingUser[]>,
  backupInputObj: {} as ByCode<InputBackup>,

  /** As last asked for, perhaps by a search. */
  jsonMembers: {} as ByCode<MemberRecord[]>,
  /** What these were searched for. */
  memberKeywords: {} as ByCode<string>,
  /** The first page of all members, to begin with. */
  jsonCachedMembers: {} as ByCode<MemberRecord[]>,
  refreshingMembers: {} as Flags,
  loadingMembers: {} as Flags,
  changingGroupAdmin: false,

  jsonReaders: {} as ByMessage<MessageReaderRecord[]>,
  readerTotals: {} as ByMessage<number>,
  refreshingReaders: {} as Flags,
  loadingReaders: {} as Flags,

  images: {} as ByCode<StoredMedia[]>,
  refreshingImageStore: {} as Flags,
  loadingImageStore: {} as Flags,
  videos: {} as ByCode<StoredMedia[]>,
  refreshingVideoStore: {} as Flags,
  loadingVideoStore: {} as Flags,
  links: {} as ByCode<MessageRecord[]>,
  refreshingLinkStore: {} as Flags,
  loadingLinkStore: {} as Flags,
};
export type MessageState = typeof initialState;

/** The list as it is, not as a draft: walking through a long one would take its time. */
export const getMessages = ({ jsonMessages }: MessageState, code: string): MessageRecord[] =>
  (isDraft(jsonMessages) ? current(jsonMessages) : jsonMessages)[code] ?? [];

/** The records of a conversation, in the list and among those found. */
export const findRecords = ({ conversations, foundConversations }: MessageState, code: string) =>
  [conversations, foundConversations].flatMap((list) =>
    list.filter(({ conversationCode }) => conversationCode === code),
  );

export const changeConversation = (
  state: MessageState,
  code: string,
  change: Partial<ConversationRecord>,
) => {
  for (const record of findRecords(state, code)) Object.assign(record, change);
};

/** Nothing stays of what was said. */
const forgetTalk = (state: MessageState, code: string) => {
  const { jsonMessages, newestPages, images, videos, links } = state;
  for (const lists of [jsonMessages, newestPages, images, videos, links]) delete lists[code];
  // What the user was writing is their own, the message that it was to answer is not.
  delete state.backupInputObj[code]?.replyMessage;
};

/** The list shows the conversation again once somebody writes. */
export const emptyConversation = (state: MessageState, code: string) => {
  if (findRecords(state, code)[0]?.totalUnread) state.unreadTotal = Math.max(0, state.unreadTotal - 1);
  changeConversation(state, code, { lastMessage: formatMessage(), totalUnread: 0, isAvailable: false });
  forgetTalk(state, code);
};

const takeFromLists = (state: MessageState, code: string) => {
  const isOther = ({ conversationCode }: ConversationRecord) => conversationCode !== code;
  state.conversations = state.conversations.filter(isOther);
  state.foundConversations = state.foundConversations.filter(isOther);
};

export const removeConversation = (state: MessageState, code: string) => {
  emptyConversation(state, code);
  takeFromLists(state, code);
};

/** The service does not list the conversation any more, nor count it. What has not gone out yet may bring it back. */
export const removeUnlisted = (state: MessageState, code: string) => {
  const unsent = getMessages(state, code).filter(isUnsent);
  forgetTalk(state, code);
  if (unsent.length) state.jsonMessages[code] = unsent;
  takeFromLists(state, code);
};
