import { createAction } from '@reduxjs/toolkit';

import type { Callback } from '../routine';
import type { ServerUserPage } from './formatters';

/** What a feed keeps of a post. */
export type FeedEntry = { id: number; indexAnimation: number; createdAt: string };

/** A refresh sets both flags; a further page says what is shown already, in the way of its feed. */
export type FeedRequest = { isRefresh?: boolean; firstPage?: boolean } & Callback;
/** The server leaves out the posts that are named. */
type CommunityFeedRequest = FeedRequest & { ignorePostIds?: number[] };
/** The server goes on with what is older than the last post. */
type FollowingFeedRequest = FeedRequest & { createdAtLt?: string; limit?: number };
/** `totalNext` counts what the server still has; it is told for the posts of followed users only. */
export type FeedPage = { firstPage?: boolean; data: FeedEntry[]; totalNext?: number };

export type SearchRequest = { input: { q: string; limit?: number; offset?: number } } & Callback;
type FoundPosts = { listPost: FeedEntry[]; count: number; offset: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Community/${name}`);

export const CommunityActions = {
  getExperiencePostListRequest: on<CommunityFeedRequest>('getExperiencePostListRequest'),
  getExperiencePostListSuccess: on<FeedPage>('getExperiencePostListSuccess'),
  getExperiencePostListFailure: on('getExperiencePostListFailure'),

  getSharePlanPostListRequest: on<CommunityFeedRequest>('getSharePlanPostListRequest'),
  getSharePlanPostListSuccess: on<FeedPage>('getSharePlanPostListSuccess'),
  getSharePlanPostListFailure: on('getSharePlanPostListFailure'),

  getReviewPostListRequest: on<CommunityFeedRequest>('getReviewPostListRequest'),
  getReviewPostListSuccess: on<FeedPage>('getReviewPostListSuccess'),
  getReviewPostListFailure: on('getReviewPostListFailure'),

  getFollowingPostListRequest: on<FollowingFeedRequest>('getFollowingPostListRequest'),
  getFollowingPostListSuccess: on<FeedPage>('getFollowingPostListSuccess'),
  getFollowingPostListFailure: on('getFollowingPostListFailure'),

  searchUsersRequest: on<SearchRequest>('searchUsersRequest'),
  searchUsersSuccess: on<{ searchUsersCommunity: ServerUserPage; offset: number }>('searchUsersSuccess'),
  searchUsersFailed: on('searchUsersFailed'),

  searchPostsRequest: on<SearchRequest>('searchPostsRequest'),
  searchPostsSuccess: on<FoundPosts>('searchPostsSuccess'),
  searchPostsFailed: on('searchPostsFailed'),

  searchLocationsRequest: on<SearchRequest>('searchLocationsRequest'),
  searchLocationsSuccess: on<FoundPosts>('searchLocationsSuccess'),
  searchLocationsFailed: on('searchLocationsFailed'),
};
