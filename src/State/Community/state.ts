import type { FeedEntry } from './actions';
import type { CommunityUser } from './formatters';

export const initialState = {
  experiencePostList: [] as FeedEntry[],
  sharePlanPostList: [] as FeedEntry[],
  reviewPostList: [] as FeedEntry[],
  /** Posts of followed users, newest first. */
  followingPostList: [] as FeedEntry[],
  /** How many older ones the server still has. */
  followingPostTotalNext: 0,

  /** What each of the three searches was asked for last: open screens take the lists in turns. */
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
