import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { RECENT_SEARCH_TYPE } from '@/Config/recentSearches';
import type { RecentSearchActions, RecentSearchEntry } from '@/State/RecentSearch';

export type RecentSearchRow = {
  item: RecentSearchEntry;
  index: number;
  onDelete: (entry: RecentSearchEntry) => void;
  recentSearchLength: number;
};

export type RecentSearchViewProps = {
  recentSearchList: RecentSearchEntry[];
  saveOrDeleteRecentSearch: (
    change: Parameters<typeof RecentSearchActions.saveOrDeleteRecentSearch>[0],
  ) => void;
  type: RECENT_SEARCH_TYPE;
  /** Leaves the entries that hold this text and more. */
  filterText?: string;
  onPressItem?: (entry: RecentSearchEntry) => void;
  pressOutSide?: () => void;
  /** Places the panel; it covers its parent by itself. */
  style?: StyleProp<ViewStyle>;
  /** Draws a row in place of the default one; it brings its own press handler. */
  renderRecentSearchItem?: (row: RecentSearchRow) => ReactNode;
};
