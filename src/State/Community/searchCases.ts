import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { pagedList } from '../pagedList';
import { CommunityActions as A, type FeedEntry } from './actions';
import { formatUser, type CommunityUser } from './formatters';
import type { CommunityState } from './state';

const users = pagedList<CommunityState, CommunityUser>({
  list: 'usersSearch',
  total: 'totalUsersSearch',
});
const postSearches = [
  {
    name: 'postsSearch' as const,
    text: 'postsSearchText' as const,
    total: 'totalPostsSearch' as const,
    request: A.searchPostsRequest,
    success: A.searchPostsSuccess,
  },
  {
    name: 'locationsSearch' as const,
    text: 'locationsSearchText' as const,
    total: 'totalLocationsSearch' as const,
    request: A.searchLocationsRequest,
    success: A.searchLocationsSuccess,
  },
];

/** A new search empties its list at once, also when it asks for the same text again. */
export const addSearchCases = (builder: ActionReducerMapBuilder<CommunityState>) => {
  builder
    .addCase(A.searchUsersRequest, (state, { payload }) => {
      if (!payload.input.offset) state.usersSearch = [];
      state.usersSearchText = payload.input.q;
    })
    .addCase(A.searchUsersSuccess, (state, { payload: { searchUsersCommunity: page, offset } }) =>
      users.success(state, { isFirst: offset === 0, data: formatUser(page.data), total: page.count }),
    );
  for (const { name, text, total, request, success } of postSearches) {
    const posts = pagedList<CommunityState, FeedEntry>({ list: name, total });
    builder
      .addCase(request, (state, { payload }) => {
        if (!payload.input.offset) state[name] = [];
        state[text] = payload.input.q;
      })
      .addCase(success, (state, { payload: { listPost, count, offset } }) =>
        posts.success(state, { isFirst: offset === 0, data: listPost, total: count }),
      );
  }
};
