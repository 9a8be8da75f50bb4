import type { FeedEntry } from './actions';
import type { CommunityUser } from './formatters';

export const initialState = {
  experiencePostList: [] as FeedEntry[],
  experiencePostLoading: false,
  experiencePostRefreshing: false,

  sharePlanPostList: [] as FeedEntry[],
  sharePlanPostLoading: false,

  reviewPostList: [] as FeedEntry[],
  reviewPostLoading: false,

  /** Posts of followed users, newest first. */
  followingPostList: [] as FeedEntry[],
  /** How many older ones the server still has. */
  followingPostTotalNext: 0,
  followingPostLoading: false,

  /** One for the three searches. */
  loadingSearch: false,
  /** What each of them was asked for last: open screens take the lists in turns. */
  usersSearchText: '',
  postsSearchText: '',
  locationsSearchText: '',
  usersSearch: [] as CommunityUser[],
  totalUsersSearch: 0,
  postsSearch: [] as FeedEntry[],
  totalPostsSearch: 0,
  /** Posts about the places that were found. */
  locationsSearch: [] as FeedEntry[],
  totalLocationsSearch: 0,
};
export type CommunityState = typeof initialState;
