/*
 * Follow states and the two directions of a follow list. `FOLLOW_TAB` and `FOLLOW_LIST_TYPE` hold
 * equal strings, so a tab's value also fits as list type.
 */
import type { ValueOf } from './valueOf';

/** The viewer's follow state towards another user. */
export const FOLLOW_STATUS = {
  NONE: 'NONE',
  REQUESTED: 'REQUESTED',
  ACCEPTED: 'ACCEPTED',
} as const;
export type FOLLOW_STATUS = ValueOf<typeof FOLLOW_STATUS>;

export const FOLLOW_LIST_TYPE = {
  FOLLOWER: 'FOLLOWER',
  FOLLOWING: 'FOLLOWING',
} as const;
export type FOLLOW_LIST_TYPE = ValueOf<typeof FOLLOW_LIST_TYPE>;

export const FOLLOW_TAB = {
  FOLLOWER: 'FOLLOWER',
  FOLLOWING: 'FOLLOWING',
} as const;
export type FOLLOW_TAB = ValueOf<typeof FOLLOW_TAB>;
