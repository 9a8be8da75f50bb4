import type { ApolloClient } from '@apollo/client';
import { put, select } from 'redux-saga/effects';

import { FOLLOW_STATUS } from '@/Config/follow';
import { followUserMutation, getFollowListQuery } from '@/Services/documents';
import { mutate, query } from '@/Services/graphql/requests';
import { checkIsGone } from '@/Utils/tellFailure';

import { inTurn } from '../inTurn';
import { ProfileActions, ProfileSelectors, type UserRecord } from '../Profile';
import { remove } from '../remove';
import { routine, wait, type Steps } from '../routine';
import { FollowActions as A, type FollowPair } from './actions';
import type { FollowRequestEntry } from './records';
import { FollowSelectors } from './slice';

type Change = (typeof followUserMutation)[keyof typeof followUserMutation];

/** Also fails when the service answers that it has not made the change. An empty answer counts as done. */
const change = (mutation: Change, followingId: number, client: ApolloClient) =>
  inTurn(`follow ${followingId}`, async () => {
    const [result] = Object.values(await mutate(mutation, { followingId }, client));
    if (result?.success === false) throw new Error(result.message ?? 'The follow change was refused');
    return true;
  });

/**
 * The numbers of both change. What was read of them meanwhile may have counted the change or not, so that they are
 * asked for anew where they are known.
 */
function* readNumbers({ followingId, userId }: FollowPair): Steps<void> {
  for (const id of [userId, followingId]) {
    const user: UserRecord | undefined = yield select(ProfileSelectors.selectUserById(id));
    if (user?.totalFollower !== undefined) yield put(ProfileActions.getProfileRequest({ id }));
  }
}

export const followUser = routine(
  A.followUser,
  undefined,
  function* (client, { followingId, shouldHandleFollowBack }) {
    yield* wait(change(followUserMutation.mutationFollowUser, followingId, client));
    // Ceasing to follow them had failed: no request waits for their answer.
    const isStillFollowed: boolean = yield select(ProfileSelectors.selectIsStillFollowed(followingId));
    if (!isStillFollowed) yield put(A.followUserSuccess({ shouldHandleFollowBack, data: { followingId } }));
  },
);

export const unFollowUser = routine(
  A.unFollowUser,
  undefined,
  function* (client, { followingId, userId, followStatus }) {
    const success = yield* wait(change(followUserMutation.mutationUnFollowUser, followingId, client));
    yield put(A.unFollowUserSuccess({ followingId }));
    if (followStatus === FOLLOW_STATUS.ACCEPTED) yield* readNumbers({ followingId, userId });
    return success;
  },
);

export const acceptFollowUser = routine(
  A.acceptFollowUser,
  A.acceptFollowUserFailed,
  function* (client, { followingId, userId }) {
    try {
      const success = yield* wait(change(followUserMutation.mutationAcceptFollow, followingId, client));
      yield put(A.acceptFollowUserSuccess({ followingId, userId }));
      yield* readNumbers({ followingId, userId });
      return success;
    } catch (error) {
      // They have taken it back.
      if (checkIsGone(error)) yield put(A.removeFollowerRequest({ userId: followingId }));
      throw error;
    }
  },
);

export const rejectFollowUser = routine(
  A.rejectFollower,
  A.rejectFollowerFailed,
  function* (client, { followingId, userId }) {
    const requests: FollowRequestEntry[] = yield select(FollowSelectors.selectFollowerRequest);
    const wasRequest = requests.some((request) => request.userId === followingId && !request.showFollowBack);
    yield* remove(change(followUserMutation.mutationRejectFollower, followingId, client));
    yield put(A.rejectFollowerSuccess({ followingId, userId, wasRequest }));
    yield* readNumbers({ followingId, userId });
    return true;
  },
);

export const checkFollow = routine(
  A.getFollow,
  A.getFollowFailed,
  function* (client, { where }) {
    const answer = yield* wait(query(getFollowListQuery.queryGetFollow, { filter: { where } }, client));
    yield put(A.getFollowSuccess());
    return answer.getFollow?.followStatus;
  },
  ({ where }) => where.followingId,
);
