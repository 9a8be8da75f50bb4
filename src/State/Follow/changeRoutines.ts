/*
 * Sends follow changes to the server and reports each success to the reducers. The four changes
 * share `change`, which turns a refusal into an error, so that a refused change and a failed call
 * take the same path. Some routines read the state first or afterwards, because the answer does
 * not tell what the change meant for the lists. `checkFollow` changes nothing and only hands a
 * status back.
 */
import type { ApolloClient } from '@apollo/client';
import { put, select } from 'redux-saga/effects';

import { followUserMutation, getFollowListQuery } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { checkIsGone } from '@/Utils/tellFailure';

import { inTurn } from '../inTurn';
import { ProfileSelectors } from '../Profile';
import { remove } from '../remove';
import { routine, wait } from '../routine';
import { FollowActions as A } from './actions';
import type { FollowRequestEntry } from './records';
import { FollowSelectors } from './slice';

type Change = (typeof followUserMutation)[keyof typeof followUserMutation];

/** Also fails when the service answers that it has not made the change. An empty answer counts as done. */
const change = (mutation: Change, followingId: number, client: ApolloClient) =>
  inTurn(`follow ${followingId}`, async () => {
    // The answer has one field, named after the mutation, so its first value is the result
    // whichever of the four was sent.
    const [result] = Object.values(await mutate(mutation, { followingId }, client));
    if (result?.success === false) throw new Error(result.message ?? 'The follow change was refused');
    return true;
  });

export const followUser = routine(
  A.followUser,
  undefined,
  function* (client, { followingId, shouldHandleFollowBack }) {
    yield* wait(change(followUserMutation.mutationFollowUser, followingId, client));
    // Ceasing to follow them had failed: no request waits for their answer.
    const isStillFollowed: boolean = yield select(ProfileSelectors.selectIsStillFollowed(followingId));
    // For example, an unfollow is refused and a follow pressed right after it succeeds: the user
    // has followed them all along, and an entry here would show a request that nobody can accept.
    if (!isStillFollowed) yield put(A.followUserSuccess({ shouldHandleFollowBack, data: { followingId } }));
  },
);

export const unFollowUser = routine(A.unFollowUser, undefined, function* (client, { followingId }) {
  const success = yield* wait(change(followUserMutation.mutationUnFollowUser, followingId, client));
  yield put(A.unFollowUserSuccess({ followingId }));
  return success;
});

export const acceptFollowUser = routine(
  A.acceptFollowUser,
  A.acceptFollowUserFailed,
  function* (client, { followingId, userId }) {
    try {
      const success = yield* wait(change(followUserMutation.mutationAcceptFollow, followingId, client));
      yield put(A.acceptFollowUserSuccess({ followingId, userId }));
      return success;
    } catch (error) {
      // They have taken it back.
      if (checkIsGone(error)) yield put(A.removeFollowerRequest({ userId: followingId }));
      // Thrown on even when the request is gone, so that the acceptance still counts as failed.
      throw error;
    }
  },
);

export const rejectFollowUser = routine(
  A.rejectFollower,
  A.rejectFollowerFailed,
  function* (client, { followingId, userId }) {
    const requests: FollowRequestEntry[] = yield select(FollowSelectors.selectFollowerRequest);
    // Read before the change is sent, while the list still tells the two cases apart: a waiting
    // request has no follow-back offer, whereas one that was accepted belongs to a follower.
    const wasRequest = requests.some((request) => request.userId === followingId && !request.showFollowBack);
    yield* remove(change(followUserMutation.mutationRejectFollower, followingId, client));
    yield put(A.rejectFollowerSuccess({ followingId, userId, wasRequest }));
    return true;
  },
);

export const checkFollow = routine(
  A.getFollow,
  A.getFollowFailed,
  function* (client, { where }) {
    const answer = yield* wait(query(getFollowListQuery.queryGetFollow, { filter: { where } }, client));
    yield put(A.getFollowSuccess());
    // Undefined where the server knows of no relation between the two.
    return answer.getFollow?.followStatus;
  },
  ({ where }) => where.followingId,
);
