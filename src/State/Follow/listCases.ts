/*
 * Puts loaded pages into the follow state. Followers and follows are kept per user, while a search
 * has one list for each side; requests and suggestions go through `pagedList`, which also handles
 * their loading flags. In all of them a first page is told apart from a later one, and the
 * server's count replaces the total held so far.
 */
import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { addPage, pagedList } from '../pagedList';
import { FollowActions as A } from './actions';
import { formatFollow, formatFollowRequest } from './formatters';
import type { FollowRequestEntry, FollowUserEntry } from './records';
import type { FollowState } from './state';

type Builder = ActionReducerMapBuilder<FollowState>;

/**
 * `side` is built into the names of actions and state fields: 'Follower' gives
 * `getFollowerListSuccess`, `totalFollower` and `totalFollowerSearch`. A field or action that is
 * renamed on one side only breaks this pattern.
 */
const addUserListCases = (
  builder: Builder,
  side: 'Follower' | 'Following',
  list: 'followerList' | 'followingList',
  searchList: 'followerSearchList' | 'followingSearchList',
  searchKey: 'followerSearchKey' | 'followingSearchKey',
) =>
  builder
    .addCase(A[`get${side}ListSuccess`], (state, { payload: { offset, count, data, currentUser } }) => {
      // Offset 0 marks the first page. Pages may overlap when people were added in between: 41, 42
      // followed by 42, 43 end as 41, 42, 43.
      state[list][currentUser] = addPage(state[list][currentUser], formatFollow(data), offset === 0);
      state[`total${side}`][currentUser] = count;
    })
    .addCase(A[`get${side}SearchListSuccess`], (state, { payload: { offset, count, data, key } }) => {
      // One list serves all searches of this side, so the key is kept beside it to tell whose list
      // was searched and for which text.
      state[searchKey] = key;
      state[searchList] = addPage(state[searchList], formatFollow(data), offset === 0);
      state[`total${side}Search`] = count;
    })
    .addCase(A[`clearData${side}Search`], (state) => {
      state[searchKey] = '';
      state[searchList] = [];
      state[`total${side}Search`] = 0;
    });

const received = pagedList<FollowState, FollowRequestEntry>({
  list: 'followerRequest',
  loading: 'loadingFollowerRequest',
  total: 'totalFollowerRequest',
});
const sent = pagedList<FollowState, FollowRequestEntry>({
  list: 'followingRequest',
  loading: 'loadingFollowingRequest',
  total: 'totalFollowingRequest',
});
/**
 * Suggestions come without a count, so there is no total to keep.
 */
const suggested = pagedList<FollowState, FollowUserEntry>({
  list: 'suggestUserFollowList',
  loading: 'loadingSuggestUserFollowList',
});

/** The pages of all lists. */
export const addListCases = (builder: Builder) => {
  // Both sides behave alike and differ only in the fields they fill.
  addUserListCases(builder, 'Follower', 'followerList', 'followerSearchList', 'followerSearchKey');
  addUserListCases(builder, 'Following', 'followingList', 'followingSearchList', 'followingSearchKey');
  builder
    .addCase(A.getFollowerRequestRequest, (state) => received.request(state))
    .addCase(A.getFollowerRequestSuccess, (state, { payload: { offset, count, data } }) =>
      received.success(state, { isFirst: offset === 0, data: formatFollowRequest(data), total: count }),
    )
    .addCase(A.getFollowerRequestFailed, (state) => received.failure(state))

    .addCase(A.getFollowingRequestRequest, (state) => sent.request(state))
    .addCase(A.getFollowingRequestSuccess, (state, { payload: { offset, count, data } }) =>
      sent.success(state, { isFirst: offset === 0, data: formatFollowRequest(data), total: count }),
    )
    .addCase(A.getFollowingRequestFailed, (state) => sent.failure(state))

    .addCase(A.getSuggestUserFollowListRequest, (state) => suggested.request(state))
    .addCase(A.getSuggestUserFollowListSuccess, (state, { payload: { ignoreUserIds, data } }) =>
      suggested.success(state, { isFirst: !ignoreUserIds?.length, data: formatFollow(data) }),
    )
    .addCase(A.getSuggestUserFollowListFailed, (state) => suggested.failure(state));
};
