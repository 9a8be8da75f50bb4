import { useState } from 'react';
import { View } from 'react-native';

import { CardPostLandscape } from '@/Components/CardPostLandscape';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivList } from '@/Components/KivList';
import { ListCategory } from '@/Components/ListCategory';
import { BOOKMARK_POST, TAB_BOOKMARK, TAB_BOOKMARK_POST } from '@/Config/bookmarks';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { BookmarkActions, BookmarkSelectors } from '@/State/Bookmark';

import { useStyles, type TabProps } from './styles';
import { useDeleteBookmark } from './useDeleteBookmark';

/** The posts that the user has saved. */
export const PostBookmark = withMemo(({ searchText: keyword }: TabProps) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [kind, setKind] = useState<BOOKMARK_POST>(BOOKMARK_POST.ALL);
  const search = { keyword, bookmarkType: kind };
  const list = useAppSelector(BookmarkSelectors.selectListPost(search));
  const count = useAppSelector(BookmarkSelectors.selectCountPost(search));
  const { POST: renewedBy } = useAppSelector(BookmarkSelectors.selectCreatedCounts);
  const pages = usePages(
    {
      rows: list,
      hasMore: list.length < count,
      ask: ({ offset, callback }) =>
        dispatch(BookmarkActions.getPostBookmarkRequest({ ...search, offset, callback })),
      renewedBy,
    },
    [search],
  );
  const { deleteBookmark, renderModalConfirm } = useDeleteBookmark();
  return (
    <View style={styles.tab}>
      <ListCategory data={TAB_BOOKMARK_POST} selectedId={kind} onChange={setKind} />
      <KivList
        pages={pages}
        renderItem={({ item }) => (
          <CardPostLandscape
            item={{ id: item.postId ?? 0 }}
            onPressDelete={() => deleteBookmark({ type: TAB_BOOKMARK.POST, id: item.id })}
            containerStyle={styles.row}
          />
        )}
        ListEmptyComponent={
          <EmptyState
            type={keyword ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY_BOOKMARK_POST}
          />
        }
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.rows}
      />
      {renderModalConfirm()}
    </View>
  );
});
