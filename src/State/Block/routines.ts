/*
 * Reads the blocked users page by page and starts or ends a block. Both routines call the service
 * and then put a success action, from which the slice updates its list and maps.
 */
import { put, select } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { blockUserMutation, getBlockedUserQuery, unblockUserMutation } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { BlockActions as A } from './actions';
import { BlockSelectors } from './slice';

export const getBlockedUsers = routine(
  A.getBlockedUsersRequest,
  A.getBlockedUsersFailure,
  function* (client, { q, isRefresh }) {
    // The next page starts after the entries already held: with 2 in the list the offset is 2.
    const offset: number = isRefresh ? 0 : yield select(BlockSelectors.selectBlockedUsersSize);
    const filter = { q, offset, limit: PAGE_LIMIT.NORMAL, order: [FILTER_ORDER.UPDATE_LATEST] };
    const answer = yield* wait(query(getBlockedUserQuery.query, { filter }, client));
    const { data, count } = answer.findUserBlockByUserId;
    yield put(A.getBlockedUsersSuccess({ isRefresh, data: data ?? [], count }));
  },
);

export const blockUser = routine(A.blockUserRequest, A.blockUserFailure, function* (client, payload) {
  const change = payload.useUnblockAPI ? unblockUserMutation : blockUserMutation;
  // The id may come as text, as in `7`, and is sent as a number.
  yield* wait(mutate(change.mutation, { id: Number(payload.targetUserId) }, client));
  yield put(A.blockUserSuccess(payload));
});

export const reads = [getBlockedUsers];
export const writes = [blockUser];
