import type { LocationListEntry } from '../Location/records';

/** A saved place: `id` is the bookmark's. */
export type LocationBookmarkEntry = LocationListEntry;

/** A saved post: `id` is the bookmark's. One that is gone has no `postId`. */
export type PostBookmarkEntry = { id: number; postId?: number };

/** A saved voucher: `id` is the bookmark's. */
export type VoucherBookmarkEntry = {
  id: number;
  voucherId: number;
  indexAnimation: number;
  isGone?: boolean;
};
