import type { ValueOf } from './valueOf';

export const TAB_COMMUNITY = {
  EXPERIENCE_SHARING: 'EXPERIENCE_SHARING',
  PLAN_SHARING: 'PLAN SHARING',
  LOCATION_RATING: 'LOCATION_RATING',
  FOLLOW: 'FOLLOW',
} as const;
export type TAB_COMMUNITY = ValueOf<typeof TAB_COMMUNITY>;

export const SEARCH_COMMUNITY = {
  SEARCH_USER: 'USER',
  SEARCH_POST: 'SEARCH_POST',
  SEARCH_LOCATION: 'SEARCH_LOCATION',
} as const;
export type SEARCH_COMMUNITY = ValueOf<typeof SEARCH_COMMUNITY>;

/** Positions of the search tabs. */
export enum INDEX_TAB_COMMUNITY {
  SEARCH_USER,
  SEARCH_POST,
  SEARCH_LOCATION,
}

export const CONTRIBUTE_TYPE = {
  WHERE: 'WHERE',
  FOOD: 'FOOD',
  DRINK: 'DRINK',
  STAY: 'STAY',
  SPA: 'SPA',
  POST: 'POST',
  GOODS: 'GOODS',
} as const;
export type CONTRIBUTE_TYPE = ValueOf<typeof CONTRIBUTE_TYPE>;

/** State of a comment that is shown before the server confirms it. */
export const COMMENT_STATUS = {
  POSTING: 'POSTING',
  UPDATING: 'UPDATING',
  POSTED: 'POSTED',
  FAILURE: 'FAILURE',
  /** It failed for good: what it speaks of has been deleted. */
  GONE: 'GONE',
} as const;
export type COMMENT_STATUS = ValueOf<typeof COMMENT_STATUS>;
