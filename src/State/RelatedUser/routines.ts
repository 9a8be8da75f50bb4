/*
 * Loads one page of related users over REST, once a user id is there, and puts it together with
 * the search and offset it was asked for.
 */
import { put } from 'redux-saga/effects';

import { MessageServiceApi, needData } from '@/Services/rest';

import { needUserId } from '../needUserId';
import { routine, wait } from '../routine';
import { RelatedUserActions as A } from './actions';
import { formatRelatedUsers } from './formatters';

export const getRelatedUsers = routine(
  A.getRelatedUsersRequest,
  A.getRelatedUsersFailure,
  function* (_client, { q, offset = 0 }) {
    yield* needUserId();
    const page = needData(yield* wait(MessageServiceApi.getRelatedUsers({ q, offset })));
    const data = formatRelatedUsers(page.data);
    // A missing count becomes 0, so that the total stays a number.
    yield put(A.getRelatedUsersSuccess({ q, offset, data, count: page.count ?? 0 }));
  },
);

export const reads = [getRelatedUsers];
