import type { ApolloClient } from '@apollo/client';
import { put } from 'redux-saga/effects';

import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { getFollowListQuery } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';

import { routine, wait } from '../routine';
import { unlessClosed } from '../unlessClosed';
import { FollowActions as A, getSearchKey, type UserListRequest } from './actions';
import type { ServerFollowUser } from './records';

const order = [FILTER_ORDER.NEWEST];

const toVariables = ({ targetUserId, offset = 0, q = '' }: UserListRequest) => ({
  targetUserId,
  filter: { offset, q, order, limit: PAGE_LIMIT.MAX },
});
type Find = (
  client: ApolloClient,
  variables: ReturnType<typeof toVariables>,
) => Promise<{ count: number; data: ServerFollowUser[] }>;

/** The followers or follows of a user, or with a text those that match it. */
const userList = (side: 'Follower' | 'Following', find: Find) =>
  routine(
    A[`get${side}ListRequest`],
    A[`get${side}ListFailed`],
    function* (client, request) {
      const { targetUserId: currentUser, offset = 0, q } = request;
      const read = () => find(client, toVariables(request));
      if (!q) {
        const page = yield* wait(read());
        yield put(A[`get${side}ListSuccess`]({ ...page, offset, currentUser }));
        return;
      }
      const page = yield* unlessClosed(read, A[`clearData${side}Search`]);
      yield put(
        page
          ? A[`get${side}SearchListSuccess`]({ ...page, offset, currentUser, key: getSearchKey(request) })
          : A[`get${side}ListFailed`](),
      );
    },
    // All searches fill one list, each user has a list of their own.
    ({ targetUserId, q }) => (q ? 'search' : targetUserId),
  );

export const getFollowerList = userList('Follower', async (client, variables) => {
  const answer = await query(getFollowListQuery.queryFindFollowerByUserId, variables, client);
  return answer.findFollowerByUserId;
});

export const getFollowingList = userList('Following', async (client, variables) => {
  const answer = await query(getFollowListQuery.queryFindFollowingByUserId, variables, client);
  return answer.findFollowingByUserId;
});

const toFilter = (offset: number) => ({ offset, order, limit: PAGE_LIMIT.SINGLE });

export const getFollowerRequest = routine(
  A.getFollowerRequestRequest,
  A.getFollowerRequestFailed,
  function* (client, { offset = 0 }) {
    const filter = toFilter(offset);
    const answer = yield* wait(
      query(getFollowListQuery.queryFindFollowerRequestByUserId, { filter }, client),
    );
    yield put(A.getFollowerRequestSuccess({ ...answer.findFollowerRequestByUserId, offset }));
  },
);

export const getFollowingRequest = routine(
  A.getFollowingRequestRequest,
  A.getFollowingRequestFailed,
  function* (client, { offset = 0 }) {
    const filter = toFilter(offset);
    const answer = yield* wait(
      query(getFollowListQuery.queryFindFollowingRequestByUserId, { filter }, client),
    );
    yield put(A.getFollowingRequestSuccess({ ...answer.findFollowingRequestByUserId, offset }));
  },
);

export const getSuggestUserFollowRequest = routine(
  A.getSuggestUserFollowListRequest,
  A.getSuggestUserFollowListFailed,
  function* (client, { ignoreUserIds = [] }) {
    const filter = { ignoreUserIds, limit: PAGE_LIMIT.SINGLE };
    const answer = yield* wait(query(getFollowListQuery.queryFindUserSuggestForFollow, { filter }, client));
    const { data } = answer.findUserSuggestForFollowV2;
    yield put(A.getSuggestUserFollowListSuccess({ ignoreUserIds, data }));
  },
);
