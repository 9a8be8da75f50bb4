import type { CommunityState } from './state';

type Store = { community: CommunityState };
const field =
  <Name extends keyof CommunityState>(name: Name) =>
  ({ community }: Store) =>
    community[name];

export const CommunitySelectors = {
  getExperiencePostList: field('experiencePostList'),
  getSharePlanPostList: field('sharePlanPostList'),
  getReviewPostList: field('reviewPostList'),
  getFollowingPostList: field('followingPostList'),
  getFollowingPostTotalNext: field('followingPostTotalNext'),
  getUsersSearchText: field('usersSearchText'),
  getPostsSearchText: field('postsSearchText'),
  getLocationsSearchText: field('locationsSearchText'),
  getUsersSearch: field('usersSearch'),
  getTotalUsersSearch: field('totalUsersSearch'),
  getPostsSearch: field('postsSearch'),
  getTotalPostsSearch: field('totalPostsSearch'),
  getLocationsSearch: field('locationsSearch'),
  getTotalLocationsSearch: field('totalLocationsSearch'),
};
