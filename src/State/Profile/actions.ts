import { createAction } from '@reduxjs/toolkit';

import type { MediaItem } from '@/Utils/mediaItem';

import type { Callback } from '../routine';
import type {
  AppleAccountInfo,
  BlockInfo,
  PostEntry,
  PostGroup,
  PostGroupEntry,
  ProfileRecord,
  UserRecord,
} from './records';

type LoginPayload = {
  token: string;
  refreshToken: string;
  currentUser: UserRecord & { id: number };
  saveLastUserEmail?: string;
  isSetPassword: boolean;
};

/** Texts as the form sends them; a picked picture is uploaded first. */
export type ProfileChanges = {
  name?: string;
  introduction?: string;
  address?: string;
  gender?: string;
  birthday?: string;
  profession?: string;
  phone?: string;
  bio?: string;
  publicField?: string;
  avatar?: MediaItem;
  cover?: MediaItem;
};
type UpdateProfilePayload = { data: ProfileChanges } & Callback;

type Page<Entry> = { offset: number; count: number; data: Entry[] };
/** `shown` names the days or areas that the groups are of. */
type PostGroupsAnswer = { data: PostGroup[]; isSearch: boolean; shown: string };

/** `listKey` names the open screen that the list is for. */
type PostListRequest = { userId: number; offset: number; createdAtLte?: string; listKey?: string };

const on = <Payload = void>(name: string) => createAction<Payload>(`Profile/${name}`);

export const ProfileActions = {
  login: on<LoginPayload>('login'),
  logout: on<BlockInfo | undefined>('logout'),
  setInfoAccountApple: on<AppleAccountInfo>('setInfoAccountApple'),
  setBlockInfo: on<BlockInfo>('setBlockInfo'),
  renewAccessTokenSuccess: on<{ accessToken: string; refreshToken: string }>('renewAccessTokenSuccess'),
  createNewPasswordSuccess: on('createNewPasswordSuccess'),

  getTokenFbRequest: on('getTokenFbRequest'),
  getTokenFbSuccess: on<string>('getTokenFbSuccess'),
  getTokenFbFailure: on('getTokenFbFailure'),
  /** For every list that holds people: keeps them where all screens find them, before its own success. */
  addUsers: on<{ users: readonly UserRecord[] }>('addUsers'),

  getProfileRequest: on<{ id: number } & Callback>('getProfileRequest'),
  getProfileSuccess: on<ProfileRecord>('getProfileSuccess'),
  getProfileFailure: on<{ id: number }>('getProfileFailure'),

  updateProfileRequest: on<UpdateProfilePayload>('updateProfileRequest'),
  updateProfileSuccess: on<{ data: UserRecord }>('updateProfileSuccess'),
  updateProfileFailure: on<UpdateProfilePayload>('updateProfileFailure'),

  getPostAllRequest: on<{ userId: number; offset: number } & Callback>('getPostAllRequest'),
  getPostAllSuccess: on<{ userId: number } & Page<PostEntry>>('getPostAllSuccess'),
  getPostAllFailure: on<{ userId: number }>('getPostAllFailure'),

  getPostTimeRequest: on<{ offset?: number } & Callback>('getPostTimeRequest'),
  getPostTimeSuccess: on<Page<PostGroupEntry>>('getPostTimeSuccess'),
  getPostTimeFailure: on('getPostTimeFailure'),

  resetPostTimeDetail: on('resetPostTimeDetail'),
  getPostTimeDetailRequest: on<{ startTime: string; endTime: string; isSearch?: boolean } & Callback>(
    'getPostTimeDetailRequest',
  ),
  getPostTimeDetailSuccess: on<PostGroupsAnswer>('getPostTimeDetailSuccess'),
  getPostTimeDetailFailure: on<{ isSearch?: boolean }>('getPostTimeDetailFailure'),

  getPostLocationRequest: on<Callback>('getPostLocationRequest'),
  getPostLocationSuccess: on<{ count: number; data: PostGroupEntry[] }>('getPostLocationSuccess'),
  getPostLocationFailure: on('getPostLocationFailure'),

  resetPostLocationDetail: on('resetPostLocationDetail'),
  getPostLocationDetailRequest: on<{ q: string; isSearch?: boolean } & Callback>(
    'getPostLocationDetailRequest',
  ),
  getPostLocationDetailSuccess: on<PostGroupsAnswer>('getPostLocationDetailSuccess'),
  getPostLocationDetailFailure: on<{ isSearch?: boolean }>('getPostLocationDetailFailure'),

  getListPostProfileRequest: on<PostListRequest & Callback>('getListPostProfileRequest'),
  getListPostProfileSuccess: on<Page<PostEntry>>('getListPostProfileSuccess'),
  getListPostProfileFailure: on('getListPostProfileFailure'),
  /** Leaves the list alone once another screen has asked for its own. */
  clearListPostProfile: on<{ listKey?: string } | undefined>('clearListPostProfile'),
};
