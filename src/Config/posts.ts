import type { ValueOf } from './valueOf';

/** Who may see a post or plan. */
export const ACCESS_TYPE = {
  PRIVATE: 'PRIVATE',
  PUBLIC: 'PUBLIC',
  FOLLOW: 'FOLLOW',
} as const;
export type ACCESS_TYPE = ValueOf<typeof ACCESS_TYPE>;

export const ACCESS_TYPES = [
  { id: ACCESS_TYPE.PUBLIC, name: 'common.public', description: 'access.type.public.description' },
  { id: ACCESS_TYPE.FOLLOW, name: 'common.followers', description: 'access.type.follow.description' },
  { id: ACCESS_TYPE.PRIVATE, name: 'common.only.me', description: 'access.type.only.me.description' },
] as const;

export const ACCESS_TYPE_ICON_JSON = {
  PUBLIC: 'earth-1',
  FOLLOW: 'friend',
  PRIVATE: 'person',
} as const;

export const POST_TYPE = {
  EXPERIENCE: 'EXPERIENCE',
  SHARE_PLAN: 'SHARE_PLAN',
  REVIEW: 'REVIEW',
  SHARED: 'SHARED',
  MY_MAP: 'MY_MAP',
} as const;
export type POST_TYPE = ValueOf<typeof POST_TYPE>;

export const POST_TYPE_ICON = {
  SHARED: 'turn-right',
  SHARE_PLAN: 'calendar',
  REVIEW: 'star',
} as const;

/** The sources of the full list of posts. */
export enum POST_LIST_TYPE {
  HOME_INTERESTING_EXPERIENCE,
  HOME_PLAN_FASCINATING,
  PROFILE_POST_ALL,
  FASCINATING_EXPERIENCE_BY_AD_ID,
}

/** Where a new or edited post is shown. */
export const SHOW_ON_MODE = {
  PROFILE: 'PROFILE',
  COMMUNITY: 'COMMUNITY',
  ALL: 'ALL',
  NONE: 'NONE',
} as const;
export type SHOW_ON_MODE = ValueOf<typeof SHOW_ON_MODE>;

export const RESOURCE_TYPE = {
  VIDEO: 'VIDEO',
  IMAGE: 'IMAGE',
} as const;
export type RESOURCE_TYPE = ValueOf<typeof RESOURCE_TYPE>;

export const MENTION_TYPE = {
  USER: 'USER',
  LOCATION: 'LOCATION',
} as const;
export type MENTION_TYPE = ValueOf<typeof MENTION_TYPE>;

/** Progress bar of a new post. During the upload it runs from `UPLOAD_MEDIA` to `PROCESS_MEDIA`. */
export const PROGRESS_STEP = {
  FIRST_PROGRESS: 0.1,
  UPLOAD_MEDIA: 0.2,
  PROCESS_MEDIA: 0.8,
  SUCCESS: 1,
  FINISH: 0,
} as const;
