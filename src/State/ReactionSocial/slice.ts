import { createReducer } from '@reduxjs/toolkit';

import { FOLLOW_STATUS } from '@/Config/follow';

import { FollowActions } from '../Follow/actions';
import { addPage, pagedList } from '../pagedList';
import { ProfileActions } from '../Profile/actions';
import { ReactionSocialActions as A } from './actions';
import {
  formatUserReaction,
  formatUserShare,
  ObjectReactions,
  type ReactionKey,
  type ReactionUserRecord,
} from './formatters';

const initialState = {
  listUserReactions: {} as Partial<Record<ReactionKey, ReactionUserRecord[]>>,
  listUserShares: [] as ReactionUserRecord[],
  loadingShares: false,
  countListUserShares: 0,
};
type Slice = typeof initialState;
type Store = { reactionSocial: Slice };

const shares = pagedList<Slice, ReactionUserRecord>({
  list: 'listUserShares',
  loading: 'loadingShares',
  total: 'countListUserShares',
});

const setFollowStatus = (state: Slice, userId: number, followStatus?: FOLLOW_STATUS) => {
  const user = state.listUserShares.find(({ id }) => id === userId);
  if (user) user.followStatus = followStatus;
};

export const ReactionSocialReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getReactionsSuccess, (state, { payload: { type, listUser, offset } }) => {
      const key = type || ObjectReactions.ALL;
      const page = formatUserReaction(listUser);
      state.listUserReactions[key] = addPage(state.listUserReactions[key], page, offset === 0);
    })
    .addCase(A.clearDataReaction, (state) => {
      state.listUserReactions = {};
    })

    .addCase(A.getSharesRequest, (state) => shares.request(state))
    .addCase(A.getSharesSuccess, (state, { payload: { listUser, count, offset } }) =>
      shares.success(state, { isFirst: offset === 0, data: formatUserShare(listUser), total: count }),
    )
    .addCase(A.getSharesFailed, (state) => shares.failure(state))
    .addCase(A.clearDataSharesStatistic, (state) => {
      state.loadingShares = false;
      state.listUserShares = [];
      state.countListUserShares = 0;
    })

    .addCase(FollowActions.followUser, (state, { payload }) =>
      setFollowStatus(state, payload.followingId, FOLLOW_STATUS.REQUESTED),
    )
    .addCase(FollowActions.followUserFailed, (state, { payload }) =>
      setFollowStatus(state, payload.followingId),
    )
    .addCase(FollowActions.unFollowUser, (state, { payload }) => setFollowStatus(state, payload.followingId))
    .addCase(FollowActions.unFollowUserFailed, (state, { payload }) =>
      setFollowStatus(state, payload.followingId, payload.followStatus),
    )
    .addCase(ProfileActions.logout, () => initialState),
);

export const ReactionSocialSelectors = {
  selectListUserReactions:
    () =>
    ({ reactionSocial }: Store) =>
      reactionSocial.listUserReactions,
  selectListUserShares: ({ reactionSocial }: Store) => reactionSocial.listUserShares,
  selectLoadingShares: ({ reactionSocial }: Store) => reactionSocial.loadingShares,
  selectCountListUserShares: ({ reactionSocial }: Store) => reactionSocial.countListUserShares,
};
