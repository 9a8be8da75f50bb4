import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { TIMEOUT_SEND_MESSAGE, TIMEOUT_UPLOAD_FILE } from '@/Config/endpoints';
import { MESSAGE_STATUS } from '@/Config/messages';

import { MessageActions as A } from './actions';
import { lower, noteOwnReading, notePage, resetUnread, updateConversation } from './conversationNews';
import { formatBackupText, takeBack } from './formatters';
import { addReader, findCopy, isUnsent, mergePage, saveMessage } from './messageList';
import type { MessageRecord } from './records';
import { emptyConversation, getMessages, type MessageState, type NewestPage } from './state';
import { forgetTakenBack } from './takenBack';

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

const takePage = (state: MessageState, page: NewestPage) => {
  const { conversationCode: code, lastId, toId, line = state.line } = page;
  const isFollowed = state.readOnLine[code] === state.line;
  const given = { ...page, takenBack: Object.keys(state.takenBack) };
  state.jsonMessages[code] = mergePage(getMessages(state, code), given, isFollowed);
  if (!lastId && !toId) {
    state.readOnLine[code] = line;
    delete state.newestPages[code];
  }
  forgetTakenBack(state, page.messages);
  notePage(state, code);
};

const addPageCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  builder
    .addCase(A.getMessagesRequest, (state, { payload: { conversationCode, lastId } }) => {
      state[lastId ? 'loadingMessages' : 'refreshingMessages'][conversationCode] = true;
    })
    .addCase(A.getMessagesSuccess, (state, { payload }) => {
      const { conversationCode: code, lastId } = payload;
      state[lastId ? 'loadingMessages' : 'refreshingMessages'][code] = false;
      takePage(state, payload);
    })
    .addCase(A.keepNewestPage, (state, { payload }) => {
      state.newestPages[payload.conversationCode] = payload;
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
      const newest = state.newestPages[conversationCode];
      if (newest && !isReadingBack) takePage(state, newest);
    });

/** What people write. */
export const addMessageCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  addPageCases(builder)
    .addCase(A.updateOrSaveMessage, (state, { payload }) => {
      const { targetMessage: given, onlyUpdateIfExist, shouldIncreaseUnread: isUnread } = payload;
      const message = state.takenBack[given.id] ? takeBack(given) : given;
      const held = getMessages(state, message.conversationCode);
      const former = findCopy(held, message);
      const isConfirmed = !!former && isUnsent(former) && !isUnsent(message);
      updateConversation(state, { message, isConfirmed, isUnread });
      forgetTakenBack(state, [message]);
      state.jsonMessages[message.conversationCode] = saveMessage(held, message, onlyUpdateIfExist);
      const newest = state.newestPages[message.conversationCode];
      if (newest) newest.messages = saveMessage(newest.messages, message, true);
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
      // Most checks find nothing, and then nothing is drawn or stored anew.
      for (const [place, message] of getMessages(state, conversationCode).entries()) {
        const checked = failOverdue(message, check);
        if (checked !== message) state.jsonMessages[conversationCode]![place] = checked;
      }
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
