/*
 * Joins the cases for lists, changes and loading flags into one reducer and offers the selectors
 * over its state. The selectors read from the key `follow`, so the reducer has to be mounted
 * there. Some take the store directly, while those about one user's lists take the user's id first
 * and return the selector.
 */
import { createReducer } from '@reduxjs/toolkit';

import { addLoadingFlags } from '../loadingFlags';
import { FollowActions as A } from './actions';
import { addChangeCases } from './changeCases';
import { addListCases } from './listCases';
import { initialState, type FollowState } from './state';

export const FollowReducer = createReducer(initialState, (builder) => {
  // Redux Toolkit throws when `addCase` follows `addMatcher`, so a helper that adds plain cases
  // must stay ahead of one that adds matchers.
  addListCases(builder);
  addChangeCases(builder);
  addLoadingFlags(builder, {
    followLoading: A.getFollow,
    loadingFollowerList: A.getFollowerListRequest,
    loadingFollowingList: A.getFollowingListRequest,
  });
});

type Store = { follow: FollowState };
/**
 * Hands out the stored value itself, so its reference changes only when the reducer replaces that
 * field.
 */
const field =
  <Name extends keyof FollowState>(name: Name) =>
  ({ follow }: Store) =>
    follow[name];
/** Null where the user's list was never loaded. */
const ofUser =
  <Name extends 'followerList' | 'followingList' | 'totalFollower' | 'totalFollowing'>(name: Name) =>
  (userId: number) =>
  ({ follow }: Store): FollowState[Name][number] | null =>
    follow[name][userId] ?? null;

/**
 * A loaded total of 0 stays 0, because `??` in `ofUser` gives way to null for missing values only.
 */
export const FollowSelectors = {
  selectFollowerList: ofUser('followerList'),
  selectTotalFollower: ofUser('totalFollower'),
  selectFollowerSearchList: field('followerSearchList'),
  selectToTalFollowerSearch: field('totalFollowerSearch'),
  selectFollowerSearchKey: field('followerSearchKey'),
  selectLoadingFollowerList: field('loadingFollowerList'),

  selectFollowingList: ofUser('followingList'),
  selectTotalFollowing: ofUser('totalFollowing'),
  selectFollowingSearchList: field('followingSearchList'),
  selectToTalFollowingSearch: field('totalFollowingSearch'),
  selectFollowingSearchKey: field('followingSearchKey'),

  selectFollowerRequest: field('followerRequest'),
  selectTotalFollowerRequest: field('totalFollowerRequest'),
  /** Those among them that wait for no answer any more, and offer to follow back. */
  selectAcceptedRequestCount: ({ follow }: Store) =>
    follow.followerRequest.filter(({ showFollowBack }) => showFollowBack).length,
  selectFollowingRequest: field('followingRequest'),
  selectTotalFollowingRequest: field('totalFollowingRequest'),

  selectSuggestUserFollow: field('suggestUserFollowList'),
};
