import type { ReactElement, ReactNode } from 'react';

import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivList } from '@/Components/KivList';
import { getStylesHook } from '@/HOOK/getStylesHook';
import type { Pages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import type { ListEntry } from '@/State/keyedList';
import { Images, Metrics, Size } from '@/Themes';

const useStyles = getStylesHook(() => ({
  list: { flex: 1 },
  content: {
    flexGrow: 1,
    paddingHorizontal: 6,
    _paddingBottom: Metrics.bottomTabBarHeight + Size.width20,
  },
  picture: { width: 150, height: 150 },
}));

type Props = {
  pages: Pages<ListEntry>;
  renderVoucher: (entry: ListEntry) => ReactElement;
  /** Something was searched for, and nothing found. */
  isSearch: boolean;
  /** Scrolls with the vouchers. */
  header?: ReactElement;
  /** Stands below "No data". */
  children?: ReactNode;
};

/** Vouchers in two columns. */
export const VoucherGrid = withMemo(({ pages, renderVoucher, isSearch, header, children }: Props) => {
  const { styles } = useStyles();
  return (
    <KivList
      pages={pages}
      numColumns={2}
      renderItem={({ item }) => renderVoucher(item)}
      ListHeaderComponent={header}
      ListEmptyComponent={
        <EmptyState
          type={isSearch ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY}
          image={isSearch ? Images.people_not_found : Images.pita_empty}
          imageStyle={styles.picture}
        >
          {children}
        </EmptyState>
      }
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  );
});
