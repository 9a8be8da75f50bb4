/*
 * Keeps the follow lists, requests and totals in step after a change has gone through, or after a
 * block. Small helpers each alter one list or one total, and the cases combine them, because an
 * entry and its count do not always go together: a request that was accepted may stay on screen
 * though it is no longer counted. Totals never fall below 0. The reducers write to Immer drafts,
 * so the helpers change the state they are given and need not return it.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { FOLLOW_STATUS } from '@/Config/follow';

import { BlockActions } from '../Block/actions';
import { FollowActions as A } from './actions';
import { formatFollowRequest } from './formatters';
import type { FollowUserEntry } from './records';
import type { FollowState } from './state';

/**
 * Made for `filter`: keeps everybody but this user. An entry without an id is kept too.
 */
const isOther =
  (userId: number) =>
  ({ id }: { id?: number }) =>
    id !== userId;

/** A total that was never loaded stays unknown. */
const addToTotal = (totals: Record<number, number>, userId: number, by: number) => {
  const total = totals[userId];
  if (total !== undefined) totals[userId] = Math.max(0, total + by);
};

/**
 * The array is new, but its entries are still Immer drafts, so a flag that a caller sets on one of
 * them lands in the state.
 */
const requestsOf = (state: FollowState, userId: number) =>
  state.followerRequest.filter((request) => request.userId === userId);

/**
 * Leaves the total alone: whether the request still counted is for the caller to decide.
 */
const dropRequestsOf = (state: FollowState, userId: number) => {
  state.followerRequest = state.followerRequest.filter((request) => request.userId !== userId);
};

const answerRequest = (state: FollowState) => {
  state.totalFollowerRequest = Math.max(0, state.totalFollowerRequest - 1);
};

/** A request that was answered already is not counted in the total any more. */
const forgetRequest = (state: FollowState, userId: number) => {
  // Has to look before the entries are dropped. `showFollowBack` marks a request that was accepted
  // and taken off the total then, so counting it again would make the total one too low.
  if (requestsOf(state, userId).some(({ showFollowBack }) => !showFollowBack)) answerRequest(state);
  dropRequestsOf(state, userId);
};

/** Gives whether there was one. */
const dropSentRequest = (state: FollowState, userId: number) => {
  const rest = state.followingRequest.filter(({ following }) => following.id !== userId);
  const wasThere = rest.length < state.followingRequest.length;
  if (wasThere) state.followingRequest = rest;
  return wasThere;
};
const withdrawRequest = (state: FollowState) => {
  // Call it after the entry has been dropped, as the total may not be lower than what is still
  // listed. With 2 left and a total of 2 it stays 2; with none left and a total of 1 it becomes 0.
  state.totalFollowingRequest = Math.max(state.followingRequest.length, state.totalFollowingRequest - 1);
};

/** A block ends what ties the two together, and no list shows them to each other any more. */
const forget = (state: FollowState, userId: number) => {
  const dropFrom = (lists: Record<number, FollowUserEntry[]>, totals: Record<number, number>) => {
    for (const [owner, people] of Object.entries(lists)) {
      const rest = people.filter(isOther(userId));
      // An owner whose loaded list does not show this user keeps both list and total.
      if (rest.length === people.length) continue;
      lists[Number(owner)] = rest;
      addToTotal(totals, Number(owner), -1);
    }
  };
  dropFrom(state.followerList, state.totalFollower);
  dropFrom(state.followingList, state.totalFollowing);
  state.followerSearchList = state.followerSearchList.filter(isOther(userId));
  state.followingSearchList = state.followingSearchList.filter(isOther(userId));
  state.suggestUserFollowList = state.suggestUserFollowList.filter(isOther(userId));

  forgetRequest(state, userId);
  if (dropSentRequest(state, userId)) withdrawRequest(state);
};

/** What follows, refusals, removals and blocks change in the lists. */
export const addChangeCases = (builder: ActionReducerMapBuilder<FollowState>) =>
  builder
    .addCase(A.followUserSuccess, (state, { payload: { shouldHandleFollowBack, data } }) => {
      // Remembered for a later acceptance: a request from somebody the user follows by then needs
      // no follow-back offer.
      for (const request of requestsOf(state, data.followingId)) request.followed = true;
      if (shouldHandleFollowBack) dropRequestsOf(state, data.followingId);
      // The list may have been read since the press.
      if (state.followingRequest.some(({ following }) => following.id === data.followingId)) return;
      state.followingRequest.unshift(...formatFollowRequest([data]));
      state.totalFollowingRequest += 1;
    })
    .addCase(A.unFollowUserSuccess, (state, { payload }) => {
      for (const request of requestsOf(state, payload.followingId)) request.followed = false;
    })
    .addCase(A.requestAccepted, (state, { payload: { followingId, userId } }) => {
      // Only a request that was still listed lowers the total, so a second notice does not count
      // twice.
      if (dropSentRequest(state, followingId)) withdrawRequest(state);
      const followings = state.followingList[userId];
      // A list that was never loaded stays so, and one that was read since knows of it.
      if (!followings || followings.some(({ id }) => id === followingId)) return;
      followings.unshift({ id: followingId });
      addToTotal(state.totalFollowing, userId, 1);
    })
    .addCase(A.acceptFollowUserSuccess, (state, { payload: { followingId, userId } }) => {
      const known = state.followerList[userId] ?? [];
      const followers = known.filter(isOther(followingId));
      state.followerList[userId] = [...followers, { id: followingId }];
      // Equal lengths mean that nobody was filtered out, so this is a new follower. Accepting 5
      // with only 6 listed compares 1 with 1 and adds one; doing it again compares 1 with 2 and
      // adds nothing.
      if (followers.length === known.length) addToTotal(state.totalFollower, userId, 1);
      const requests = requestsOf(state, followingId);
      // Another screen may have shown it too, and have accepted it already.
      if (!requests[0] || requests[0].showFollowBack) return;
      // Somebody the user follows already needs no offer, so the request goes. Otherwise it stays
      // with `showFollowBack`, which also tells later cases that it has been counted off.
      if (requests[0].followed) dropRequestsOf(state, followingId);
      else for (const request of requests) request.showFollowBack = true;
      answerRequest(state);
    })
    .addCase(A.rejectFollowerSuccess, (state, { payload: { followingId, wasRequest } }) => {
      dropRequestsOf(state, followingId);
      // For a follower who is removed there is nothing to count off: a request of theirs that is
      // still shown was counted when it was accepted.
      if (wasRequest) answerRequest(state);
    })
    .addCase(A.removeFollowerRequest, (state, { payload }) => forgetRequest(state, payload.userId))

    .addCase(A.removeFollower, (state, { payload: { followingId, userId } }) => {
      state.followerSearchList = state.followerSearchList.filter(isOther(followingId));
      state.followerList[userId] = (state.followerList[userId] ?? []).filter(isOther(followingId));
      addToTotal(state.totalFollower, userId, -1);
    })
    .addCase(A.removeFollowing, (state, { payload: { followingId, userId, followStatus } }) => {
      dropSentRequest(state, followingId);
      // Only the requests change here, since a request was never in the list of follows.
      // `withdrawRequest` returns nothing, so Immer keeps the changed draft.
      if (followStatus === FOLLOW_STATUS.REQUESTED) return withdrawRequest(state);
      state.followingSearchList = state.followingSearchList.filter(isOther(followingId));
      state.followingList[userId] = (state.followingList[userId] ?? []).filter(isOther(followingId));
      addToTotal(state.totalFollowing, userId, -1);
    })
    .addCase(A.removeSuggestFollow, (state, { payload }) => {
      state.suggestUserFollowList = state.suggestUserFollowList.filter(isOther(payload.followingId));
    })
    .addCase(BlockActions.blockUserSuccess, (state, { payload: { targetUserId, useUnblockAPI } }) => {
      // The id comes as a string here, and `isOther` compares strictly, so without `Number` nobody
      // would be dropped.
      if (!useUnblockAPI) forget(state, Number(targetUserId));
    });
