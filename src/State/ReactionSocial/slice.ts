import { createReducer } from '@reduxjs/toolkit';

import { addEarlyFollows, type EarlyFollows } from '../Follow/earlyFollows';
import { addLoadingFlags } from '../loadingFlags';
import { addPage, pagedList } from '../pagedList';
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
  loadingReactions: false,
  listUserShares: [] as ReactionUserRecord[],
  loadingShares: false,
  countListUserShares: 0,
  earlyFollows: {} as EarlyFollows,
};
type Slice = typeof initialState;
type Store = { reactionSocial: Slice };

const shares = pagedList<Slice, ReactionUserRecord>({
  list: 'listUserShares',
  loading: 'loadingShares',
  total: 'countListUserShares',
});

export const ReactionSocialReducer = createReducer(initialState, (builder) => {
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
    });
  addEarlyFollows(builder, {
    find: (state, userId) => state.listUserShares.find(({ id }) => id === Number(userId)),
    read: (user) => user.followStatus,
    show: (user, status) => {
      user.followStatus = status;
    },
  });
  addLoadingFlags(builder, { loadingReactions: A.getReactionsRequest });
});

export const ReactionSocialSelectors = {
  selectListUserReactions:
    () =>
    ({ reactionSocial }: Store) =>
      reactionSocial.listUserReactions,
  selectLoadingReactions: ({ reactionSocial }: Store) => reactionSocial.loadingReactions,
  selectListUserShares: ({ reactionSocial }: Store) => reactionSocial.listUserShares,
  selectLoadingShares: ({ reactionSocial }: Store) => reactionSocial.loadingShares,
  selectCountListUserShares: ({ reactionSocial }: Store) => reactionSocial.countListUserShares,
};
