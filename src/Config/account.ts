/*
 * Constant tables for the account: ways to log in, gender, currency and the reasons for deleting
 * it. Each `as const` object is paired with a type of the same name taken from its values, so one
 * import serves both as value and as type.
 */
import type { ValueOf } from './valueOf';

export const LOGIN_TYPE = {
  FACEBOOK: 'FACEBOOK',
  APPLE: 'APPLE',
  GOOGLE: 'GOOGLE',
  NORMAL: 'NORMAL',
} as const;
export type LOGIN_TYPE = ValueOf<typeof LOGIN_TYPE>;

export const GENDER_TYPE = {
  FEMALE: 'FEMALE',
  MALE: 'MALE',
  OTHER: 'OTHER',
} as const;
export type GENDER_TYPE = ValueOf<typeof GENDER_TYPE>;

/**
 * Keyed by the stored value, so a gender finds its row directly: `GENDER_JSON.MALE.label` is
 * 'common.male'.
 */
export const GENDER_JSON = {
  FEMALE: { value: GENDER_TYPE.FEMALE, label: 'common.female' },
  MALE: { value: GENDER_TYPE.MALE, label: 'common.male' },
  OTHER: { value: GENDER_TYPE.OTHER, label: 'common.other' },
} as const;

/**
 * Fixes the order for a list. The rows are the same objects as in `GENDER_JSON`, not copies.
 */
export const GENDER_LIST = [GENDER_JSON.FEMALE, GENDER_JSON.MALE, GENDER_JSON.OTHER];

/**
 * The same keys as in the price tables of `filters`: `MAXIMUM_FILTER_CURRENCY[CURRENCY_CODE.USD]`
 * is 300.
 */
export const CURRENCY_CODE = {
  VND: 'VND',
  USD: 'USD',
} as const;
export type CURRENCY_CODE = ValueOf<typeof CURRENCY_CODE>;

/** Why a user deletes the account, as the server knows it. */
export const REASON_DELETE_USER = {
  TAKES_TOO_MUCH_TIME: 'TAKES_TOO_MUCH_TIME',
  CONCERNS_ABOUT_PRIVACY: 'CONCERNS_ABOUT_PRIVACY',
  FEEL_UNSAFE: 'FEEL_UNSAFE',
  NOT_USEFUL: 'NOT_USEFUL',
  HACK: 'HACK',
  OTHER: 'OTHER',
} as const;
/**
 * Includes `OTHER`, which has no row in `REASON_LIST`.
 */
export type REASON_DELETE_USER = ValueOf<typeof REASON_DELETE_USER>;

/** The reasons offered. `OTHER` is not among them: a free text stands for it. */
export const REASON_LIST = [
  {
    id: REASON_DELETE_USER.TAKES_TOO_MUCH_TIME,
    label: 'delete.user.reason.take.too.much.time',
    selected: false,
  },
  {
    id: REASON_DELETE_USER.CONCERNS_ABOUT_PRIVACY,
    label: 'delete.user.reason.concerns.about.privacy',
    selected: false,
  },
  { id: REASON_DELETE_USER.FEEL_UNSAFE, label: 'delete.user.reason.feel.unsafe', selected: false },
  { id: REASON_DELETE_USER.NOT_USEFUL, label: 'delete.user.reason.not.useful', selected: false },
  { id: REASON_DELETE_USER.HACK, label: 'delete.user.reason.hack', selected: false },
] as const;

export const TAB_PROFILE_SEARCH_POST = {
  LOCATION: 'LOCATION',
  TIME: 'TIME',
} as const;
export type TAB_PROFILE_SEARCH_POST = ValueOf<typeof TAB_PROFILE_SEARCH_POST>;
