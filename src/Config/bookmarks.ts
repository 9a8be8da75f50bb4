/*
 * Describes the bookmark filters: the tabs, the narrower choices under each tab, and the rows that
 * show them with a title key. The location and post choices carry the same strings as
 * `BookmarkTypes`, so a chosen id can serve as such a type unchanged. Voucher choices have codes
 * of their own.
 */
import type { ValueOf } from './valueOf';
import { LOCATION_KEY } from './places';

/** What a list of bookmarks may be narrowed to. */
export const BookmarkTypes = {
  POST_ALL: 'POST_ALL',
  POST_EXPERIENCE: 'POST_EXPERIENCE',
  POST_SHARE_PLAN: 'POST_SHARE_PLAN',
  POST_REVIEW: 'POST_REVIEW',
  POST_SHARED: 'POST_SHARED',
  POST_MY_MAP: 'POST_MY_MAP',
  LOCATION_ALL: 'LOCATION_ALL',
  LOCATION_WHERE: 'LOCATION_WHERE',
  LOCATION_FOOD: 'LOCATION_FOOD',
  LOCATION_DRINK: 'LOCATION_DRINK',
  LOCATION_STAY: 'LOCATION_STAY',
  LOCATION_SPA: 'LOCATION_SPA',
  VOUCHER: 'VOUCHER',
} as const;
export type BookmarkTypes = ValueOf<typeof BookmarkTypes>;

export const TAB_BOOKMARK = {
  LOCATION: 'LOCATION',
  POST: 'POST',
  VOUCHER: 'VOUCHER',
} as const;
export type TAB_BOOKMARK = ValueOf<typeof TAB_BOOKMARK>;

/**
 * Short names for the `LOCATION_` values of `BookmarkTypes`. The strings are written out again, so
 * a change has to be made in both.
 */
export const BOOKMARK_LOCATION = {
  ALL: 'LOCATION_ALL',
  WHERE: 'LOCATION_WHERE',
  STAY: 'LOCATION_STAY',
  FOOD: 'LOCATION_FOOD',
  DRINK: 'LOCATION_DRINK',
  SPA: 'LOCATION_SPA',
} as const;
export type BOOKMARK_LOCATION = ValueOf<typeof BOOKMARK_LOCATION>;

/**
 * The array order is the order of the rows, and differs from `BookmarkTypes`: the hotel row comes
 * before restaurant and drink.
 */
export const TAB_BOOKMARK_LOCATION = [
  { id: BOOKMARK_LOCATION.ALL, title: 'common.all' },
  { id: BOOKMARK_LOCATION.WHERE, title: 'common.site' },
  { id: BOOKMARK_LOCATION.STAY, title: 'common.hotel' },
  { id: BOOKMARK_LOCATION.FOOD, title: 'common.restaurant' },
  { id: BOOKMARK_LOCATION.DRINK, title: 'common.drink' },
  { id: BOOKMARK_LOCATION.SPA, title: 'common.spa.massage' },
] as const;

/**
 * Four of the post types only; `POST_SHARED` and `POST_MY_MAP` are no choices here.
 */
export const BOOKMARK_POST = {
  ALL: 'POST_ALL',
  EXPERIENCE: 'POST_EXPERIENCE',
  SHARE_PLAN: 'POST_SHARE_PLAN',
  REVIEW: 'POST_REVIEW',
} as const;
export type BOOKMARK_POST = ValueOf<typeof BOOKMARK_POST>;

export const TAB_BOOKMARK_POST = [
  { id: BOOKMARK_POST.ALL, title: 'common.all' },
  { id: BOOKMARK_POST.EXPERIENCE, title: 'common.exp' },
  { id: BOOKMARK_POST.SHARE_PLAN, title: 'common.schedule' },
  { id: BOOKMARK_POST.REVIEW, title: 'common.rating' },
] as const;

/**
 * These values have no prefix and are not `BookmarkTypes`, which knows vouchers only as the single
 * `VOUCHER`. 'FOOD' here is therefore not 'LOCATION_FOOD'.
 */
export const BOOKMARK_VOUCHER = {
  ALL: 'ALL',
  WHERE: 'WHERE',
  STAY: 'STAY',
  FOOD: 'FOOD',
  DRINK: 'DRINK',
  SPA: 'SPA',
  OTHER: 'OTHER',
} as const;
export type BOOKMARK_VOUCHER = ValueOf<typeof BOOKMARK_VOUCHER>;

export const TAB_BOOKMARK_VOUCHER = [
  { id: BOOKMARK_VOUCHER.ALL, title: 'common.all', iconName: 'ticket-sale-outline' },
  { id: BOOKMARK_VOUCHER.WHERE, title: 'common.site', iconName: 'pin-outline' },
  { id: BOOKMARK_VOUCHER.STAY, title: 'common.hotel', iconName: 'buildings-outline' },
  { id: BOOKMARK_VOUCHER.FOOD, title: 'common.restaurant', iconName: 'chef-hat-outline' },
  { id: BOOKMARK_VOUCHER.DRINK, title: 'common.drink', iconName: 'tea-cup-outline' },
  { id: BOOKMARK_VOUCHER.SPA, title: 'common.spa.massage', iconName: 'leaf-outline' },
  { id: BOOKMARK_VOUCHER.OTHER, title: 'common.other', iconName: 'widget-add-outline' },
] as const;

/**
 * Leads from a place's kind to its bookmark type: `LOCATION_KEY.FOOD` gives 'LOCATION_FOOD'.
 * `LOCATION_ALL` and `LOCATION_SPA` are not reached through it.
 */
export const TargetBookmarkTypeJsonByLocationKey = {
  [LOCATION_KEY.WHERE]: BookmarkTypes.LOCATION_WHERE,
  [LOCATION_KEY.FOOD]: BookmarkTypes.LOCATION_FOOD,
  [LOCATION_KEY.DRINK]: BookmarkTypes.LOCATION_DRINK,
  [LOCATION_KEY.STAY]: BookmarkTypes.LOCATION_STAY,
} as const;
