import { CONVERSATION_TYPE } from '@/Config/messages';
import { PAGE_LIMIT } from '@/Config/paging';

import { isUnsent } from './messageList';
import type { ConversationRecord } from './records';
import { findRecords, getMessages, type MessageState } from './state';

/** When the service has last told of a message. What only this device has written says nothing. */
export const getLastChange = (state: MessageState, code: string) => {
  const newest = getMessages(state, code).find((message) => !isUnsent(message))?.createdAt ?? '';
  const listed = findRecords(state, code)[0]?.lastMessage.createdAt ?? '';
  return newest > listed ? newest : listed;
};

type Page = { conversations: ConversationRecord[]; lastTs?: string };

/**
 * The held conversations that a page of the list should show and does not: the user was taken out, or the other one
 * has deleted it for both. All that is known of its place must say so: a new picture may lift a group as a message
 * does. Those that have changed since the page was asked for are left to the next one.
 */
export const findGone = (before: MessageState, now: MessageState, { conversations, lastTs }: Page) => {
  const listed = new Set(conversations.map(({ conversationCode }) => conversationCode));
  // A page that is not full is the last one.
  const end = conversations[PAGE_LIMIT.CONVERSATION - 1]?.updatedAt ?? '';
  const held = [...Object.keys(now.jsonMessages), ...now.conversations.map((one) => one.conversationCode)];
  const isInPage = (time: string) => time > end && (!lastTs || time < lastTs);
  return [...new Set(held)].filter((code) => {
    const records = findRecords(now, code);
    const places = [getLastChange(now, code), ...records.map(({ updatedAt }) => updatedAt)];
    const isUnchanged = before.jsonMessages[code] === now.jsonMessages[code];
    // Nobody can be taken out of the system's, wherever the service lists it.
    const isOfSystem = records[0]?.conversationType === CONVERSATION_TYPE.SYSTEM;
    return !listed.has(code) && isUnchanged && !isOfSystem && places.every(isInPage);
  });
};
