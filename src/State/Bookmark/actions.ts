/*
 * Defines the bookmark actions and the key that tells one list from another. A request carries a
 * search; its answer comes back with the key made from that search, so the reducer can put the
 * page into the right list. Creating and deleting have actions of their own, in which a target is
 * what was saved and `id` is the bookmark.
 */
import { createAction } from '@reduxjs/toolkit';

import type { BOOKMARK_VOUCHER, BookmarkTypes, TAB_BOOKMARK } from '@/Config/bookmarks';

import type { Callback } from '../routine';
import type { VoucherDetailRecord } from '../Voucher/formatters';
import type { LocationBookmarkEntry, PostBookmarkEntry, VoucherBookmarkEntry } from './records';

/** What is saved: one of these ids. */
type BookmarkTarget = {
  postId?: number;
  voucherId?: number;
  whereId?: number;
  foodId?: number;
  drinkId?: number;
  stayId?: number;
  spaId?: number;
};

/** What a list of bookmarks shows. */
export type BookmarkSearch = {
  bookmarkType: BookmarkTypes;
  /**
   * The order counts in the key: the same types in another order name another list.
   */
  typeOfVoucher?: Exclude<BOOKMARK_VOUCHER, 'ALL'>[];
  /**
   * Missing and empty text give the same key, so both share one list.
   */
  keyword?: string;
};
/**
 * A missing offset asks for the first page, as 0 does.
 */
export type BookmarkListRequest = BookmarkSearch & { offset?: number } & Callback;

/** Tells the lists apart. */
export const getBookmarkKey = ({ bookmarkType, typeOfVoucher = [], keyword = '' }: BookmarkSearch) =>
  [bookmarkType, ...typeOfVoucher, keyword].join(' ');

/**
 * `offset` is the one that was asked for and tells a first page from a later one; `count` is the
 * total, not the length of this page.
 */
type Page = { key: string; offset?: number; count: number };

/** `id` is the bookmark's own. */
type DeletedBookmark = {
  id: number;
  /**
   * For a post, the routine looks up which post the bookmark belongs to before it deletes.
   */
  type: TAB_BOOKMARK;
  locationId?: number;
  locationType?: string;
  voucherId?: number;
};

/**
 * Puts the slice name in front, as in `Bookmark/createBookmarkRequest`, so equal names in other
 * slices do not clash.
 */
const on = <Payload = void>(name: string) => createAction<Payload>(`Bookmark/${name}`);

export const BookmarkActions = {
  getLocationBookmarkRequest: on<BookmarkListRequest & { limit?: number }>('getLocationBookmarkRequest'),
  getLocationBookmarkSuccess: on<Page & { listLocationBookmark: LocationBookmarkEntry[] }>(
    'getLocationBookmarkSuccess',
  ),
  getLocationBookmarkFailure: on('getLocationBookmarkFailure'),

  getPostBookmarkRequest: on<BookmarkListRequest>('getPostBookmarkRequest'),
  getPostBookmarkSuccess: on<Page & { listPostBookmark: PostBookmarkEntry[] }>('getPostBookmarkSuccess'),
  getPostBookmarkFailure: on('getPostBookmarkFailure'),

  getVoucherBookmarkRequest: on<BookmarkListRequest>('getVoucherBookmarkRequest'),
  getVoucherBookmarkSuccess: on<
    Page & { listVoucherBookmark: VoucherBookmarkEntry[]; voucherJson: Record<number, VoucherDetailRecord> }
  >('getVoucherBookmarkSuccess'),
  getVoucherBookmarkFailure: on('getVoucherBookmarkFailure'),

  createBookmarkRequest: on<BookmarkTarget & { bookmarkType: TAB_BOOKMARK } & Callback>(
    'createBookmarkRequest',
  ),
  createBookmarkSuccess: on<BookmarkTarget & { bookmarkType: TAB_BOOKMARK }>('createBookmarkSuccess'),
  createBookmarkFailure: on('createBookmarkFailure'),

  deleteBookmarkRequest: on<DeletedBookmark & Callback>('deleteBookmarkRequest'),
  /** `postId` is set where a saved post is no longer saved. */
  deleteBookmarkSuccess: on<DeletedBookmark & { postId?: number }>('deleteBookmarkSuccess'),
  deleteBookmarkFailure: on('deleteBookmarkFailure'),
};
