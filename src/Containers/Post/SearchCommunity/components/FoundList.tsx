import type { ReactElement } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivList } from '@/Components/KivList';
import { PAGE_LIMIT } from '@/Config/paging';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { CommunityActions } from '@/State/Community';
import { Metrics } from '@/Themes';

import { Intro } from './Intro';

type Entry = { id: number; indexAnimation: number };

export type FoundListProps<Item extends Entry> = {
  keyword: string;
  listSearch: readonly Item[];
  totalSearch: number;
  /** What the store's list was asked for. */
  listKeyword: string;
  search: (request: Parameters<(typeof CommunityActions)['searchPostsRequest']>[0]) => void;
  renderItem: (row: { item: Item }) => ReactElement;
  Separator: () => ReactElement;
};

const useStyles = getStylesHook(() => ({
  list: { flex: 1 },
  empty: { marginTop: 80 },
  tabBarSpace: { _height: Metrics.bottomTabBarHeight },
}));

/** The answers to one of the searches. */
export const FoundList = withMemo(<Item extends Entry>(props: FoundListProps<Item>) => {
  const { keyword, listSearch, totalSearch, listKeyword, search, renderItem, Separator } = props;
  const { styles } = useStyles();
  const { rows, isNeeded } = useSharedRows(listSearch, listKeyword === keyword);
  const pages = usePages(
    {
      rows,
      hasMore: rows.length < totalSearch,
      isNeeded: !!keyword && isNeeded,
      ask: ({ offset, callback }) =>
        search({ input: { q: keyword, limit: PAGE_LIMIT.SINGLE, offset }, callback }),
    },
    [keyword],
  );
  if (!keyword) return <Intro />;
  return (
    <KivList
      pages={pages}
      renderItem={renderItem}
      onRefresh={undefined}
      bounces
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      onEndReachedThreshold={0.2}
      style={styles.list}
      ItemSeparatorComponent={Separator}
      ListEmptyComponent={<EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} style={styles.empty} />}
      ListFooterComponent={<View style={styles.tabBarSpace} />}
    />
  );
});
