/*
 * Sorts the routines of this slice into reads, writes and standing watchers; `checkFollow` counts
 * as a read although it comes from the module of the changes.
 */
import { acceptFollowUser, checkFollow, followUser, rejectFollowUser, unFollowUser } from './changeRoutines';
import {
  getFollowerList,
  getFollowerRequest,
  getFollowingList,
  getFollowingRequest,
  getSuggestUserFollowRequest,
} from './listRoutines';
import { readChangedUsers } from './watchers';

export const reads = [
  getFollowerList,
  getFollowerRequest,
  getFollowingList,
  getFollowingRequest,
  getSuggestUserFollowRequest,
  checkFollow,
];
export const writes = [followUser, unFollowUser, acceptFollowUser, rejectFollowUser];
export const watchers = [readChangedUsers];
