import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { STORED_FEED_POSTS } from '@/Config/paging';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { COMMUNITY_PERSIST_KEY } from '@/Config/storageKeys';

import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { persistSlice } from '../persistence';
import { PostActions } from '../Post/actions';
import { CommunityActions as A, type FeedEntry } from './actions';
import { addSearchCases } from './searchCases';
import { initialState, type CommunityState } from './state';

type Builder = ActionReducerMapBuilder<CommunityState>;

const feeds = [
  {
    list: pagedList<CommunityState, FeedEntry>({
      list: 'experiencePostList',
      loading: 'experiencePostLoading',
      refreshing: 'experiencePostRefreshing',
    }),
    request: A.getExperiencePostListRequest,
    success: A.getExperiencePostListSuccess,
    failure: A.getExperiencePostListFailure,
  },
  {
    list: pagedList<CommunityState, FeedEntry>({
      list: 'sharePlanPostList',
      loading: 'sharePlanPostLoading',
    }),
    request: A.getSharePlanPostListRequest,
    success: A.getSharePlanPostListSuccess,
    failure: A.getSharePlanPostListFailure,
  },
  {
    list: pagedList<CommunityState, FeedEntry>({ list: 'reviewPostList', loading: 'reviewPostLoading' }),
    request: A.getReviewPostListRequest,
    success: A.getReviewPostListSuccess,
    failure: A.getReviewPostListFailure,
  },
  {
    list: pagedList<CommunityState, FeedEntry>({
      list: 'followingPostList',
      loading: 'followingPostLoading',
      total: 'followingPostTotalNext',
    }),
    request: A.getFollowingPostListRequest,
    success: A.getFollowingPostListSuccess,
    failure: A.getFollowingPostListFailure,
  },
];

const addFeedCases = (builder: Builder) => {
  for (const { list, request, success, failure } of feeds)
    builder
      .addCase(request, (state, { payload }) => list.request(state, { isRefresh: payload.isRefresh }))
      .addCase(success, (state, { payload: { firstPage, data, totalNext } }) =>
        list.success(state, { isFirst: firstPage, data, total: totalNext }),
      )
      .addCase(failure, (state) => list.failure(state));
};

/** The feed that a post of each type belongs to; other posts are in none. */
const FEEDS: Partial<Record<POST_TYPE, 'experiencePostList' | 'sharePlanPostList' | 'reviewPostList'>> = {
  [POST_TYPE.EXPERIENCE]: 'experiencePostList',
  [POST_TYPE.SHARE_PLAN]: 'sharePlanPostList',
  [POST_TYPE.REVIEW]: 'reviewPostList',
};

const addPostCases = (builder: Builder) =>
  builder
    .addCase(
      PostActions.createPostSuccess,
      (state, { payload: { post, showOnMode, indexAnimation = 0 } }) => {
        const feed = FEEDS[post.postType];
        if (!feed || showOnMode === SHOW_ON_MODE.PROFILE || showOnMode === SHOW_ON_MODE.NONE) return;
        const { id, createdAt } = post;
        state[feed] = [{ id, indexAnimation, createdAt }, ...state[feed].filter((entry) => entry.id !== id)];
      },
    )
    .addCase(PostActions.deletePostSuccess, (state, { payload: { postId, postType } }) => {
      for (const feed of ['followingPostList', FEEDS[postType]] as const)
        if (feed) state[feed] = state[feed].filter(({ id }) => id !== postId);
    });

const STORED_FEEDS = [
  'experiencePostList',
  'sharePlanPostList',
  'reviewPostList',
  'followingPostList',
] as const;

/** A launch begins with the top of each feed: the posts further down are not stored. */
const top = (feed: FeedEntry[]) => feed.slice(0, STORED_FEED_POSTS);

export const CommunityReducer = persistSlice(
  COMMUNITY_PERSIST_KEY,
  [...STORED_FEEDS, 'followingPostTotalNext'],
  createReducer(initialState, (builder) => {
    addFeedCases(builder);
    addSearchCases(builder);
    addPostCases(builder);
    addLoadingFlags(builder, {
      loadingSearch: [A.searchUsersRequest, A.searchPostsRequest, A.searchLocationsRequest],
    });
  }),
  {
    ...Object.fromEntries(STORED_FEEDS.map((feed) => [feed, top])),
    followingPostTotalNext: (total, { followingPostList: feed }) => total + feed.length - top(feed).length,
  },
);
