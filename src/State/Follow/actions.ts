import { createAction } from '@reduxjs/toolkit';

import type { FOLLOW_STATUS } from '@/Config/follow';

import type { Callback } from '../routine';
import type {
  ServerFollowUser,
  ServerReceivedRequest,
  ServerSentRequest,
  ServerSuggestedUser,
} from './records';

type Search = { /** Whose list was searched, and for what. */ key: string };
export type UserListRequest = { targetUserId: number; offset?: number; q?: string };
export const getSearchKey = ({ targetUserId, q }: UserListRequest) => `${targetUserId} ${q}`;
/** `currentUser` is the one whose list it is. */
type UserPage = { offset: number; count: number; data: ServerFollowUser[] | null; currentUser: number };
type Page<Entry> = { offset: number; count: number; data: Entry[] | null };

/** `userId` is the signed-in user, `followingId` the other one. */
export type FollowPair = { followingId: number; userId: number };
type FollowRequest = FollowPair & { shouldHandleFollowBack?: boolean } & Callback;
/** `followStatus` is how the user stood to the other one before. */
type UnFollowRequest = FollowPair & { followStatus: FOLLOW_STATUS } & Callback<boolean>;
type FollowAnswer = FollowPair & Callback<boolean>;

const on = <Payload = void>(name: string) => createAction<Payload>(`Follow/${name}`);

export const FollowActions = {
  getFollowerListRequest: on<UserListRequest & Callback>('getFollowerListRequest'),
  getFollowerListSuccess: on<UserPage>('getFollowerListSuccess'),
  getFollowerSearchListSuccess: on<UserPage & Search>('getFollowerSearchListSuccess'),
  getFollowerListFailed: on('getFollowerListFailed'),

  getFollowingListRequest: on<UserListRequest & Callback>('getFollowingListRequest'),
  getFollowingListSuccess: on<UserPage>('getFollowingListSuccess'),
  getFollowingSearchListSuccess: on<UserPage & Search>('getFollowingSearchListSuccess'),
  getFollowingListFailed: on('getFollowingListFailed'),

  getFollowerRequestRequest: on<{ offset?: number } & Callback>('getFollowerRequestRequest'),
  getFollowerRequestSuccess: on<Page<ServerReceivedRequest>>('getFollowerRequestSuccess'),
  getFollowerRequestFailed: on('getFollowerRequestFailed'),

  getFollowingRequestRequest: on<{ offset?: number } & Callback>('getFollowingRequestRequest'),
  getFollowingRequestSuccess: on<Page<ServerSentRequest>>('getFollowingRequestSuccess'),
  getFollowingRequestFailed: on('getFollowingRequestFailed'),

  getSuggestUserFollowListRequest: on<{ ignoreUserIds?: number[] } & Callback>(
    'getSuggestUserFollowListRequest',
  ),
  getSuggestUserFollowListSuccess: on<{ ignoreUserIds?: number[]; data: ServerSuggestedUser[] | null }>(
    'getSuggestUserFollowListSuccess',
  ),
  getSuggestUserFollowListFailed: on('getSuggestUserFollowListFailed'),

  /* Each of these four is shown at once, and taken back when it fails. */
  followUser: on<FollowRequest>('followUser'),
  followUserSuccess: on<{ shouldHandleFollowBack?: boolean; data: { followingId: number } }>(
    'followUserSuccess',
  ),

  unFollowUser: on<UnFollowRequest>('unFollowUser'),
  unFollowUserSuccess: on<{ followingId: number }>('unFollowUserSuccess'),

  /** The other one has accepted the user's request. */
  requestAccepted: on<FollowPair>('requestAccepted'),

  acceptFollowUser: on<FollowAnswer>('acceptFollowUser'),
  acceptFollowUserSuccess: on<FollowPair>('acceptFollowUserSuccess'),
  acceptFollowUserFailed: on<FollowAnswer>('acceptFollowUserFailed'),

  /** Refuses a request, or removes a follower. */
  rejectFollower: on<FollowAnswer>('rejectFollower'),
  /** `wasRequest` where a request was refused, which had brought no follower yet. */
  rejectFollowerSuccess: on<FollowPair & { wasRequest: boolean }>('rejectFollowerSuccess'),
  rejectFollowerFailed: on<FollowAnswer>('rejectFollowerFailed'),

  /** Asks how `userId` stands to `followingId`; the callback gets the status. */
  getFollow: on<{ where: FollowPair } & Callback<FOLLOW_STATUS | undefined>>('getFollow'),
  getFollowSuccess: on('getFollowSuccess'),
  getFollowFailed: on('getFollowFailed'),

  removeFollower: on<FollowPair>('removeFollower'),
  /** `followStatus` is the relation before: a request that was never accepted does not count as a follow. */
  removeFollowing: on<FollowPair & { followStatus?: FOLLOW_STATUS }>('removeFollowing'),
  removeSuggestFollow: on<{ followingId: number }>('removeSuggestFollow'),
  clearDataFollowerSearch: on('clearDataFollowerSearch'),
  clearDataFollowingSearch: on('clearDataFollowingSearch'),
  removeFollowerRequest: on<{ userId: number }>('removeFollowerRequest'),
};
