/*
 * Fetches one page of friends for a search and passes it on, formatted, to the reducer.
 */
import { put } from 'redux-saga/effects';

import { PAGE_LIMIT } from '@/Config/paging';
import { GET_FRIEND_LIST_QUERY } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { FriendActions as A } from './actions';
import { formatFriendList } from './formatters';

export const getFriendList = routine(
  A.getFriendListRequest,
  A.getFriendListFailure,
  function* (client, { q, offset = 0, isRefresh }) {
    const filter = { q, offset, limit: PAGE_LIMIT.MULTIPLE };
    const { findFriendByUserId: page } = yield* wait(query(GET_FRIEND_LIST_QUERY, { filter }, client));
    const data = formatFriendList(page.data);
    // The offset goes out with its default filled in: a request without one asks for offset 0 and
    // reports 0, so the reducer need not handle a missing offset.
    yield put(A.getFriendListSuccess({ q, offset, isRefresh, data, count: page.count }));
  },
);

export const reads = [getFriendList];
