/*
 * Shows paged items as cards in two columns on top of `KivList`. The caller supplies `renderCard`,
 * and the grid wraps each result in a cell of fixed width. The grid's own list settings stand
 * before the spread of the remaining props, so a caller's value for one of them, such as `style`
 * or `ListEmptyComponent`, replaces it.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivList, type KivListProps } from '@/Components/KivList';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics, Size } from '@/Themes';

/**
 * One gap serves at the sides, between the columns and below each row. The cell width counts on
 * that.
 */
const GAP = Size.width12;

/**
 * Two cells and three gaps fill the width: a screen of 390 with a gap of 12 gives (390 - 36) / 2 =
 * 177 for a cell.
 */
const useStyles = getStylesHook(() => ({
  list: { flex: 1 },
  content: { flexGrow: 1, _paddingBottom: Metrics.bottomTabBarHeight + Size.width20 },
  row: { _columnGap: GAP, _paddingHorizontal: GAP, _marginBottom: GAP },
  // A last one that is alone keeps its width.
  cell: { _width: (Metrics.screenWidth - 3 * GAP) / 2 },
}));

export type CardGridProps<Item extends object> = Omit<KivListProps<Item>, 'renderItem' | 'pages'> & {
  pages?: Pages<Item>;
  renderCard: (item: Item, index: number) => ReactElement | null;
  /** Something was searched for: an empty list says that nothing was found. */
  isSearch?: boolean;
  /** Keeps clear what lies over the upper end. */
  topGap?: number;
};

/** Cards in two columns, page by page. */
export const CardGrid = withMemo(<Item extends object>(props: CardGridProps<Item>) => {
  // `topGap` has no default here: undefined starts the content one GAP down, whereas 0 would put
  // it right at the edge.
  const { renderCard, isSearch = false, topGap, ...list } = props;
  const { styles } = useStyles();
  return (
    <KivList<Item>
      numColumns={2}
      renderItem={({ item, index }) => <View style={styles.cell}>{renderCard(item, index)}</View>}
      ListEmptyComponent={
        <EmptyState type={isSearch ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY} />
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      progressViewOffset={topGap}
      style={styles.list}
      columnWrapperStyle={styles.row}
      contentContainerStyle={[styles.content, { paddingTop: topGap ?? GAP }]}
      {...list}
    />
  );
});
