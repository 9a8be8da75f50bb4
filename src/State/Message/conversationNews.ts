import { CONVERSATION_TYPE } from '@/Config/messages';
import { sortConversationByTypeAndUpdateAt } from '@/Utils/conversations';

import { getLastChange } from './goneConversations';
import { noteMembers } from './memberCases';
import type { ConversationRecord, MessageRecord } from './records';
import { findRecords, getMessages, type MessageState } from './state';

/* What becomes of a conversation in the list when its messages come, go and are read. */

/** Also false when one of them cannot be read as a time. */
const isAfter = (one?: string, other?: string) => Date.parse(one ?? '') > Date.parse(other ?? '');

/** Also one that only a search has found: whoever opens it goes on there. */
const findConversation = (state: MessageState, code: string) => {
  const isIt = ({ conversationCode }: ConversationRecord) => conversationCode === code;
  const found = state.conversations.some(isIt) ? undefined : state.foundConversations.find(isIt);
  if (found) state.conversations.push({ ...found, isAvailable: false });
  return state.conversations.find(isIt);
};

/** Shows a conversation in the list, unless it is older than all there: its page will bring it. */
const showInList = ({ conversations }: MessageState, conversation: ConversationRecord) => {
  const last = conversations.findLast(
    ({ isAvailable, conversationType }) => isAvailable && conversationType !== CONVERSATION_TYPE.SYSTEM,
  );
  conversation.isAvailable ||= !isAfter(last?.updatedAt, conversation.updatedAt);
};

/** What lifted the conversation in the list has gone: it stands where its last message puts it. */
export const lower = (state: MessageState, code: string) => {
  const newest = getMessages(state, code)[0]?.createdAt ?? '';
  for (const record of findRecords(state, code)) {
    const listed = record.lastMessage.createdAt ?? record.createdAt;
    record.updatedAt = newest > listed ? newest : listed;
  }
  state.conversations = sortConversationByTypeAndUpdateAt(state.conversations);
};

type News = { message: MessageRecord; isConfirmed: boolean; isUnread?: boolean };

/** What a message changes in its conversation. */
export const updateConversation = (state: MessageState, { message, isConfirmed, isUnread }: News) => {
  const conversation = findConversation(state, message.conversationCode);
  if (!conversation) return;
  const { data, createdAt } = message;
  const isNewer = isAfter(createdAt, conversation.updatedAt);
  // A message that has not gone out may have lifted the conversation: it hides none of the others.
  const lastChange = getLastChange(state, message.conversationCode) || conversation.updatedAt;
  if (isUnread && isAfter(createdAt, lastChange)) {
    if (!conversation.totalUnread) state.unreadTotal += 1;
    conversation.totalUnread += 1;
  }
  // The time of this device, which may be wrong, gives way to the server's.
  if (createdAt && (isNewer || isConfirmed)) conversation.updatedAt = createdAt;
  if (data?.newConversationName) {
    conversation.conversationName = data.newConversationName;
    conversation.haveConversationName = true;
  }
  noteMembers(state, message);
  showInList(state, conversation);
  state.conversations = sortConversationByTypeAndUpdateAt(state.conversations);
};

const markRead = (state: MessageState, conversation: ConversationRecord) => {
  if (conversation.totalUnread > 0) state.unreadTotal = Math.max(0, state.unreadTotal - 1);
  conversation.totalUnread = 0;
};

/** A user who has seen the newest message of a conversation has read it all. */
export const resetUnread = (state: MessageState, code: string) => {
  const conversation = findConversation(state, code);
  const newest = getMessages(state, code)[0];
  if (conversation && !isAfter(conversation.lastMessage.createdAt, newest?.createdAt))
    markRead(state, conversation);
};

/** A page of its messages has come. */
export const notePage = (state: MessageState, code: string) => {
  resetUnread(state, code);
  const conversation = findConversation(state, code);
  if (conversation && getMessages(state, code).length) showInList(state, conversation);
};

type Reading = { conversationCode: string; messageId: string; userId: number };

/** The signed-in user has read up to a message, perhaps on another device. */
export const noteOwnReading = (
  state: MessageState,
  { conversationCode: code, messageId, userId }: Reading,
) => {
  const [conversation] = findRecords(state, code);
  const ofOthers = getMessages(state, code).filter((message) => message.userId !== userId);
  const place = ofOthers.findIndex(({ id }) => id === messageId);
  if (!conversation || place > 0) return;
  // The list may tell of a newer one. A message that is not held is newer than all that are.
  const { lastMessage: last } = conversation;
  const isNewest = last.userId === userId || !isAfter(last.createdAt, ofOthers[place]?.createdAt);
  if (isNewest) markRead(state, conversation);
};
