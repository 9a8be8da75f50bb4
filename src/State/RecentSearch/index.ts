/*
 * Keeps the latest searches for each kind of search, newest first. Adding and deleting go through
 * one action, and the outcome passes through `limitRecentSearch` both ways, so doubles, blank
 * texts and surplus entries can't stay in the list that was changed.
 */
import { createSlice, current, type PayloadAction } from '@reduxjs/toolkit';

import { RECENT_SEARCH_LIMIT, type RECENT_SEARCH_TYPE } from '@/Config/recentSearches';

import { isEqual } from '@/Utils/isEqual';

/** `extraData` is the hit that was chosen, where a search field keeps one. */
export type RecentSearchEntry = { keyword: string; extraData?: unknown };

const initialState = {
  /** Newest first, by kind of search. */
  recentSearchJson: {} as Record<number, RecentSearchEntry[]>,
};
type Store = { recentSearch: typeof initialState };

/**
 * One shared list, so that a kind without searches gives the same reference each time and doesn't
 * cause needless renders.
 */
const noSearches: RecentSearchEntry[] = [];

/** The newest few, each once and with some text. */
export const limitRecentSearch = (list: RecentSearchEntry[]) =>
  list
    .filter((entry, place) => list.findIndex((earlier) => isEqual(earlier, entry)) === place)
    .filter(({ keyword }) => keyword?.trim())
    .slice(0, RECENT_SEARCH_LIMIT);

type Change = { data: RecentSearchEntry; searchType: RECENT_SEARCH_TYPE; isDelete: boolean };

const slice = createSlice({
  name: 'RecentSearch',
  initialState,
  reducers: {
    saveOrDeleteRecentSearch({ recentSearchJson }, { payload }: PayloadAction<Change>) {
      const { data, searchType, isDelete } = payload;
      // Taken as a plain snapshot, so that entries are compared and stored again as ordinary
      // objects and not as drafts.
      const former = current(recentSearchJson)[searchType] ?? [];
      // A new search goes in front and its older equal is dropped: adding b to a, b gives b, a.
      // Deleting goes by keyword alone, so entries that differ only in `extraData` go together.
      recentSearchJson[searchType] = limitRecentSearch(
        isDelete ? former.filter(({ keyword }) => keyword !== data.keyword) : [data, ...former],
      );
    },
  },
});

export const { actions: RecentSearchActions, reducer: RecentSearchReducer } = slice;
export const RecentSearchSelectors = {
  selectRecentSearchByType:
    (kind: RECENT_SEARCH_TYPE) =>
    ({ recentSearch }: Store) =>
      recentSearch.recentSearchJson[kind] ?? noSearches,
};
