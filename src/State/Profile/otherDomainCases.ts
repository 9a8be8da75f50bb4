/*
 * Carries what happens in the follow, block and post domains over to the user records of the
 * profile state. Accepting or rejecting shifts the follower total at once, and the failed action
 * takes that shift back. Follow statuses changed through addEarlyFollows end in setFollowStatus,
 * which also moves the signed-in user's own following total. A block resets both statuses and
 * corrects the totals that depended on them.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { FOLLOW_STATUS } from '@/Config/follow';

import { BlockActions } from '../Block/actions';
import { FollowActions } from '../Follow/actions';
import { addEarlyFollows } from '../Follow/earlyFollows';
import { addPostCases } from './postCases';
import { mergeUser, type ProfileState } from './state';

type Builder = ActionReducerMapBuilder<ProfileState>;

/**
 * A missing total counts as 0, so the first +1 stores 1.
 */
const addToCount = (
  state: ProfileState,
  userId: number,
  count: 'totalFollower' | 'totalFollowing',
  by: number,
) => mergeUser(state, userId, { [count]: (state.objectUsers[userId]?.[count] ?? 0) + by });

const addFollowCases = (builder: Builder) => {
  builder
    .addCase(FollowActions.unFollowUser, (state, { payload: { followingId, followStatus } }) => {
      // The screen may know it from an answer of its own.
      if (!state.earlyFollows[followingId]?.waiting)
        mergeUser(state, followingId, { followStatusOfMe: followStatus });
    })
    .addCase(FollowActions.acceptFollowUser, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', 1),
    )
    .addCase(FollowActions.acceptFollowUserFailed, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', -1),
    )
    .addCase(FollowActions.rejectFollower, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', -1),
    )
    .addCase(FollowActions.rejectFollowerSuccess, (state, { payload }) => {
      // The rejectFollower case has already taken one off. A mere request was not part of the
      // total, so it is given back here: 10 goes to 9 and returns to 10, while a real follower
      // leaves it at 9.
      if (payload.wasRequest) addToCount(state, payload.userId, 'totalFollower', 1);
    })
    .addCase(FollowActions.rejectFollowerFailed, (state, { payload }) =>
      addToCount(state, payload.userId, 'totalFollower', 1),
    );
};

/** What the signed-in user follows counts for them once it is accepted. */
const setFollowStatus = (
  state: ProfileState,
  userId: number,
  next?: FOLLOW_STATUS,
  former?: FOLLOW_STATUS,
) => {
  mergeUser(state, userId, { followStatusOfMe: next });
  // The difference is 1 when ACCEPTED is reached, -1 when it is left and 0 for a change between
  // two other statuses, which leaves the total alone.
  const by = Number(next === FOLLOW_STATUS.ACCEPTED) - Number(former === FOLLOW_STATUS.ACCEPTED);
  if (by && state.currentUserId) addToCount(state, state.currentUserId, 'totalFollowing', by);
};

const addFollows = (builder: Builder) =>
  addEarlyFollows(builder, {
    // Object keys are strings, while mergeUser and the records work with numeric ids, hence the
    // conversion.
    find: (state, userId) => ({ state, userId: Number(userId) }),
    read: ({ state, userId }) => state.objectUsers[userId]?.followStatusOfMe,
    show: ({ state, userId }, next, _, former) => setFollowStatus(state, userId, next, former),
  });

/** With a block the service ends what ties the two together. */
const addBlockCases = (builder: Builder) =>
  builder.addCase(BlockActions.blockUserSuccess, (state, { payload: { targetUserId, useUnblockAPI } }) => {
    const id = Number(targetUserId);
    const user = state.objectUsers[id];
    if (useUnblockAPI || !user || !state.currentUserId) return;
    // Both statuses are read before the merge below sets them to NONE. A repeated block of the
    // same user, such as getProfile may report, therefore takes nothing off a second time.
    if (user.followStatusOfMe === FOLLOW_STATUS.ACCEPTED)
      addToCount(state, state.currentUserId, 'totalFollowing', -1);
    if (user.followStatusWithMe === FOLLOW_STATUS.ACCEPTED)
      addToCount(state, state.currentUserId, 'totalFollower', -1);
    mergeUser(state, id, { followStatusOfMe: FOLLOW_STATUS.NONE, followStatusWithMe: FOLLOW_STATUS.NONE });
  });

/** What presses in other domains change about users and the signed-in user's posts. */
export const addOtherDomainCases = (builder: Builder) => {
  addFollowCases(builder);
  addBlockCases(builder);
  addPostCases(builder);
  addFollows(builder);
};
