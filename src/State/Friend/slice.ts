/*
 * Holds the friend list, its totals and its loading flags, and leaves each transition to the
 * shared `peopleList` helper. The selectors read from the key `friend`, where the reducer has to
 * be mounted.
 */
import { createReducer } from '@reduxjs/toolkit';

import { peopleList } from '../peopleList';
import { FriendActions as A } from './actions';
import type { FriendEntry } from './formatters';

const initialState = {
  getFriendListLoading: false,
  getFriendListRefreshing: false,
  friendTotal: 0,
  /** The number of all friends, whatever was searched for last. */
  friendTotalOfCurrentUser: 0,
  friendList: [] as FriendEntry[],
  cachedFriendList: [] as FriendEntry[],
};
type FriendState = typeof initialState;

/**
 * The helper finds its fields by these names, so renaming one in `initialState` means renaming it
 * here too.
 */
const friends = peopleList<FriendState, FriendEntry>({
  list: 'friendList',
  cached: 'cachedFriendList',
  loading: 'getFriendListLoading',
  refreshing: 'getFriendListRefreshing',
  total: 'friendTotal',
  totalOfAll: 'friendTotalOfCurrentUser',
});

/**
 * The arrows return whatever the helper returns. Immer accepts either a changed draft or a new
 * state from a case, but not both at once.
 */
export const FriendReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getFriendListRequest, (state, { payload }) => friends.request(state, payload))
    .addCase(A.getFriendListSuccess, (state, { payload }) => friends.success(state, payload))
    .addCase(A.getFriendListFailure, (state) => friends.failure(state)),
);

type Store = { friend: FriendState };

export const FriendSelectors = {
  selectFriendList: ({ friend }: Store) => friend.friendList,
  selectFriendListLoading: ({ friend }: Store) => friend.getFriendListLoading,
  selectFriendTotal: ({ friend }: Store) => friend.friendTotal,
  selectFriendTotalOfCurrentUser: ({ friend }: Store) => friend.friendTotalOfCurrentUser,
};
