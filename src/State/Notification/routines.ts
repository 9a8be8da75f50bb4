/*
 * Sagas that load notices, their unread count and the notice settings over GraphQL, and that send
 * the user's changes to them. Each is built by routine from a request action, a failure action and
 * a generator, which puts the success action once the answer is in. Marking as read and deleting
 * then ask for the count afresh, so the number comes from the server and is not worked out here.
 */
import { put, select } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import {
  DELETE_NOTIFICATION_BY_ID_MUTATION,
  GET_COUNT_NEW_NOTIFICATION_QUERY,
  GET_NOTIFICATION_LIST_QUERY,
  getNotificationSettingQuery,
  READ_ALL_NOTIFICATION,
  READ_NOTIFICATION_MUTATION,
  updateNotificationSettingMutation,
} from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { inTurn } from '../inTurn';
import { ProfileSelectors } from '../Profile';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { NotificationActions as A } from './actions';
import { NotificationSelectors as S } from './slice';

const getNotifications = routine(
  A.getNotificationRequest,
  A.getNotificationFailure,
  function* (client, payload) {
    // A request without a payload loads the first page. An answer without a page is stored as an
    // empty list with count 0.
    const offset = payload?.offset ?? 0;
    const filter = { offset, limit: PAGE_LIMIT.MULTIPLE, order: [FILTER_ORDER.UPDATE_LATEST] };
    const { getNotifications: page } = yield* wait(query(GET_NOTIFICATION_LIST_QUERY, { filter }, client));
    yield put(A.getNotificationSuccess({ offset, data: page?.data ?? [], count: page?.count ?? 0 }));
    // Later pages only extend the list and leave the count alone.
    if (offset) return;
    // What was counted before the list was opened would come back.
    const isCounting: boolean = yield select(S.selectIsCounting);
    const countNew: number = yield select(S.selectCountNew);
    // Asks again if a count is still under way or the known one is not 0; with 0 and nothing under
    // way there is nothing to correct.
    if (isCounting || countNew) yield put(A.getCountNewNotificationRequest());
  },
);

const getCountNewNotification = routine(
  A.getCountNewNotificationRequest,
  A.getCountNewNotificationFailure,
  function* (client) {
    const isLogged: boolean = yield select(ProfileSelectors.selectLogged);
    let count = 0;
    // Starts undefined so that the loop runs at least once for a signed-in user. If the count is 3
    // before the query and a push makes it 4 meanwhile, 4 differs from 3 and the query is
    // repeated; it ends when the stored count was the same before and after. Signed out, the loop
    // is skipped and 0 is put.
    let known: number | undefined;
    // A push message that comes meanwhile knows better than an answer that was on its way.
    while (isLogged && known !== (yield select(S.selectCountNew))) {
      known = yield select(S.selectCountNew);
      const answer = yield* wait(query(GET_COUNT_NEW_NOTIFICATION_QUERY, {}, client, false));
      count = answer.getCountUnRead?.count ?? 0;
    }
    yield put(A.getCountNewNotificationSuccess(count));
  },
);

const getNotificationSetting = routine(
  A.getNotificationSettingRequest,
  A.getNotificationSettingFailure,
  function* (client) {
    const answer = yield* wait(query(getNotificationSettingQuery.query, {}, client));
    const { isFollowRequest, isFollowAccept, isPost, isMessage, isSystem } = answer.getNotificationSettings;
    // Copies just these five switches, so other fields of the answer stay out of the store.
    const data = { isFollowRequest, isFollowAccept, isPost, isMessage, isSystem };
    yield put(A.getNotificationSettingSuccess({ data }));
  },
);

/** The server reports a change that it has not made by `false`, not by an error. An empty answer counts as done. */
const needDone = (isDone: boolean | null | undefined) => {
  // Compares with false strictly, because null and undefined have to pass as done.
  if (isDone === false) throw new Error('The server has not made the change');
};

const setReadNotification = routine(
  A.setReadNotificationRequest,
  A.setReadNotificationFailure,
  function* (client, id) {
    // Throws before the success action is put, so a notice that the server left unread is not
    // shown as read.
    needDone((yield* wait(mutate(READ_NOTIFICATION_MUTATION, { id }, client))).readNotification);
    yield put(A.setReadNotificationSuccess(id));
    yield put(A.getCountNewNotificationRequest());
  },
);

const setReadAllNotification = routine(
  A.readAllNotificationRequest,
  A.readAllNotificationFailure,
  function* (client) {
    needDone((yield* wait(mutate(READ_ALL_NOTIFICATION, {}, client))).readAllNotification);
    yield put(A.readAllNotificationSuccess());
    yield put(A.getCountNewNotificationRequest());
  },
);

const deleteNotificationById = routine(
  A.deleteNotificationByIdRequest,
  A.deleteNotificationByIdFailure,
  function* (client, { id }) {
    const answer = yield* remove(mutate(DELETE_NOTIFICATION_BY_ID_MUTATION, { id }, client));
    // There may be no answer at all after remove, which needDone takes as done.
    needDone(answer?.deleteNotification);
    yield put(A.deleteNotificationByIdSuccess({ id }));
    yield put(A.getCountNewNotificationRequest());
  },
);

const updateNotificationSetting = routine(
  A.updateNotificationSettingRequest,
  A.updateNotificationSettingFailure,
  function* (client, { data }) {
    const { mutation } = updateNotificationSettingMutation;
    // Passed as a function, so the mutation does not start until inTurn calls it.
    const answer = yield* wait(inTurn('notification setting', () => mutate(mutation, { data }, client)));
    // Typed as always there, which a service need not keep to.
    const done = answer.updateNotificationSetting as { status?: boolean } | null;
    needDone(done?.status);
    // Stores the settings that were sent, since the answer is only read for its status.
    yield put(A.updateNotificationSettingSuccess({ data }));
  },
);

export const reads = [getNotifications, getCountNewNotification, getNotificationSetting];
export const writes = [
  setReadNotification,
  setReadAllNotification,
  deleteNotificationById,
  updateNotificationSetting,
];
