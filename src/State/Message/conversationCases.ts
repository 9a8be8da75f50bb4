/*
 * Holds the reducer cases for the conversation list, the search results beside it and the unread
 * total. A page of the list goes one way: conversations that are gone leave first, keepBesideFirst
 * chooses what stays of the held ones, lift moves up those with unsent messages, and sort joins
 * the two. Search pages go to foundConversations, as long as their keyword is still the current
 * one. addNotifyStatus stands apart because it adds matchers, which Redux Toolkit accepts only
 * after the cases.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { CONVERSATION_TYPE } from '@/Config/messages';
import { PAGE_LIMIT } from '@/Config/paging';
import { sortConversationByTypeAndUpdateAt as sort } from '@/Utils/conversations';

import { addEarlyChange } from '../earlyChanges';
import { MessageActions as A } from './actions';
import { getLastChange } from './goneConversations';
import { isUnsent } from './messageList';
import type { ConversationRecord } from './records';
import {
  changeConversation,
  findRecords,
  getMessages,
  removeConversation,
  removeUnlisted,
  type MessageState,
} from './state';
import { forgetTakenBackInList } from './takenBack';

/**
 * What stays beside a new first page: conversations that the list does not show yet or that the user has just written
 * to, and those of further pages if the first one reaches back to what was known. A page that is not full holds them
 * all.
 */
const keepBesideFirst = (state: MessageState, page: ConversationRecord[], isRefresh?: boolean) => {
  const held = state.conversations;
  // Behind a full page the service may have more, so its last time marks where knowledge ends.
  // After a refresh or a page that is not full there is no such mark, and nothing stays merely for
  // being older.
  const end = isRefresh ? undefined : page[PAGE_LIMIT.CONVERSATION - 1]?.updatedAt;
  // The order follows type as well as time, so a system conversation may stand first without being
  // the newest.
  const newest = held.find((one) => one.isAvailable && one.conversationType !== CONVERSATION_TYPE.SYSTEM);
  // Connected means that no gap can lie between the page and the held list. Take shown
  // conversations with nothing unsent and a page that ends at 10:00. If the newest held is from
  // 10:30, an unlisted one from 09:00 stays and one from 10:15 goes. If the newest held is from
  // 09:30, others may lie between 09:30 and 10:00, so the one from 09:00 goes too.
  const isConnected = !!end && !!newest && newest.updatedAt >= end;
  const codes = new Set(page.map(({ conversationCode }) => conversationCode));
  return held.filter(
    ({ isAvailable, updatedAt, conversationCode }) =>
      !isAvailable ||
      getMessages(state, conversationCode).some(isUnsent) ||
      codes.has(conversationCode) ||
      (isConnected && updatedAt < end),
  );
};

/**
 * What only this device has written lifts a conversation in the list. It does not make the held record newer than the
 * page's, which may tell of unread messages.
 */
const lift = (state: MessageState, conversation: ConversationRecord): ConversationRecord => {
  const { conversationCode: code, updatedAt } = conversation;
  // Without an unsent message this is an empty string, which is greater than no time, so the
  // record stays as it came.
  const writtenAt = getMessages(state, code).find(isUnsent)?.createdAt ?? '';
  // A page's record from 10:00 with a message written at 10:05 moves to 10:05 if the service last
  // told of a message at 09:58. If it did so at 10:02, the page is behind what is known and its
  // record is not lifted.
  return writtenAt > updatedAt && updatedAt >= getLastChange(state, code)
    ? { ...conversation, updatedAt: writtenAt }
    : conversation;
};

const addListCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  builder
    .addCase(A.getConversationsRequest, (state, { payload: { keyword } }) => {
      if (!keyword || keyword === state.foundKeyword) return;
      state.foundKeyword = keyword;
      state.foundConversations = [];
    })
    .addCase(A.getConversationsSuccess, (state, { payload }) => {
      const { keyword, lastTs, isRefresh, conversations: page, gone = [] } = payload;
      // This has to come before the held list is read below, or conversations that are gone would
      // be carried over into the new one.
      for (const code of gone) removeUnlisted(state, code);
      forgetTakenBackInList(state, page);
      // An answer to an earlier search adds nothing to either list: results for "an" that arrive
      // after "ann" was asked for are dropped.
      if (!keyword) {
        const held = lastTs ? state.conversations : keepBesideFirst(state, page, isRefresh);
        state.conversations = sort([...held, ...page.map((one) => lift(state, one))]);
      } else if (keyword === state.foundKeyword)
        state.foundConversations = sort([...(lastTs ? state.foundConversations : []), ...page]);
    })
    .addCase(A.getUnreadMessageTotalSuccess, (state, { payload }) => {
      state.unreadTotal = payload.count ?? 0;
    });

/** The conversation list. */
export const addConversationCases = (builder: ActionReducerMapBuilder<MessageState>) =>
  addListCases(builder)
    .addCase(A.createConversationSuccess, (state, { payload: { conversation } }) => {
      const [held] = findRecords(state, conversation.conversationCode);
      // A new pair arrives with isAvailable false. If the user already has that conversation in
      // the list, it must not vanish from there, so a held true wins.
      const isAvailable = conversation.isAvailable || !!held?.isAvailable;
      state.conversations = sort([...state.conversations, { ...conversation, isAvailable }]);
    })
    .addCase(A.deleteConversationSuccess, (state, { payload }) =>
      removeConversation(state, payload.conversationCode),
    )
    .addCase(A.renameConversationSuccess, (state, { payload: { conversationCode, newName = '' } }) =>
      changeConversation(state, conversationCode, { conversationName: newName, haveConversationName: true }),
    )
    .addCase(A.updateUserStatus, (state, { payload: { conversationCode = [], isOnline } }) => {
      for (const code of conversationCode) changeConversation(state, code, { isOnline: !!isOnline });
    });

export const addNotifyStatus = (builder: Pick<ActionReducerMapBuilder<MessageState>, 'addMatcher'>) =>
  addEarlyChange(builder, A.changeNotifyStatusRequest, {
    open: (state) => state.earlyNotifyStatus,
    values: ({ conversationCode, receiveNotification }): Record<string, boolean> => ({
      [conversationCode]: receiveNotification,
    }),
    // An empty list has to become undefined here, since read takes the first record without a
    // check.
    find: (state, code) => {
      const records = findRecords(state, code);
      return records.length ? records : undefined;
    },
    read: (records) => records[0]!.receiveNotification,
    show: (records, receiveNotification) => {
      for (const record of records) Object.assign(record, { receiveNotification });
    },
  });
