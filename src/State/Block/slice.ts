/*
 * Keeps the list of blocked users with its total, and two maps by user id: one says whether a
 * block stands between the two users, the other whether the signed-in user made it. Block actions
 * fill them, and a profile that could be read clears both entries, since that proves there is no
 * block.
 */
import { createReducer } from '@reduxjs/toolkit';

import { pagedList } from '../pagedList';
import { ProfileActions } from '../Profile/actions';
import { BlockActions as A, type BlockedUser } from './actions';

const initialState = {
  loadingGetBlockedUser: false,
  /** The last one changed comes first. */
  blockedUsers: [] as BlockedUser[],
  blockedUserTotal: 0,
  jsonLoadingBlockUser: {} as Record<number | string, boolean>,
  /** Whether a user is blocked for the signed-in one; a missing entry says that nothing is known. */
  jsonBlockedUser: {} as Record<number | string, boolean>,
  /** Those whom the signed-in user has blocked, as far as is known. */
  blockedByMe: {} as Record<number | string, boolean>,
};
type Slice = typeof initialState;
type Store = { block: Slice };

const blockedUsers = pagedList<Slice, BlockedUser>({
  list: 'blockedUsers',
  loading: 'loadingGetBlockedUser',
  total: 'blockedUserTotal',
});

export const BlockReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getBlockedUsersRequest, (state, { payload }) =>
      blockedUsers.request(state, { isRefresh: payload.isRefresh }),
    )
    .addCase(A.getBlockedUsersSuccess, (state, { payload: { isRefresh, data, count } }) => {
      blockedUsers.success(state, { isFirst: isRefresh, data, total: count });
      // Being on this list means that the signed-in user made the block. Entries of users outside
      // the page are kept.
      for (const { id } of data) state.blockedByMe[id] = true;
    })
    .addCase(A.getBlockedUsersFailure, (state) => blockedUsers.failure(state))

    .addCase(A.blockUserRequest, (state, { payload }) => {
      state.jsonLoadingBlockUser[payload.targetUserId] = true;
    })
    .addCase(A.blockUserSuccess, (state, { payload: { targetUserId, useUnblockAPI, isHidden } }) => {
      state.jsonLoadingBlockUser[targetUserId] = false;
      // True after a block, false after its end.
      state.jsonBlockedUser[targetUserId] = !useUnblockAPI;
      // A hidden profile does not tell who blocked whom, so an entry already known is kept and
      // none is made up.
      if (!isHidden) state.blockedByMe[targetUserId] = !useUnblockAPI;
      if (!useUnblockAPI) return;
      // Ids are compared as text, because the target 4 and the listed `4` are the same user.
      const rest = state.blockedUsers.filter(({ id }) => String(id) !== String(targetUserId));
      // Needs the old list, so it comes before the assignment below. With a total of 3 and one
      // entry removed it gives 2; when nobody is removed it stays.
      state.blockedUserTotal -= state.blockedUsers.length - rest.length;
      state.blockedUsers = rest;
    })
    .addCase(A.blockUserFailure, (state, { payload }) => {
      state.jsonLoadingBlockUser[payload.targetUserId] = false;
    })
    // The service shows no profile to those whom its owner has blocked.
    .addCase(ProfileActions.getProfileSuccess, (state, { payload }) => {
      state.jsonBlockedUser[payload.id] = false;
      state.blockedByMe[payload.id] = false;
    }),
);

export const BlockSelectors = {
  selectBlockedUsers: ({ block }: Store) => block.blockedUsers,
  selectBlockedUsersSize: ({ block }: Store) => block.blockedUsers.length,
  selectBlockedUserTotal: ({ block }: Store) => block.blockedUserTotal,
  // Undefined means not known, which callers must keep apart from false.
  selectIsBlockedUser:
    (userId: number | string) =>
    ({ block }: Store): boolean | undefined =>
      block.jsonBlockedUser[userId],
  // Here an unknown user counts as not blocked, unlike in the selector above.
  selectIsBlockedByMe:
    (userId: number | string) =>
    ({ block }: Store) =>
      !!block.blockedByMe[userId],
  selectLoadingBlockUser:
    (userId: number | string) =>
    ({ block }: Store) =>
      !!block.jsonLoadingBlockUser[userId],
};
