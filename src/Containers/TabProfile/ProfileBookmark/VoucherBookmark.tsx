import { useState } from 'react';
import { View } from 'react-native';

import { CardVoucher } from '@/Components/CardVoucher';
import { DeleteButton } from '@/Components/DeleteButton';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivMasonry } from '@/Components/KivMasonry';
import { ListCategory } from '@/Components/ListCategory';
import { BOOKMARK_VOUCHER, BookmarkTypes, TAB_BOOKMARK, TAB_BOOKMARK_VOUCHER } from '@/Config/bookmarks';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { BookmarkActions, BookmarkSelectors, type VoucherBookmarkEntry } from '@/State/Bookmark';
import { VoucherSelectors } from '@/State/Voucher';

import { useStyles, type TabProps } from './styles';
import { useDeleteBookmark } from './useDeleteBookmark';

type ItemProps = { entry: VoucherBookmarkEntry; onDelete: () => void };

const VoucherBookmarkItem = withMemo(({ entry, onDelete }: ItemProps) => {
  const { styles } = useStyles();
  const voucher = useAppSelector(VoucherSelectors.selectVoucherById(entry.voucherId));
  return (
    <CardVoucher item={voucher} indexAnimation={entry.indexAnimation} containerStyle={styles.card}>
      <DeleteButton onPress={onDelete} />
    </CardVoucher>
  );
});

/** The vouchers that the user has saved. */
export const VoucherBookmark = withMemo(({ searchText: keyword }: TabProps) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [kind, setKind] = useState<BOOKMARK_VOUCHER>(BOOKMARK_VOUCHER.ALL);
  const search = {
    keyword,
    bookmarkType: BookmarkTypes.VOUCHER,
    ...(kind !== BOOKMARK_VOUCHER.ALL && { typeOfVoucher: [kind] }),
  };
  const list = useAppSelector(BookmarkSelectors.selectListVoucher(search));
  const count = useAppSelector(BookmarkSelectors.selectCountVoucher(search));
  const { VOUCHER: renewedBy } = useAppSelector(BookmarkSelectors.selectCreatedCounts);
  const pages = usePages(
    {
      rows: list,
      hasMore: list.length < count,
      ask: ({ offset, callback }) =>
        dispatch(BookmarkActions.getVoucherBookmarkRequest({ ...search, offset, callback })),
      renewedBy,
    },
    [search],
  );
  const { deleteBookmark, renderModalConfirm } = useDeleteBookmark();
  return (
    <View style={styles.tab}>
      <ListCategory data={TAB_BOOKMARK_VOUCHER} selectedId={kind} onChange={setKind} />
      <KivMasonry
        pages={pages}
        renderItem={({ item }) => (
          <VoucherBookmarkItem
            entry={item}
            onDelete={() =>
              deleteBookmark({ type: TAB_BOOKMARK.VOUCHER, id: item.id, voucherId: item.voucherId })
            }
          />
        )}
        ListEmptyComponent={
          <EmptyState
            type={keyword ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY_BOOKMARK_VOUCHER}
          />
        }
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.grid}
      />
      {renderModalConfirm()}
    </View>
  );
});
