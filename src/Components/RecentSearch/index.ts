/*
 * Connects the panel of former searches to the store, which supplies the list for one search type
 * and the action that changes it.
 */
import type { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import { RecentSearchActions, RecentSearchSelectors } from '@/State/RecentSearch';
import { connectV2 } from '@/Utils/connect';

import { RecentSearchView } from './RecentSearch';

export type { RecentSearchRow } from './types';

/**
 * Taken from the selector itself, so the two types cannot drift apart.
 */
type Store = Parameters<ReturnType<typeof RecentSearchSelectors.selectRecentSearchByType>>[0];

/**
 * The caller's type prop decides which list is read.
 */
const mapStateToProps = (store: Store, { type }: { type: RECENT_SEARCH_TYPE }) => ({
  recentSearchList: RecentSearchSelectors.selectRecentSearchByType(type)(store),
});
const mapDispatchToProps = {
  saveOrDeleteRecentSearch: RecentSearchActions.saveOrDeleteRecentSearch,
};

/** The former searches of one search field, to choose from or to remove. */
export const RecentSearch = connectV2(mapStateToProps, mapDispatchToProps)(RecentSearchView);
