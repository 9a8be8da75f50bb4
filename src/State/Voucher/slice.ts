/*
 * Holds the vouchers seen so far and the lists that show them. Lists carry entries with ids while
 * the records lie once in `voucherJson`, so a change to a record shows wherever its voucher is
 * listed. A list answer goes to its paged or keyed list, then its records go through
 * `keepVouchers`. Bookmark successes of another domain reach the records through `toBookmark`, and
 * `earlyBookmarks` keeps them in sight while older answers still arrive. The finished reducer is
 * wrapped for storage, with bounds on what grows.
 */
import { createReducer, current } from '@reduxjs/toolkit';

import { PAGE_LIMIT } from '@/Config/paging';
import { VOUCHER_PERSIST_KEY } from '@/Config/storageKeys';
import { LOCATION_VERIFY_STATUS } from '@/Config/verifyStatus';

import { BookmarkActions } from '../Bookmark/actions';
import { keepRecent, type Bounds } from '../boundedStorage';
import { addConfirmedChange, type EarlyChanges, type OwnChange } from '../earlyChanges';
import { keyedList, type ListEntry } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { mergeRecords } from '../mergeRecords';
import { pagedList } from '../pagedList';
import { persistSlice } from '../persistence';
import { VoucherActions as A } from './actions';
import type { VoucherDetailRecord } from './formatters';

const initialState = {
  voucherJson: {} as Record<number, VoucherDetailRecord>,
  earlyBookmarks: {} as EarlyChanges<boolean>,

  voucherList: [] as ListEntry[],
  voucherTotal: 0,
  voucherLoading: false,
  voucherRefreshing: false,

  /** The signed-in user's own. */
  myVoucherList: [] as ListEntry[],
  myVoucherTotal: 0,
  myVoucherLoading: false,
  myVoucherRefreshing: false,

  /* By the voucher that they are like. */
  sameVoucherListJson: {} as Record<number, ListEntry[]>,
  sameVoucherLoadingJson: {} as Record<number, boolean>,

  /** A voucher is being created or changed. */
  createVoucherLoading: false,
  /** How many have been created since the start: open lists ask anew for each. */
  createdCount: 0,
  deleting: false,
  getDetailLoading: false,
  /** Whether the user still wants to be told what happens with a new voucher. */
  shouldShowModalNotification: true,
};
export type VoucherState = typeof initialState;

const vouchers = pagedList<VoucherState, ListEntry>({
  list: 'voucherList',
  loading: 'voucherLoading',
  refreshing: 'voucherRefreshing',
  total: 'voucherTotal',
});
const ownVouchers = pagedList<VoucherState, ListEntry>({
  list: 'myVoucherList',
  loading: 'myVoucherLoading',
  refreshing: 'myVoucherRefreshing',
  total: 'myVoucherTotal',
});
const similarVouchers = keyedList<VoucherState, ListEntry>({
  list: 'sameVoucherListJson',
  loading: 'sameVoucherLoadingJson',
});

/**
 * Needs a draft: `current` takes a plain snapshot of the table and throws for anything else. Once
 * the new table is assigned it is no draft any more, so call this at most once within a case.
 */
const keepVouchers = (state: VoucherState, records: Record<number, VoucherDetailRecord>) => {
  // A new table even when no voucher has changed: which ones are stored follows from the lists.
  state.voucherJson = { ...mergeRecords(current(state.voucherJson), records) };
};

type Bookmark = { voucherId?: number };
const toBookmark = (isSaved: boolean): OwnChange<VoucherState, Bookmark, VoucherDetailRecord, boolean> => ({
  open: (state) => state.earlyBookmarks,
  // Bookmarks of other things carry no `voucherId` and yield an empty table, which changes
  // nothing. With `voucherId` 7 and `isSaved` true it yields `{ 7: true }`.
  values: ({ voucherId }) => (voucherId ? { [voucherId]: isSaved } : {}),
  // Keys come back as strings, so '7' becomes 7. A voucher that is not loaded gives undefined; its
  // change still waits in `earlyBookmarks` for an answer that brings the record.
  find: (state, id) => state.voucherJson[Number(id)],
  read: (voucher) => voucher.isSaved,
  show: (voucher, value) => {
    voucher.isSaved = value;
  },
});

/**
 * Returns how many entries went, for the caller to take off the total. A voucher that is in
 * `voucherList` but not in `myVoucherList` lowers the first total by 1 and the second by 0.
 */
const without = (state: VoucherState, list: 'voucherList' | 'myVoucherList', voucherId: number) => {
  const rest = state[list].filter(({ id }) => id !== voucherId);
  const removed = state[list].length - rest.length;
  state[list] = rest;
  return removed;
};

const reducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getVoucherListRequest, (state, { payload }) => vouchers.request(state, payload))
    .addCase(A.getVoucherListSuccess, (state, { payload }) => {
      const { offset, count: total, voucherList: data, voucherJson } = payload;
      // An offset of 0 and a missing one both mean the first page.
      vouchers.success(state, { isFirst: !offset, data, total });
      keepVouchers(state, voucherJson);
    })
    .addCase(A.getVoucherListFailure, (state) => vouchers.failure(state))

    .addCase(A.getMyVoucherListRequest, (state, { payload }) => ownVouchers.request(state, payload))
    .addCase(A.getMyVoucherListSuccess, (state, { payload }) => {
      const { offset, count: total, voucherList: data, voucherJson } = payload;
      ownVouchers.success(state, { isFirst: !offset, data, total });
      keepVouchers(state, voucherJson);
    })
    .addCase(A.getMyVoucherListFailure, (state) => ownVouchers.failure(state))

    .addCase(A.getSameVoucherListRequest, (state, { payload }) =>
      similarVouchers.request(state, payload.voucherId),
    )
    .addCase(A.getSameVoucherListSuccess, (state, { payload: { voucherId, voucherList, voucherJson } }) => {
      // Similar vouchers are asked for by voucher alone, without an offset, so an answer always
      // counts as a first page.
      similarVouchers.success(state, voucherId, { isFirst: true, data: voucherList });
      keepVouchers(state, voucherJson);
    })
    .addCase(A.getSameVoucherListFailure, (state, { payload }) =>
      similarVouchers.failure(state, payload.voucherId),
    )

    .addCase(A.getVoucherByIdSuccess, (state, { payload: { voucher } }) =>
      keepVouchers(state, { [voucher.id]: voucher }),
    )
    .addCase(A.createVoucherSuccess, (state) => {
      state.createdCount += 1;
    })
    .addCase(A.deleteVoucherSuccess, (state, { payload: { voucherId } }) => {
      state.voucherTotal -= without(state, 'voucherList', voucherId);
      state.myVoucherTotal -= without(state, 'myVoucherList', voucherId);
      similarVouchers.remove(state, voucherId);
    })
    .addCase(A.setShouldShowModalNotification, (state, { payload }) => {
      state.shouldShowModalNotification = payload;
    })

    .addCase(BookmarkActions.getVoucherBookmarkSuccess, (state, { payload }) =>
      keepVouchers(state, payload.voucherJson),
    );
  // Matchers must follow the cases: the builder throws on `addCase` after `addMatcher`. Both calls
  // write to the same table, so the success that arrives last decides what is shown.
  addConfirmedChange(builder, BookmarkActions.createBookmarkSuccess, toBookmark(true));
  addConfirmedChange(builder, BookmarkActions.deleteBookmarkSuccess, toBookmark(false));
  addLoadingFlags(builder, {
    createVoucherLoading: [A.createVoucherRequest, A.updateVoucherRequest],
    deleting: A.deleteVoucherRequest,
    getDetailLoading: A.getVoucherByIdRequest,
  });
});

/** Accepted vouchers stay for the next user, without the marks of the one who left. */
export const keepPublicVouchers = (state: VoucherState): Partial<VoucherState> => ({
  shouldShowModalNotification: state.shouldShowModalNotification,
  voucherJson: Object.fromEntries(
    Object.entries(state.voucherJson)
      .filter(([, { verifyStatus }]) => verifyStatus === LOCATION_VERIFY_STATUS.ACCEPTED)
      .map(([id, voucher]) => [id, { ...voucher, isSaved: false }]),
  ),
});

/**
 * The bound includes the vouchers of both first pages, which take their places first. If those
 * pages name 35 different vouchers, 25 places are left for the records that came or changed last.
 */
const MAX_STORED = 60;
/** The next start opens with these. */
const firstPage = (list: ListEntry[]) => list.slice(0, PAGE_LIMIT.SINGLE);
/**
 * Built once, since `keepRecent` remembers the former table between calls to tell which records
 * are new.
 */
const stored: Bounds<VoucherState> = {
  voucherList: firstPage,
  myVoucherList: firstPage,
  voucherJson: keepRecent(MAX_STORED, ({ voucherList, myVoucherList }: VoucherState) =>
    [...firstPage(voucherList), ...firstPage(myVoucherList)].map(({ id }) => id),
  ),
};

/**
 * Loading flags are not among these names: one stored while up would outlive its request.
 * `earlyBookmarks` stays out too, as its waiting answers end with the app.
 */
export const VoucherReducer = persistSlice(
  VOUCHER_PERSIST_KEY,
  [
    'voucherJson',
    'myVoucherList',
    'myVoucherTotal',
    'voucherList',
    'voucherTotal',
    'shouldShowModalNotification',
  ],
  reducer,
  stored,
);
