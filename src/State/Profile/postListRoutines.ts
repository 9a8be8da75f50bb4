/*
 * Reads post lists over GraphQL and passes them to the store. Each reading formats the answer into
 * the posts themselves, which go to the Post domain, and a list of entries, which goes to the
 * Profile reducer. The posts are put first, so that an entry's post is there by the time the entry
 * shows. The two detail readings serve both an opened group and a search, and refreshPostGroups
 * asks for months and countries again after a deletion.
 */
import { put, select, take, type Effect } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT, TIME_TYPE } from '@/Config/paging';
import { GET_POST_ALL, GET_POST_LOCATION, GET_POST_TIME } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { PostActions } from '../Post/actions';
import {
  formatListPostLocationDetailProfile,
  formatListPostLocationProfile,
  formatListPostTimeDetailProfile,
  formatListPostTimeProfile,
  formatPostList,
} from '../Post/postLists';
import { routine, wait } from '../routine';
import { unlessClosed } from '../unlessClosed';
import { ProfileActions as A } from './actions';
import { ProfileSelectors } from './selectors';

const newestFirst = [FILTER_ORDER.NEWEST];

/**
 * The last argument tells readings apart by user, so that opening one profile does not end the
 * reading of another's grid.
 */
export const getPostAll = routine(
  A.getPostAllRequest,
  A.getPostAllFailure,
  function* (client, { userId, offset }) {
    const filter = { offset, limit: PAGE_LIMIT.NORMAL, order: newestFirst };
    const { getPostAll: page } = yield* wait(query(GET_POST_ALL, { filter, targetUserId: userId }, client));
    const { postJson, arrayId } = formatPostList(page.data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(A.getPostAllSuccess({ userId, offset, count: page.count, data: arrayId }));
  },
  ({ userId }) => userId,
);

export const getListPosts = routine(
  A.getListPostProfileRequest,
  A.getListPostProfileFailure,
  function* (client, { userId, offset, createdAtLte }) {
    // This list may be asked for without an offset, which its reducer case takes for the first
    // page. A createdAtLte limits it to posts up to that moment.
    const filter = { offset, where: { createdAtLte }, limit: PAGE_LIMIT.MIN, order: newestFirst };
    const { getPostAll: page } = yield* wait(query(GET_POST_ALL, { filter, targetUserId: userId }, client));
    const { postJson, arrayId } = formatPostList(page.data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(A.getListPostProfileSuccess({ offset, count: page.count, data: arrayId }));
  },
);

/**
 * The default offset matters: the request may come empty, as from refreshPostGroups, and the
 * reducer knows a first page by an offset of exactly 0. Paging here counts months, not posts.
 */
export const getPostTime = routine(
  A.getPostTimeRequest,
  A.getPostTimeFailure,
  function* (client, { offset = 0 }) {
    const filter = {
      timeType: TIME_TYPE.MONTH,
      order: newestFirst,
      limitOfMonth: PAGE_LIMIT.MIN,
      offsetOfMonth: offset,
    };
    const { getPostTime: page } = yield* wait(query(GET_POST_TIME, { filter }, client));
    const { postJson, arrayId } = formatListPostTimeProfile(page.data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(A.getPostTimeSuccess({ offset, count: page.count, data: arrayId }));
  },
);

export const getPostTimeDetail = routine(
  A.getPostTimeDetailRequest,
  A.getPostTimeDetailFailure,
  function* (client, { startTime, endTime, isSearch = false }) {
    const filter = { startTime, endTime, timeType: TIME_TYPE.DAY, order: newestFirst };
    // Kept as a function, so that the query starts only in the branch that uses it.
    const read = () => query(GET_POST_TIME, { filter }, client);
    // An opened month is read together with the action that closes it. Without an answer the
    // routine ends before anything is stored, so a closed month does not fill the list again. A
    // search has no part in this, because resetPostTimeDetail leaves its list alone.
    const answer = yield* isSearch ? wait(read()) : unlessClosed(read, A.resetPostTimeDetail);
    if (!answer) return;
    const { postJson, arrayId } = formatListPostTimeDetailProfile(answer.getPostTime.data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    // The start time goes along as shown, so that a screen can tell which month the stored days
    // belong to.
    yield put(A.getPostTimeDetailSuccess({ isSearch, data: arrayId, shown: startTime }));
  },
  // A search has a list of its own: it must not end the reading of the month behind it.
  ({ isSearch }) => !!isSearch,
);

export const getPostLocation = routine(
  A.getPostLocationRequest,
  A.getPostLocationFailure,
  function* (client) {
    // The constant assertion keeps the location type a literal instead of widening it to any
    // string. No offset is sent, and the reducer replaces the whole list with the answer.
    const filter = { locationType: 'COUNTRY', order: newestFirst } as const;
    const { getPostLocation: page } = yield* wait(query(GET_POST_LOCATION, { filter }, client));
    const { postJson, arrayId } = formatListPostLocationProfile(page.data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(A.getPostLocationSuccess({ count: page.count, data: arrayId }));
  },
);

/**
 * Works as getPostTimeDetail does, with q in place of the time span: it picks the places and is
 * stored as shown.
 */
export const getPostLocationDetail = routine(
  A.getPostLocationDetailRequest,
  A.getPostLocationDetailFailure,
  function* (client, { q, isSearch = false }) {
    const filter = { q, locationType: 'AREA_LEVEL_1', order: newestFirst } as const;
    const read = () => query(GET_POST_LOCATION, { filter }, client);
    const answer = yield* isSearch ? wait(read()) : unlessClosed(read, A.resetPostLocationDetail);
    if (!answer) return;
    const { postJson, arrayId } = formatListPostLocationDetailProfile(answer.getPostLocation.data);
    yield put(PostActions.importDataPostJson({ data: postJson }));
    yield put(A.getPostLocationDetailSuccess({ isSearch, data: arrayId, shown: q }));
  },
  ({ isSearch }) => !!isSearch,
);

/** A deleted post may have stood for its month or country: the groups are asked anew. */
export function* refreshPostGroups(): Generator<Effect, void, unknown[]> {
  while (true) {
    yield take(PostActions.deletePostSuccess);
    // An empty list has nothing to renew, so it causes no request. The empty payload for the
    // months makes them start over at offset 0.
    if ((yield select(ProfileSelectors.selectPostLocation)).length) yield put(A.getPostLocationRequest({}));
    if ((yield select(ProfileSelectors.selectPostTime)).length) yield put(A.getPostTimeRequest({}));
  }
}
