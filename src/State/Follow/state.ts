import type { FollowRequestEntry, FollowUserEntry } from './records';

export const initialState = {
  /* Followers and follows of each user, by the user's id. */
  loadingFollowerList: false,
  followerList: {} as Record<number, FollowUserEntry[]>,
  totalFollower: {} as Record<number, number>,
  loadingFollowingList: false,
  followingList: {} as Record<number, FollowUserEntry[]>,
  totalFollowing: {} as Record<number, number>,

  /* One search at a time, whosever list it looks through. */
  followerSearchList: [] as FollowUserEntry[],
  totalFollowerSearch: 0,
  /** Whose list was searched, and for what. */
  followerSearchKey: '',
  followingSearchList: [] as FollowUserEntry[],
  totalFollowingSearch: 0,
  followingSearchKey: '',

  loadingFollowerRequest: false,
  /** Received by the signed-in user, the newest first; accepted ones stay while they offer a follow-back. */
  followerRequest: [] as FollowRequestEntry[],
  /** Those that still wait for an answer. */
  totalFollowerRequest: 0,
  loadingFollowingRequest: false,
  /** Sent by the signed-in user, the newest first. */
  followingRequest: [] as FollowRequestEntry[],
  totalFollowingRequest: 0,

  loadingSuggestUserFollowList: false,
  suggestUserFollowList: [] as FollowUserEntry[],
  /** The relation to one user is being asked for. */
  followLoading: false,
};
export type FollowState = typeof initialState;
