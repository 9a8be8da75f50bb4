/*
 * Reads the pages of followers, follows, requests and suggestions from the server. Each routine
 * first hands the people it found to the Profile state and then puts the page into the Follow
 * state, so that the users are known by the time a list names them. The offset a screen asks for
 * is passed on with the page, since the reducers tell by it whether a list starts anew.
 */
import type { ApolloClient } from '@apollo/client';
import { put, select } from 'redux-saga/effects';

import { FOLLOW_STATUS } from '@/Config/follow';
import { FILTER_ORDER, PAGE_LIMIT } from '@/Config/paging';
import { getFollowListQuery } from '@/Services/documents';
import { query } from '@/Services/graphql/requests';
import { mapV2 } from '@/Utils/lists';

import { ProfileActions } from '../Profile/actions';
import { formatAskedUser, formatAskingUser, formatFollowStatus } from '../Profile/formatters';
import type { UserRecord } from '../Profile/records';
import { routine, wait } from '../routine';
import { unlessClosed } from '../unlessClosed';
import { FollowActions as A, getSearchKey, type UserListRequest } from './actions';
import type { ServerFollowUser } from './records';
import { FollowSelectors } from './slice';

const order = [FILTER_ORDER.NEWEST];
/**
 * Only makes the effect; it has to be yielded to take place.
 */
const keep = (users: UserRecord[]) => put(ProfileActions.addUsers({ users }));

/**
 * Fills in what a screen may leave out: the first page, and an empty text for no search.
 */
const toVariables = ({ targetUserId, offset = 0, q = '' }: UserListRequest) => ({
  targetUserId,
  filter: { offset, q, order, limit: PAGE_LIMIT.MAX },
});
type Find = (
  client: ApolloClient,
  variables: ReturnType<typeof toVariables>,
) => Promise<{ count: number; data: ServerFollowUser[] | null }>;

/** The followers or follows of a user, or with a text those that match it. */
const userList = (side: 'Follower' | 'Following', find: Find) =>
  routine(
    A[`get${side}ListRequest`],
    A[`get${side}ListFailed`],
    function* (client, request) {
      const { targetUserId: currentUser, offset = 0, q } = request;
      // A function and not a promise, so that nothing is asked before one of the two branches
      // below calls it.
      const read = () => find(client, toVariables(request));
      if (!q) {
        const page = yield* wait(read());
        yield keep(mapV2(page.data, (user) => formatFollowStatus(user)));
        yield put(A[`get${side}ListSuccess`]({ ...page, offset, currentUser }));
        return;
      }
      // Closing the search before the answer leaves `page` empty. The failure action is then put
      // instead of a page, which ends the loading without filling the list that was just cleared.
      const page = yield* unlessClosed(read, A[`clearData${side}Search`]);
      if (page) yield keep(mapV2(page.data, (user) => formatFollowStatus(user)));
      yield put(
        page
          ? A[`get${side}SearchListSuccess`]({ ...page, offset, currentUser, key: getSearchKey(request) })
          : A[`get${side}ListFailed`](),
      );
    },
    // All searches fill one list, each user has a list of their own.
    ({ targetUserId, q }) => (q ? 'search' : targetUserId),
  );

/**
 * Unwraps the one field of the answer, so that `userList` gets the same shape for both sides.
 */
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
    // The server no longer counts those that have been accepted here.
    const accepted: number = offset && (yield select(FollowSelectors.selectAcceptedRequestCount));
    // With two entries shown and both accepted, a request for offset 2 asks the server for offset
    // 0. For the first page `accepted` is 0 without a look at the state.
    const filter = toFilter(offset - accepted);
    const answer = yield* wait(
      query(getFollowListQuery.queryFindFollowerRequestByUserId, { filter }, client),
    );
    const page = answer.findFollowerRequestByUserId;
    yield keep(mapV2(page.data, (request) => formatAskingUser(request)));
    // Carries the offset as the screen asked for it. The lowered one could be 0, and the reducer
    // would take the page for a first one.
    yield put(A.getFollowerRequestSuccess({ ...page, offset }));
  },
);

export const getFollowingRequest = routine(
  A.getFollowingRequestRequest,
  A.getFollowingRequestFailed,
  function* (client, { offset = 0 }) {
    // Goes to the server unchanged, unlike the offset for received requests.
    const filter = toFilter(offset);
    const answer = yield* wait(
      query(getFollowListQuery.queryFindFollowingRequestByUserId, { filter }, client),
    );
    const page = answer.findFollowingRequestByUserId;
    yield keep(mapV2(page.data, (request) => formatAskedUser(request)));
    yield put(A.getFollowingRequestSuccess({ ...page, offset }));
  },
);

export const getSuggestUserFollowRequest = routine(
  A.getSuggestUserFollowListRequest,
  A.getSuggestUserFollowListFailed,
  function* (client, { ignoreUserIds = [] }) {
    // There is no offset here: the next page is asked for by naming the users to leave out.
    const filter = { ignoreUserIds, limit: PAGE_LIMIT.SINGLE };
    const answer = yield* wait(query(getFollowListQuery.queryFindUserSuggestForFollow, { filter }, client));
    const { data } = answer.findUserSuggestForFollowV2;
    const followStatusOfMe = FOLLOW_STATUS.NONE;
    // The users are stored with the status NONE, which is set here and not read from the answer.
    yield keep(mapV2(data, ({ id, name, avatar }) => ({ id, name, avatar, followStatusOfMe })));
    yield put(A.getSuggestUserFollowListSuccess({ ignoreUserIds, data }));
  },
);
