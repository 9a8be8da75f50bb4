import { createReducer } from '@reduxjs/toolkit';

import { TAB_BOOKMARK } from '@/Config/bookmarks';

import { addLoadingFlags } from '../loadingFlags';
import { pagedList } from '../pagedList';
import { ContributeActions } from '../Contribute/actions';
import { getPlaceKey } from '../Location/kinds';
import { VoucherActions } from '../Voucher/actions';
import { BookmarkActions as A } from './actions';
import type { LocationBookmarkEntry, PostBookmarkEntry, VoucherBookmarkEntry } from './records';

const initialState = {
  listLocation: [] as LocationBookmarkEntry[],
  loadingLocation: false,
  refreshingLocation: false,
  countLocation: 0,

  listPost: [] as PostBookmarkEntry[],
  loadingPost: false,
  refreshingPost: false,
  countPost: 0,

  listVoucher: [] as VoucherBookmarkEntry[],
  loadingVoucher: false,
  refreshingVoucher: false,
  countVoucher: 0,

  /** How often something of a kind has been saved: its list, which may be open elsewhere, asks anew for each. */
  createdCounts: { LOCATION: 0, POST: 0, VOUCHER: 0 } as Record<TAB_BOOKMARK, number>,

  loadingDelete: false,
  loadingCreateBookmark: false,
};
type BookmarkState = typeof initialState;

const locations = pagedList<BookmarkState, LocationBookmarkEntry>({
  list: 'listLocation',
  loading: 'loadingLocation',
  refreshing: 'refreshingLocation',
  total: 'countLocation',
});
const posts = pagedList<BookmarkState, PostBookmarkEntry>({
  list: 'listPost',
  loading: 'loadingPost',
  refreshing: 'refreshingPost',
  total: 'countPost',
});
const vouchers = pagedList<BookmarkState, VoucherBookmarkEntry>({
  list: 'listVoucher',
  loading: 'loadingVoucher',
  refreshing: 'refreshingVoucher',
  total: 'countVoucher',
});

const without = <Entry extends { id: number }>(list: Entry[], id: number) =>
  list.filter((entry) => entry.id !== id);

export const BookmarkReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getLocationBookmarkRequest, (state, { payload }) =>
      locations.request(state, { isRefresh: payload.refreshing }),
    )
    .addCase(A.getLocationBookmarkSuccess, (state, { payload: { offset, count, listLocationBookmark } }) =>
      locations.success(state, { isFirst: !offset, data: listLocationBookmark, total: count }),
    )
    .addCase(A.getLocationBookmarkFailure, (state) => locations.failure(state))

    .addCase(A.getPostBookmarkRequest, (state, { payload }) =>
      posts.request(state, { isRefresh: payload.refreshing }),
    )
    .addCase(A.getPostBookmarkSuccess, (state, { payload: { offset, count, listPostBookmark } }) =>
      posts.success(state, { isFirst: !offset, data: listPostBookmark, total: count }),
    )
    .addCase(A.getPostBookmarkFailure, (state) => posts.failure(state))

    .addCase(A.getVoucherBookmarkRequest, (state, { payload }) =>
      vouchers.request(state, { isRefresh: payload.refreshing }),
    )
    .addCase(A.getVoucherBookmarkSuccess, (state, { payload: { offset, count, listVoucherBookmark } }) =>
      vouchers.success(state, { isFirst: !offset, data: listVoucherBookmark, total: count }),
    )
    .addCase(A.getVoucherBookmarkFailure, (state) => vouchers.failure(state))

    .addCase(A.createBookmarkSuccess, (state, { payload }) => {
      state.createdCounts[payload.bookmarkType] += 1;
    })
    .addCase(A.deleteBookmarkSuccess, (state, { payload: { id, type } }) => {
      if (type === TAB_BOOKMARK.LOCATION) {
        state.listLocation = without(state.listLocation, id);
        state.countLocation = Math.max(0, state.countLocation - 1);
      } else if (type === TAB_BOOKMARK.POST) {
        state.listPost = without(state.listPost, id);
        state.countPost = Math.max(0, state.countPost - 1);
      } else if (type === TAB_BOOKMARK.VOUCHER) {
        state.listVoucher = without(state.listVoucher, id);
        state.countVoucher = Math.max(0, state.countVoucher - 1);
      }
    })
    // When a place or voucher is deleted, its bookmark goes too.
    .addCase(ContributeActions.deleteLocationSuccess, (state, { payload }) => {
      const isIt = (entry: LocationBookmarkEntry) => {
        const { locationType, id } = getPlaceKey(entry);
        return locationType === payload.locationType && id === payload.id;
      };
      const saved = !payload.adminProfile && state.listLocation.find(isIt);
      if (!saved) return;
      state.listLocation = without(state.listLocation, saved.id);
      state.countLocation = Math.max(0, state.countLocation - 1);
    })
    .addCase(VoucherActions.deleteVoucherSuccess, (state, { payload }) => {
      const saved = state.listVoucher.find(({ voucherId }) => voucherId === payload.voucherId);
      if (!saved) return;
      state.listVoucher = without(state.listVoucher, saved.id);
      state.countVoucher = Math.max(0, state.countVoucher - 1);
    });
  addLoadingFlags(builder, {
    loadingCreateBookmark: A.createBookmarkRequest,
    loadingDelete: A.deleteBookmarkRequest,
  });
});

const field =
  <Name extends keyof BookmarkState>(name: Name) =>
  ({ bookmark }: { bookmark: BookmarkState }) =>
    bookmark[name];

export const BookmarkSelectors = {
  selectListLocation: field('listLocation'),
  selectCountLocation: field('countLocation'),
  selectLoadingLocation: field('loadingLocation'),
  selectListPost: field('listPost'),
  selectCountPost: field('countPost'),
  selectLoadingPost: field('loadingPost'),
  selectListVoucher: field('listVoucher'),
  selectCountVoucher: field('countVoucher'),
  selectCreatedCounts: field('createdCounts'),
};
