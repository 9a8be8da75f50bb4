/*
 * Keeps the saved places, posts and vouchers, each as a map from search key to list with a second
 * map for the totals. Pages come in from the routines, and entries leave when a bookmark, or the
 * place or voucher behind it, is deleted. A new bookmark only raises a counter, because its
 * success action carries no entry that could be listed. The selectors build the same key from a
 * search, so reading and writing meet in one list.
 */
import { createReducer } from '@reduxjs/toolkit';

import { TAB_BOOKMARK } from '@/Config/bookmarks';

import { ContributeActions } from '../Contribute/actions';
import { keyedList, noEntries } from '../keyedList';
import { addLoadingFlags } from '../loadingFlags';
import { getPlaceKey } from '../Location/kinds';
import { VoucherActions } from '../Voucher/actions';
import { BookmarkActions as A, getBookmarkKey, type BookmarkSearch } from './actions';
import type { LocationBookmarkEntry, PostBookmarkEntry, VoucherBookmarkEntry } from './records';

const initialState = {
  /* By kind and text: lists of several may be open. */
  listLocation: {} as Record<string, LocationBookmarkEntry[]>,
  countLocation: {} as Record<string, number>,
  listPost: {} as Record<string, PostBookmarkEntry[]>,
  countPost: {} as Record<string, number>,
  listVoucher: {} as Record<string, VoucherBookmarkEntry[]>,
  countVoucher: {} as Record<string, number>,

  /** How often something of a kind has been saved: its lists, which may be open elsewhere, ask anew for each. */
  createdCounts: { LOCATION: 0, POST: 0, VOUCHER: 0 } as Record<TAB_BOOKMARK, number>,

  loadingDelete: false,
  loadingCreateBookmark: false,
};
type BookmarkState = typeof initialState;

/**
 * The three helpers share one state and differ in the fields they work on, so `list` and `total`
 * must name a matching pair.
 */
const locations = keyedList<BookmarkState, LocationBookmarkEntry>({
  list: 'listLocation',
  total: 'countLocation',
});
const posts = keyedList<BookmarkState, PostBookmarkEntry>({ list: 'listPost', total: 'countPost' });
const vouchers = keyedList<BookmarkState, VoucherBookmarkEntry>({
  list: 'listVoucher',
  total: 'countVoucher',
});

export const BookmarkReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(A.getLocationBookmarkSuccess, (state, { payload }) => {
      const { key, offset, count: total, listLocationBookmark: data } = payload;
      // An offset of 0 or none marks a first page, which starts the list anew; a later one, such
      // as offset 1, continues it.
      locations.success(state, key, { isFirst: !offset, data, total });
    })
    .addCase(A.getPostBookmarkSuccess, (state, { payload }) => {
      const { key, offset, count: total, listPostBookmark: data } = payload;
      posts.success(state, key, { isFirst: !offset, data, total });
    })
    .addCase(A.getVoucherBookmarkSuccess, (state, { payload }) => {
      const { key, offset, count: total, listVoucherBookmark: data } = payload;
      vouchers.success(state, key, { isFirst: !offset, data, total });
    })

    .addCase(A.createBookmarkSuccess, (state, { payload }) => {
      // Counts up and never down, so a reader can tell a new save by comparing with the number it
      // saw last.
      state.createdCounts[payload.bookmarkType] += 1;
    })
    // Bookmarks of all kinds are numbered together.
    .addCase(A.deleteBookmarkSuccess, (state, { payload: { id } }) => {
      // An id belongs to one bookmark of one kind, so trying all three needs no type and takes out
      // no other entry.
      for (const lists of [locations, posts, vouchers]) lists.remove(state, id);
    })
    // When a place or voucher is deleted, its bookmark goes too.
    .addCase(ContributeActions.deleteLocationSuccess, (state, { payload }) => {
      const isIt = (entry: LocationBookmarkEntry) => {
        const { locationType, id } = getPlaceKey(entry);
        // Both parts must match, since a `WHERE` and a `FOOD` with the same number are different
        // places.
        return locationType === payload.locationType && id === payload.id;
      };
      // With `adminProfile` set the search is skipped and the lists stay as they are. Otherwise
      // all loaded lists are searched, whatever their key.
      const saved = !payload.adminProfile && Object.values(state.listLocation).flat().find(isIt);
      // The first match is enough, because the removal goes by the bookmark id and not by the key
      // of the list where it was found.
      if (saved) locations.remove(state, saved.id);
    })
    .addCase(VoucherActions.deleteVoucherSuccess, (state, { payload }) => {
      const all = Object.values(state.listVoucher).flat();
      // Entries of vouchers that are gone hold the id 0 and so match no voucher that was listed
      // with its own id.
      const saved = all.find(({ voucherId }) => voucherId === payload.voucherId);
      if (saved) vouchers.remove(state, saved.id);
    });
  // Stays behind the cases: Redux Toolkit allows no `addCase` once a matcher has been added.
  addLoadingFlags(builder, {
    loadingCreateBookmark: A.createBookmarkRequest,
    loadingDelete: A.deleteBookmarkRequest,
  });
});

type Store = { bookmark: BookmarkState };

/**
 * A search that was never loaded gives the shared `noEntries`, not a new array, so components see
 * the same reference and do not render again for nothing.
 */
const selectList =
  <Entry>(read: (state: BookmarkState) => Record<string, Entry[]>) =>
  (search: BookmarkSearch) =>
  ({ bookmark }: Store): Entry[] =>
    read(bookmark)[getBookmarkKey(search)] ?? noEntries;
/**
 * Gives 0 both for a search not loaded yet and for one that found nothing.
 */
const selectCount =
  (name: 'countLocation' | 'countPost' | 'countVoucher') =>
  (search: BookmarkSearch) =>
  ({ bookmark }: Store) =>
    bookmark[name][getBookmarkKey(search)] ?? 0;

export const BookmarkSelectors = {
  selectListLocation: selectList(({ listLocation }) => listLocation),
  selectCountLocation: selectCount('countLocation'),
  selectListPost: selectList(({ listPost }) => listPost),
  selectCountPost: selectCount('countPost'),
  selectListVoucher: selectList(({ listVoucher }) => listVoucher),
  selectCountVoucher: selectCount('countVoucher'),
  // Returns the counters of all kinds together, so the result changes when any one of them does.
  selectCreatedCounts: ({ bookmark }: Store) => bookmark.createdCounts,
  /** The post behind a bookmark of the lists. */
  selectSavedPostId:
    (id: number) =>
    ({ bookmark }: Store) =>
      Object.values(bookmark.listPost)
        .flat()
        .find((entry) => entry.id === id)?.postId,
};
