import { put, select } from 'redux-saga/effects';

import { MessageServiceApi, needData } from '@/Services/rest';
import { checkIsGone } from '@/Utils/tellFailure';

import { routine, wait, type Steps } from '../routine';
import { MessageActions as A, type InputBackup } from './actions';
import { formatMessages, takeBack } from './formatters';
import { findCopy, isTakenBack, isUnsent } from './messageList';
import type { MessageRecord } from './records';
import { MessageSelectors } from './selectors';
import type { NewestPage } from './state';

/** In milliseconds. All messages down to a quoted one may be thousands, and the line slow. */
const JUMP_TIMEOUT = 120_000;

/** What lies below a newest page, as far as somebody is reading there and would lose it otherwise. */
function* renewBelow(page: NewestPage): Steps<MessageRecord[]> {
  const { conversationCode, messages } = page;
  const toId: string | undefined = yield select(
    MessageSelectors.selectEndToRenew(conversationCode, messages),
  );
  if (!toId || messages.some(({ id }) => id === toId)) return [];
  // What follows may fail.
  yield put(A.keepNewestPage(page));
  const range = { conversationCode, fromId: messages.at(-1)?.id, toId, limit: -1 };
  const reply = yield* wait(MessageServiceApi.getMessages(range));
  return checkIsGone(reply) ? [] : formatMessages(needData(reply));
}

/** A draft may answer a message that is too far back to be held, and that was taken back while nobody heard of it. */
function* renewQuote(conversationCode: string): Steps<void> {
  const { replyMessage: quoted }: InputBackup = yield select(
    MessageSelectors.selectInputBackup(conversationCode),
  );
  const held: MessageRecord[] = yield select(MessageSelectors.selectMessages(conversationCode));
  if (!quoted || findCopy(held, quoted)) return;
  const range = { conversationCode, fromId: quoted.id, toId: quoted.id, limit: -1 };
  const reply = yield* wait(MessageServiceApi.getMessages(range));
  const message = reply.ok && formatMessages(reply.data).find(({ id }) => id === quoted.id);
  if (checkIsGone(reply) || (message && isTakenBack(message)))
    yield put(A.updateOrSaveMessage({ targetMessage: takeBack(quoted), onlyUpdateIfExist: true }));
}

export const getMessages = routine(
  A.getMessagesRequest,
  A.getMessagesFailure,
  function* (_client, { conversationCode, lastId, toId, controller }) {
    const held: MessageRecord[] = yield select(MessageSelectors.selectMessages(conversationCode));
    const newest = held.find((message) => !isUnsent(message));
    const line: number = yield select(MessageSelectors.selectLine);
    const jump = { fromId: newest?.id, toId, limit: -1, controller, timeout: JUMP_TIMEOUT };
    const reply = yield* wait(MessageServiceApi.getMessages({ conversationCode, lastId, ...(toId && jump) }));
    const isNewest = !lastId && !toId;
    if (isNewest && checkIsGone(reply)) yield put(A.deleteConversationSuccess({ conversationCode }));
    const messages = formatMessages(needData(reply));
    const page = { conversationCode, lastId, toId, newestBefore: newest?.createdAt, line, messages };
    const below = isNewest ? yield* renewBelow(page) : [];
    yield put(A.getMessagesSuccess({ ...page, messages: [...messages, ...below] }));
    if (isNewest) yield* renewQuote(conversationCode);
  },
  ({ conversationCode }) => conversationCode,
);
