/*
 * Groups the domain's routines by the way they are to be run: readings, session writes, changes
 * that take turns, and watchers that loop by themselves.
 */
import {
  getListPosts,
  getPostAll,
  getPostLocation,
  getPostLocationDetail,
  getPostTime,
  getPostTimeDetail,
  refreshPostGroups,
} from './postListRoutines';
import { getProfile, updateProfile } from './profileRoutines';
import { loginSaga, logoutSaga } from './sessionRoutines';

export const reads = [
  getProfile,
  getPostAll,
  getPostTime,
  getListPosts,
  getPostTimeDetail,
  getPostLocation,
  getPostLocationDetail,
];
export const writes = [loginSaga, logoutSaga];
/** A slow change must not be written over a newer one. */
export const turns = [updateProfile];
export const watchers = [refreshPostGroups];
