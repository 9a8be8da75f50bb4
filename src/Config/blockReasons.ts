/*
 * Holds the reason codes for locking places, item prices, accounts, posts and vouchers, and the
 * text key for each code. A reader picks the table by `REASON_TYPE` from `REASON_CONTENT_BY_TYPE`,
 * then asks it with the code. The page and location lock types at the end stand apart from this
 * path.
 */
import type { ValueOf } from './valueOf';
import { lookup } from './lookup';
import { REASON_REJECT_GOODS_JSON } from './verifyStatus';

/** Reasons of a locked place. */
export const LOCATION_REASON = {
  DUPLICATE: 'DUPLICATE',
  FAKE: 'FAKE',
  POLICY: 'POLICY',
  REPORTED: 'REPORTED',
  SHUTDOWN: 'SHUTDOWN',
} as const;
export type LOCATION_REASON = ValueOf<typeof LOCATION_REASON>;

/**
 * `lookup` takes any string as key, so the compiler does not notice a code of `LOCATION_REASON`
 * without a row here; add to both together. An unknown code gives undefined.
 */
export const LOCATION_REASON_CONTENT = lookup({
  DUPLICATE: 'block.location.duplicate',
  FAKE: 'block.location.fake',
  POLICY: 'block.location.policy',
  REPORTED: 'block.location.reported',
  SHUTDOWN: 'block.location.shutdown',
});

/** Reasons of a locked item price, or a rejected change to one. */
export const GOODS_REASON = {
  DUPLICATE: 'DUPLICATE',
  FAKE: 'FAKE',
  POLICY: 'POLICY',
} as const;
export type GOODS_REASON = ValueOf<typeof GOODS_REASON>;

/**
 * The very table that rejected goods use: a change in `verifyStatus` shows here too.
 */
export const GOODS_REASON_CONTENT = REASON_REJECT_GOODS_JSON;

/** Reasons of a locked account. */
export const BLOCK_USER_REASON = {
  POLICY: 'POLICY',
  SCAM: 'SCAM',
  FAKE: 'FAKE',
} as const;
export type BLOCK_USER_REASON = ValueOf<typeof BLOCK_USER_REASON>;

export const BLOCK_USER_REASON_CONTENT = lookup({
  POLICY: 'sweet.user.community.rules',
  SCAM: 'sweet.user.deceptive',
  FAKE: 'sweet.user.fake',
});

/** Reasons of a locked post. */
export const BLOCK_POST_REASON = {
  POLICY: 'POLICY',
  COPYRIGHT: 'COPYRIGHT',
} as const;
export type BLOCK_POST_REASON = ValueOf<typeof BLOCK_POST_REASON>;

export const BLOCK_POST_REASON_CONTENT = lookup({
  POLICY: 'block.post.policy',
  COPYRIGHT: 'block.post.copyright',
});

/** Reasons of a locked voucher. */
export const BLOCK_BLOCK_REASON = {
  DUPLICATE: 'DUPLICATE',
  FAKE: 'FAKE',
  POLICY: 'POLICY',
  REPORTED: 'REPORTED',
  SHUTDOWN: 'SHUTDOWN',
} as const;
export type BLOCK_BLOCK_REASON = ValueOf<typeof BLOCK_BLOCK_REASON>;

/**
 * Its codes are those of `BLOCK_BLOCK_REASON`.
 */
export const LOCK_VOUCHER_REASON_CONTENT = lookup({
  DUPLICATE: 'block.voucher.duplicate',
  FAKE: 'block.voucher.fake',
  POLICY: 'block.voucher.policy',
  REPORTED: 'block.voucher.reported',
  SHUTDOWN: 'block.voucher.shutdown',
});

/**
 * Numbered by position from 0 to 4: a member put in the middle shifts the numbers after it.
 */
export enum REASON_TYPE {
  LOCATION,
  GOODS,
  BLOCK_USER,
  BLOCK_POST,
  BLOCK_VOUCHER,
}

export const REASON_CONTENT_BY_TYPE = {
  [REASON_TYPE.LOCATION]: LOCATION_REASON_CONTENT,
  [REASON_TYPE.GOODS]: GOODS_REASON_CONTENT,
  [REASON_TYPE.BLOCK_USER]: BLOCK_USER_REASON_CONTENT,
  [REASON_TYPE.BLOCK_POST]: BLOCK_POST_REASON_CONTENT,
  [REASON_TYPE.BLOCK_VOUCHER]: LOCK_VOUCHER_REASON_CONTENT,
} satisfies Record<REASON_TYPE, object>;

export const LOCK_PAGE_TYPES = {
  VIOLATED: 'VIOLATED',
  CHEAT: 'CHEAT',
  FAKE: 'FAKE',
} as const;
export type LOCK_PAGE_TYPES = ValueOf<typeof LOCK_PAGE_TYPES>;

/**
 * Shares no code with `LOCATION_REASON`, so these values find nothing in
 * `LOCATION_REASON_CONTENT`.
 */
export const LOCK_LOCATION_TYPES = {
  VIOLATED: 'VIOLATED',
  LICENSE: 'LICENSE',
} as const;
export type LOCK_LOCATION_TYPES = ValueOf<typeof LOCK_LOCATION_TYPES>;
