import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { pagedList } from '../pagedList';
import { CommunityActions as A, type FeedEntry } from './actions';
import { formatUser, type CommunityUser } from './formatters';
import type { CommunityState } from './state';

const users = pagedList<CommunityState, CommunityUser>({
  list: 'usersSearch',
  loading: 'loadingSearch',
  total: 'totalUsersSearch',
});
const postSearches = [
  {
    name: 'postsSearch' as const,
    total: 'totalPostsSearch' as const,
    request: A.searchPostsRequest,
    success: A.searchPostsSuccess,
    failure: A.searchPostsFailed,
  },
  {
    name: 'locationsSearch' as const,
    total: 'totalLocationsSearch' as const,
    request: A.searchLocationsRequest,
    success: A.searchLocationsSuccess,
    failure: A.searchLocationsFailed,
  },
];

/** A new search empties its list at once, also when it asks for the same text again. */
export const addSearchCases = (builder: ActionReducerMapBuilder<CommunityState>) => {
  builder
    .addCase(A.searchUsersRequest, (state, { payload }) => {
      users.request(state);
      if (!payload.input.offset) state.usersSearch = [];
    })
    .addCase(A.searchUsersSuccess, (state, { payload: { searchUsersCommunity: page, offset } }) =>
      users.success(state, { isFirst: offset === 0, data: formatUser(page.data), total: page.count }),
    )
    .addCase(A.searchUsersFailed, (state) => users.failure(state));
  for (const { name, total, request, success, failure } of postSearches) {
    const posts = pagedList<CommunityState, FeedEntry>({ list: name, loading: 'loadingSearch', total });
    builder
      .addCase(request, (state, { payload }) => {
        posts.request(state);
        if (!payload.input.offset) state[name] = [];
      })
      .addCase(success, (state, { payload: { listPost, count, offset } }) =>
        posts.success(state, { isFirst: offset === 0, data: listPost, total: count }),
      )
      .addCase(failure, (state) => posts.failure(state));
  }
};
