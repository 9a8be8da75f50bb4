import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { TIMEOUT_SEND_MESSAGE, TIMEOUT_UPLOAD_FILE } from '@/Config/endpoints';
import { CONVERSATION_TYPE, MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import { sortConversationByTypeAndUpdateAt } from '@/Utils/conversations';

import { MessageActions as A } from './actions';
import { formatBackupText } from './formatters';
import { noteMembers } from './memberCases';
import { addReader, findCopy, isUnsent, mergePage, saveMessage } from './messageList';
import type { ConversationRecord, MessageRecord } from './records';
import { emptyConversation, findRecords, forgetMedia, getMessages, type MessageState } from './state';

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
const lower = (state: MessageState, code: string) => {
  const newest = getMessages(state, code)[0]?.createdAt ?? '';
  for (const record of findRecords(state, code)) {
    const listed = record.lastMessage.createdAt ?? record.createdAt;
    record.updatedAt = newest > listed ? newest : listed;
  }
  state.conversations = sortConversationByTypeAndUpdateAt(state.conversations);
};

type News = { message: MessageRecord; isConfirmed: boolean; isUnread?: boolean };

/** What a message changes in its conversation. */
const updateConversation = (state: MessageState, { message, isConfirmed, isUnread }: News) => {
  const conversation = findConversation(state, message.conversationCode);
  if (!conversation) return;
  const { messageType, data, createdAt } = message;
  const isNewer = isAfter(createdAt, conversation.updatedAt);
  if (isUnread && isNewer) {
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
  // What was unsent must not stay in the list.
  if (messageType === MESSAGE_TYPE.DELETED)
    for (const record of findRecords(state, message.conversationCode))
      if (record.lastMessage.id === message.id) record.lastMessage = message;
  showInList(state, conversation);
  state.conversations = sortConversationByTypeAndUpdateAt(state.conversations);
};

const markRead = (state: MessageState, conversation: ConversationRecord) => {
  if (conversation.totalUnread > 0) state.unreadTotal = Math.max(0, state.unreadTotal - 1);
  conversation.totalUnread = 0;
};

/** A user who has seen the newest message of a conversation has read it all. */
const resetUnread = (state: MessageState, code: string) => {
  const conversation = findConversation(state, code);
  const newest = getMessages(state, code)[0];
  if (conversation && !isAfter(conversation.lastMessage.createdAt, newest?.createdAt))
    markRead(state, conversation);
};

/** The signed-in user has read up to a message, perhaps on another device. */
const noteOwnReading = (state: MessageState, { conversationCode: code, messageId, userId }: Reading) => {
  const [conversation] = findRecords(state, code);
  const ofOthers = getMessages(state, code).filter((message) => message.userId !== userId);
  const place = ofOthers.findIndex(({ id }) => id === messageId);
  if (!conversation || place > 0) return;
  // The list may tell of a newer one. A message that is not held is newer than all that are.
  const { lastMessage: last } = conversation;
  const isNewest = last.userId === userId || !isAfter(last.createdAt, ofOthers[place]?.createdAt);
  if (isNewest) markRead(state, conversation);
};

type Reading = { conversationCode: string; messageId: string; userId: number };
type Check = { now: number; underway: string[] };

const failOverdue = (message: MessageRecord, { now, underway }: Check): MessageRecord => {
  const { status, createdAt = '', hash = '' } = message;
  const age = now - Date.parse(createdAt);
  if (underway.includes(hash)) return message;
  if (status === MESSAGE_STATUS.UPLOADING_MEDIA)
    return age > TIMEOUT_UPLOAD_FILE
      ? { ...message, status: MESSAGE_STATUS.UPLOAD_MEDIA_FAILURE, uploadMediaProgress: 0 }
      : message;
  const isWaiting = status === MESSAGE_STATUS.IN_QUEUE || status === MESSAGE_STATUS.SENDING;
  return isWaiting && age > TIMEOUT_SEND_MESSAGE ? { ...message, status: MESSAGE_STATUS.FAILURE } : message;
};

const addPageCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  builder
    .addCase(A.getMessagesRequest, (state, { payload: { conversationCode, lastId } }) => {
      state[lastId ? 'loadingMessages' : 'refreshingMessages'][conversationCode] = true;
    })
    .addCase(A.getMessagesSuccess, (state, { payload }) => {
      const { conversationCode: code, lastId } = payload;
      state[lastId ? 'loadingMessages' : 'refreshingMessages'][code] = false;
      const isFollowed = state.readOnLine[code] === state.line;
      state.jsonMessages[code] = mergePage(getMessages(state, code), payload, isFollowed);
      if (!lastId) state.readOnLine[code] = payload.line ?? state.line;
      resetUnread(state, code);
      const conversation = findConversation(state, code);
      if (conversation && getMessages(state, code).length) showInList(state, conversation);
    })
    .addCase(A.getMessagesFailure, (state, { payload: { conversationCode, lastId } }) => {
      state[lastId ? 'loadingMessages' : 'refreshingMessages'][conversationCode] = false;
      resetUnread(state, conversationCode);
    })
    .addCase(A.beginLine, (state) => {
      state.line += 1;
    })
    .addCase(A.noteReadingBack, (state, { payload: { conversationCode, isReadingBack } }) => {
      state.readingBack[conversationCode] = isReadingBack;
    });

/** What people write. */
export const addMessageCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  addPageCases(builder)
    .addCase(A.updateOrSaveMessage, (state, { payload }) => {
      const { targetMessage: message, onlyUpdateIfExist, shouldIncreaseUnread: isUnread } = payload;
      const held = getMessages(state, message.conversationCode);
      const former = findCopy(held, message);
      const isConfirmed = !!former && isUnsent(former) && !isUnsent(message);
      updateConversation(state, { message, isConfirmed, isUnread });
      if (message.messageType === MESSAGE_TYPE.DELETED) forgetMedia(state, message);
      state.jsonMessages[message.conversationCode] = saveMessage(held, message, onlyUpdateIfExist);
    })
    .addCase(A.updateReadMessage, (state, { payload }) => {
      const { conversationCode: code, messageId, userId, isOwn } = payload;
      if (isOwn) noteOwnReading(state, payload);
      state.jsonMessages[code] = addReader(getMessages(state, code), messageId, userId);
    })
    .addCase(A.updateMessageStatus, (state, { payload: { conversationCode, messageId, status } }) => {
      const message = state.jsonMessages[conversationCode]?.find(({ id }) => id === messageId);
      if (message) message.status = status;
    })
    .addCase(A.verifyMessages, (state, { payload: { conversationCode, ...check } }) => {
      const messages = getMessages(state, conversationCode);
      state.jsonMessages[conversationCode] = messages.map((message) => failOverdue(message, check));
    })
    .addCase(A.deleteMessageRequest, (state, { payload: { conversationCode, messageId, isDeleteLocal } }) => {
      if (!isDeleteLocal) return;
      const messages = getMessages(state, conversationCode);
      state.jsonMessages[conversationCode] = messages.filter(({ id }) => id !== messageId);
      lower(state, conversationCode);
    })
    .addCase(A.deleteAllMessagesBy, (state, { payload }) =>
      emptyConversation(state, payload.conversationCode),
    )
    .addCase(A.updateBlockMessageStatus, (state, { payload: { conversationCode, blockMessage } }) => {
      state.jsonBlockStatus[conversationCode] = blockMessage;
    })
    .addCase(A.backupInputRequest, (state, { payload: { conversationCode, backupInput } }) => {
      const text = formatBackupText(backupInput.text);
      if (text || backupInput.replyMessage) state.backupInputObj[conversationCode] = { ...backupInput, text };
      else delete state.backupInputObj[conversationCode];
    })
    .addCase(A.onSomeoneStartTypingFromSocket, (state, { payload: { conversationCode, user } }) => {
      const typing = state.jsonTypingUser[conversationCode] ?? [];
      const place = typing.findIndex(({ id }) => id === user.id);
      typing.splice(place < 0 ? typing.length : place, 1, user);
      state.jsonTypingUser[conversationCode] = typing;
    })
    .addCase(A.onSomeoneStopTypingFromSocket, (state, { payload: { conversationCode, user } }) => {
      const typing = state.jsonTypingUser[conversationCode] ?? [];
      state.jsonTypingUser[conversationCode] = typing.filter(({ id }) => id !== user.id);
    });
