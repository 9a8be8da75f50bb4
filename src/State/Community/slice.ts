import { createReducer, type ActionReducerMapBuilder } from '@reduxjs/toolkit';

import { STORED_FEED_POSTS } from '@/Config/paging';
import { POST_TYPE, SHOW_ON_MODE } from '@/Config/posts';
import { COMMUNITY_PERSIST_KEY } from '@/Config/storageKeys';

import { addPage } from '../pagedList';
import { persistSlice } from '../persistence';
import { PostActions } from '../Post/actions';
import { CommunityActions as A, type FeedEntry } from './actions';
import { addSearchCases } from './searchCases';
import { initialState, type CommunityState } from './state';

type Builder = ActionReducerMapBuilder<CommunityState>;

const FEEDS = [
  ['experiencePostList', A.getExperiencePostListSuccess],
  ['sharePlanPostList', A.getSharePlanPostListSuccess],
  ['reviewPostList', A.getReviewPostListSuccess],
  ['followingPostList', A.getFollowingPostListSuccess],
] as const;

const addFeedCases = (builder: Builder) => {
  for (const [list, success] of FEEDS)
    builder.addCase(success, (state, { payload: { firstPage, data, totalNext } }) => {
      state[list] = addPage(state[list], data, firstPage);
      if (totalNext !== undefined) state.followingPostTotalNext = totalNext;
    });
};

/** The feed that a post of each type belongs to; other posts are in none. */
const FEED_OF_TYPE: Partial<Record<POST_TYPE, (typeof FEEDS)[number][0]>> = {
  [POST_TYPE.EXPERIENCE]: 'experiencePostList',
  [POST_TYPE.SHARE_PLAN]: 'sharePlanPostList',
  [POST_TYPE.REVIEW]: 'reviewPostList',
};

const FOUND_POSTS = [
  ['postsSearch', 'totalPostsSearch'],
  ['locationsSearch', 'totalLocationsSearch'],
] as const;

const addPostCases = (builder: Builder) =>
  builder
    .addCase(
      PostActions.createPostSuccess,
      (state, { payload: { post, showOnMode, indexAnimation = 0 } }) => {
        const feed = FEED_OF_TYPE[post.postType];
        if (!feed || showOnMode === SHOW_ON_MODE.PROFILE || showOnMode === SHOW_ON_MODE.NONE) return;
        const { id, createdAt } = post;
        state[feed] = [{ id, indexAnimation, createdAt }, ...state[feed].filter((entry) => entry.id !== id)];
      },
    )
    .addCase(PostActions.deletePostSuccess, (state, { payload: { postId } }) => {
      const without = (list: FeedEntry[]) => list.filter(({ id }) => id !== postId);
      for (const [feed] of FEEDS) state[feed] = without(state[feed]);
      for (const [found, total] of FOUND_POSTS) {
        const rest = without(state[found]);
        state[total] -= state[found].length - rest.length;
        state[found] = rest;
      }
    });

const STORED_FEEDS = FEEDS.map(([list]) => list);

/** A launch begins with the top of each feed: the posts further down are not stored. */
const top = (feed: FeedEntry[]) => feed.slice(0, STORED_FEED_POSTS);

export const CommunityReducer = persistSlice(
  COMMUNITY_PERSIST_KEY,
  [...STORED_FEEDS, 'followingPostTotalNext'],
  createReducer(initialState, (builder) => {
    addFeedCases(builder);
    addSearchCases(builder);
    addPostCases(builder);
  }),
  {
    ...Object.fromEntries(STORED_FEEDS.map((feed) => [feed, top])),
    followingPostTotalNext: (total, { followingPostList: feed }) => total + feed.length - top(feed).length,
  },
);
