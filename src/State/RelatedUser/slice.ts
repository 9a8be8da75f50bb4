import { createReducer } from '@reduxjs/toolkit';

import { peopleList } from '../peopleList';
import { RelatedUserActions as A } from './actions';
import type { RelatedUserEntry } from './formatters';

const initialState = {
  /** A further page is loading. */
  getRelatedUsersLoading: false,
  /** The first page is loading. */
  getRelatedUsersRefreshing: false,
  relatedUserTotal: 0,
  /** The number of all these people, whatever was searched for last. */
  relatedUserTotalOfCurrentUser: 0,
  /** What the list was searched for, when it has been loaded. */
  relatedUserKeyword: undefined as string | undefined,
  relatedUsers: [] as RelatedUserEntry[],
  cachedRelatedUsers: [] as RelatedUserEntry[],
};
type RelatedUserState = typeof initialState;

const users = peopleList<RelatedUserState, RelatedUserEntry>({
  list: 'relatedUsers',
  cached: 'cachedRelatedUsers',
  loading: 'getRelatedUsersLoading',
  refreshing: 'getRelatedUsersRefreshing',
  total: 'relatedUserTotal',
  totalOfAll: 'relatedUserTotalOfCurrentUser',
});

export const RelatedUserReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(A.getRelatedUsersRequest, (state, { payload: { q, offset } }) => {
      users.request(state, { q, offset, isRefresh: !offset });
      // Those that were there before are shown at once.
      if (q === '' && !offset && state.cachedRelatedUsers.length > 0) state.relatedUserKeyword = q;
    })
    .addCase(A.getRelatedUsersSuccess, (state, { payload }) => {
      users.success(state, payload);
      state.relatedUserKeyword = payload.q;
    })
    .addCase(A.getRelatedUsersFailure, (state) => users.failure(state)),
);

type Store = { relatedUser: RelatedUserState };

export const RelatedUsersSelectors = {
  selectRelatedUsers: ({ relatedUser }: Store) => relatedUser.relatedUsers,
  selectRelatedUserKeyword: ({ relatedUser }: Store) => relatedUser.relatedUserKeyword,
  selectRelatedUsersRefreshing: ({ relatedUser }: Store) => relatedUser.getRelatedUsersRefreshing,
  selectRelatedUserTotal: ({ relatedUser }: Store) => relatedUser.relatedUserTotal,
  selectRelatedUserTotalOfCurrentUser: ({ relatedUser }: Store) => relatedUser.relatedUserTotalOfCurrentUser,
};
