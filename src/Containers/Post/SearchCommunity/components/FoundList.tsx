/*
 * Renders one paged list of search answers for whatever item type and row renderer the caller
 * passes in. The rows come from the store, so they are first matched against the present keyword;
 * usePages then builds the paging on them, and KivList draws the result. Without a keyword the
 * introduction takes the place of the list.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivButton } from '@/Components/KivButton';
import { KivList } from '@/Components/KivList';
import { PAGE_LIMIT } from '@/Config/paging';
import { BUTTON_TYPE } from '@/Constants/buttonType';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { usePages } from '@/HOOK/usePages';
import { useSharedRows } from '@/HOOK/useSharedRows';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { CommunityActions } from '@/State/Community';
import { Metrics } from '@/Themes';

import { Intro } from './Intro';

type Entry = { id: number; indexAnimation: number };

export type FoundListProps<Item extends Entry> = {
  keyword: string;
  listSearch: readonly Item[];
  /**
   * Compared with the number of rows to learn whether more can be asked for: 20 rows of 45 leave
   * more, 45 of 45 end the paging.
   */
  totalSearch: number;
  /** What the store's list was asked for. */
  listKeyword: string;
  /**
   * Typed after the request for posts, though the searches for users and places are passed in here
   * too, so all of them have to accept the same input and callback.
   */
  search: (request: Parameters<(typeof CommunityActions)['searchPostsRequest']>[0]) => void;
  renderItem: (row: { item: Item }) => ReactElement;
  Separator: () => ReactElement;
  /** Offered when nothing is found: the word may stand in a post. */
  onSearchPosts?: () => void;
};

const useStyles = getStylesHook(() => ({
  list: { flex: 1 },
  empty: { marginTop: 80 },
  button: { marginTop: 16 },
  tabBarSpace: { _height: Metrics.bottomTabBarHeight },
}));

/** The answers to one of the searches. */
export const FoundList = withMemo(<Item extends Entry>(props: FoundListProps<Item>) => {
  const { keyword, listSearch, totalSearch, listKeyword, search, renderItem, Separator, onSearchPosts } =
    props;
  const { styles } = useStyles();
  // The stored list may answer another keyword; the comparison tells the hook whether these rows
  // belong to the present one.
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
  // Stands after the hooks, because React needs the same hooks in the same order on each render
  // and the keyword may come or go in between.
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
      ListEmptyComponent={
        <EmptyState type={EMPTY_STATE_TYPE.NOT_FOUND} style={styles.empty}>
          {onSearchPosts && (
            <KivButton type={BUTTON_TYPE.OUTLINE_SMALL} style={styles.button} onPress={onSearchPosts}>
              {t('community.search.posts.instead')}
            </KivButton>
          )}
        </EmptyState>
      }
      ListFooterComponent={<View style={styles.tabBarSpace} />}
    />
  );
});
