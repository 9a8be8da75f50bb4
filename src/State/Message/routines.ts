import { put, select } from 'redux-saga/effects';

import { MEDIA_STORE_TYPE } from '@/Config/messages';
import { MessageServiceApi, needData } from '@/Services/rest';
import { playLikeSound } from '@/Utils/sounds';

import { inTurn } from '../inTurn';
import { ProfileActions, ProfileSelectors } from '../Profile';
import { remove } from '../remove';
import { routine, wait, type Steps } from '../routine';
import { MessageActions as A } from './actions';
import { reportArrival } from './arrival';
import { formatConversations, formatMessageReaders } from './conversationFormatters';
import { formatMessage, formatMessages, formatStoredMedia, takeBack } from './formatters';
import { groupWrites, getMessageMembers } from './groupRoutines';
import { findGone } from './goneConversations';
import { getMessages } from './pageRoutine';
import type { MessageRecord } from './records';
import { MessageSelectors } from './selectors';
import type { MessageState } from './state';

const selectState = ({ message }: { message: MessageState }) => message;

/** What a further page lacks may have risen above it since the first one was read: then it stays, as in any doubt. */
function* readGone(before: MessageState, page: Parameters<typeof findGone>[2]): Steps<string[]> {
  const gone = findGone(before, yield select(selectState), page);
  if (!page.lastTs || gone.length === 0) return gone;
  const reply = yield* wait(MessageServiceApi.getConversations({}));
  if (!reply.ok) return [];
  const top = formatConversations(reply.data).map(({ conversationCode }) => conversationCode);
  return findGone(before, yield select(selectState), page).filter((code) => !top.includes(code));
}

const getConversations = routine(
  A.getConversationsRequest,
  undefined,
  function* (_client, { keyword, lastTs, isRefresh }) {
    const isLogged: boolean = yield select(ProfileSelectors.selectLogged);
    if (isLogged && !keyword && !lastTs) yield put(A.getUnreadMessageTotalRequest());
    const before: MessageState = yield select(selectState);
    const page = isLogged
      ? needData(yield* wait(MessageServiceApi.getConversations({ keyword, lastTs })))
      : [];
    const conversations = formatConversations(page);
    const gone = keyword ? [] : yield* readGone(before, { conversations, lastTs });
    yield put(A.getConversationsSuccess({ keyword, lastTs, isRefresh, conversations, gone }));
    reportArrival(conversations);
  },
  // A reload of the list ends neither a search nor a further page.
  ({ keyword, lastTs }) => `${!!keyword} ${!!lastTs}`,
);

const getUnreadMessageTotal = routine(A.getUnreadMessageTotalRequest, undefined, function* () {
  const isLogged: boolean = yield select(ProfileSelectors.selectLogged);
  const count = isLogged ? needData(yield* wait(MessageServiceApi.getUnreadMessageTotal())).total : 0;
  yield put(A.getUnreadMessageTotalSuccess({ count }));
});

const reactMessage = routine(
  A.reactMessageRequest,
  undefined,
  function* (_client, { messageId, emoticonId = '' }) {
    const send = () => MessageServiceApi.patchReactMessage({ messageId, emoticonId });
    const message = needData(yield* wait(inTurn(`reaction to message ${messageId}`, send)));
    if (emoticonId) playLikeSound();
    yield put(A.updateOrSaveMessage({ targetMessage: formatMessage(message), onlyUpdateIfExist: true }));
  },
);

const deleteMessage = routine(
  A.deleteMessageRequest,
  undefined,
  function* (_client, { conversationCode, messageId, isDeleteLocal }) {
    if (isDeleteLocal) return;
    yield* remove(MessageServiceApi.deleteMessage({ messageId }).then(needData));
    // The socket says so too, when there is a line.
    const held: MessageRecord[] = yield select(MessageSelectors.selectMessages(conversationCode));
    const message = held.find(({ id }) => id === messageId);
    if (message) yield put(A.updateOrSaveMessage({ targetMessage: takeBack(message) }));
  },
);

const getMessageReaders = routine(
  A.getMessageReadersRequest,
  A.getMessageReadersFailure,
  function* (_client, { messageId, offset }) {
    const page = needData(yield* wait(MessageServiceApi.getMessageReaders({ messageId, offset })));
    const data = formatMessageReaders(page.data);
    const users = data.map(({ id, followStatus: followStatusOfMe }) => ({ id, followStatusOfMe }));
    yield put(ProfileActions.addUsers({ users }));
    yield put(A.getMessageReadersSuccess({ messageId, offset, data, total: page.total ?? 0 }));
  },
  ({ messageId }) => messageId,
);

type Media = { conversationCode: string; lastTs?: string };
const byConversation = ({ conversationCode }: Media) => conversationCode;

const getPictures = (
  resourceType: Exclude<MEDIA_STORE_TYPE, 'LINK'>,
  request: typeof A.getImageStoreRequest,
  success: typeof A.getImageStoreSuccess,
  failure: typeof A.getImageStoreFailure,
) =>
  routine(
    request,
    failure,
    function* (_client, { conversationCode, lastTs }) {
      const page = { conversationCode, lastTs };
      const data = needData(yield* wait(MessageServiceApi.getMediaStore({ ...page, resourceType })));
      yield put(success({ ...page, data: formatStoredMedia(data) }));
    },
    byConversation,
  );

const getLinkStore = routine(
  A.getLinkStoreRequest,
  A.getLinkStoreFailure,
  function* (_client, { conversationCode, lastTs }) {
    const page = { conversationCode, lastTs };
    const links = needData(
      yield* wait(MessageServiceApi.getMediaStore({ ...page, resourceType: MEDIA_STORE_TYPE.LINK })),
    );
    yield put(A.getLinkStoreSuccess({ ...page, data: formatMessages(links) }));
  },
  byConversation,
);

export const reads = [
  getConversations,
  getUnreadMessageTotal,
  getMessageReaders,
  getMessageMembers,
  getPictures(MEDIA_STORE_TYPE.IMAGE, A.getImageStoreRequest, A.getImageStoreSuccess, A.getImageStoreFailure),
  getPictures(MEDIA_STORE_TYPE.VIDEO, A.getVideoStoreRequest, A.getVideoStoreSuccess, A.getVideoStoreFailure),
  getLinkStore,
];
export const writes = [reactMessage, deleteMessage, ...groupWrites];
/** A refresh that is asked for while a page is on its way comes after it. */
export const turns = [getMessages];
