import type { ValueOf } from './valueOf';
import { LOCATION_TYPE } from './places';

export const LOCATION_TYPE_DROPDOWN = [
  { id: LOCATION_TYPE.WHERE, name: 'location.type.tourist.destination' },
  { id: LOCATION_TYPE.FOOD, name: 'location.type.food' },
  { id: LOCATION_TYPE.DRINK, name: 'location.type.drink' },
  { id: LOCATION_TYPE.STAY, name: 'location.type.stay' },
] as const;

/** The `mode` of a place search. */
export const SEARCH_TYPE_LOCATION = {
  ALL: 'ALL',
  ADMINISTRATIVE_DIVISIONS: 'ADMINISTRATIVE_DIVISIONS',
  PLACES: 'PLACES',
} as const;
export type SEARCH_TYPE_LOCATION = ValueOf<typeof SEARCH_TYPE_LOCATION>;

/** The `reviewType` of a place search on a map. */
export const SEARCH_REVIEW_LOCATION = {
  ALL: 'ALL',
  BOOKMARK: 'BOOKMARK',
  CHECK_IN: 'CHECKIN',
} as const;
export type SEARCH_REVIEW_LOCATION = ValueOf<typeof SEARCH_REVIEW_LOCATION>;

export const LOCATION_TAB = {
  ALL: 'ALL',
  VISITED: 'VISITED',
  SAVED: 'SAVED',
} as const;
export type LOCATION_TAB = ValueOf<typeof LOCATION_TAB>;

export const TAB_LOCATION_REVIEW = [
  { id: LOCATION_TAB.ALL, title: 'common.all' },
  { id: LOCATION_TAB.VISITED, title: 'common.visited', icon: 'flag' },
  { id: LOCATION_TAB.SAVED, title: 'common.saved', icon: 'bookmark' },
] as const;

/** A place's reviews: all, or only those with a check-in. */
export const LOCATION_REVIEW_TYPE = {
  ALL: 'ALL',
  HAS_CHECK_IN: 'HAS_CHECK_IN',
} as const;
export type LOCATION_REVIEW_TYPE = ValueOf<typeof LOCATION_REVIEW_TYPE>;

/** Tabs of a personal map and keys of its lists. */
export const MY_MAP_TAB = {
  ALL: 'all',
  WHERE: 'where',
  DRINK: 'drink',
  FOOD: 'food',
  STAY: 'stay',
  SPA: 'spa',
} as const;
export type MY_MAP_TAB = ValueOf<typeof MY_MAP_TAB>;

export const DIRECTION_MODE = {
  DRIVING: 'DRIVING',
  BICYCLING: 'BICYCLING',
  TRANSIT: 'TRANSIT',
  WALKING: 'WALKING',
} as const;
export type DIRECTION_MODE = ValueOf<typeof DIRECTION_MODE>;
