import { createAction } from '@reduxjs/toolkit';

import type { Callback } from '../routine';
import type { ServerUserPage } from './formatters';

/** What a feed keeps of a post. */
export type FeedEntry = { id: number; indexAnimation: number; createdAt: string };

/** A further page says what is shown already, in the way of its feed. */
export type FeedRequest = { firstPage?: boolean } & Callback;
/** The server leaves out the posts that are named. */
type CommunityFeedRequest = FeedRequest & { ignorePostIds?: number[] };
/** The server goes on with what is older than the last post. */
type FollowingFeedRequest = FeedRequest & { createdAtLt?: string };
/** `totalNext` counts what the server still has; it is told for the posts of followed users only. */
export type FeedPage = { firstPage?: boolean; data: FeedEntry[]; totalNext?: number };

export type SearchRequest = { input: { q: string; limit?: number; offset?: number } } & Callback;
export type FoundPosts = { listPost: FeedEntry[]; count: number; offset: number };

const on = <Payload = void>(name: string) => createAction<Payload>(`Community/${name}`);

export const CommunityActions = {
  getExperiencePostListRequest: on<CommunityFeedRequest>('getExperiencePostListRequest'),
  getExperiencePostListSuccess: on<FeedPage>('getExperiencePostListSuccess'),
  getSharePlanPostListRequest: on<CommunityFeedRequest>('getSharePlanPostListRequest'),
  getSharePlanPostListSuccess: on<FeedPage>('getSharePlanPostListSuccess'),
  getReviewPostListRequest: on<CommunityFeedRequest>('getReviewPostListRequest'),
  getReviewPostListSuccess: on<FeedPage>('getReviewPostListSuccess'),
  getFollowingPostListRequest: on<FollowingFeedRequest>('getFollowingPostListRequest'),
  getFollowingPostListSuccess: on<FeedPage>('getFollowingPostListSuccess'),

  searchUsersRequest: on<SearchRequest>('searchUsersRequest'),
  searchUsersSuccess: on<{ searchUsersCommunity: ServerUserPage; offset: number }>('searchUsersSuccess'),
  searchPostsRequest: on<SearchRequest>('searchPostsRequest'),
  searchPostsSuccess: on<FoundPosts>('searchPostsSuccess'),
  searchLocationsRequest: on<SearchRequest>('searchLocationsRequest'),
  searchLocationsSuccess: on<FoundPosts>('searchLocationsSuccess'),
};
