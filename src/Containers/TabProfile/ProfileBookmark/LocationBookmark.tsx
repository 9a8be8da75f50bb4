import { useState } from 'react';
import { View } from 'react-native';

import { CardLocation } from '@/Components/CardLocation';
import { DeleteButton } from '@/Components/DeleteButton';
import { EmptyState } from '@/Components/EmptyState';
import { EMPTY_STATE_TYPE } from '@/Components/EmptyState/kinds';
import { KivMasonry } from '@/Components/KivMasonry';
import { ListCategory } from '@/Components/ListCategory';
import { BlockedLine, LockCover } from '@/Components/LockCover';
import { BOOKMARK_LOCATION, TAB_BOOKMARK, TAB_BOOKMARK_LOCATION } from '@/Config/bookmarks';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { usePages } from '@/HOOK/usePages';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { BookmarkActions, BookmarkSelectors, type LocationBookmarkEntry } from '@/State/Bookmark';
import { getPlaceKey } from '@/State/Location';
import { LocationStoreSelectors } from '@/State/LocationStore';

import { useStyles, type TabProps } from './styles';
import { useDeleteBookmark } from './useDeleteBookmark';

type ItemProps = { entry: LocationBookmarkEntry; onDelete: () => void };

const LocationBookmarkItem = withMemo(({ entry, onDelete }: ItemProps) => {
  const { styles } = useStyles();
  const place = useAppSelector(LocationStoreSelectors.selectLocationFromStore(entry));
  const isBlocked = !!place?.blocked;
  return (
    <CardLocation
      item={place}
      disabled={isBlocked}
      indexAnimation={entry.indexAnimation}
      OverlayImageComponent={isBlocked ? LockCover : undefined}
      containerStyle={styles.card}
    >
      {isBlocked && <BlockedLine />}
      <DeleteButton onPress={onDelete} />
    </CardLocation>
  );
});

/** The places that the user has saved. */
export const LocationBookmark = withMemo(({ searchText: keyword }: TabProps) => {
  const { styles } = useStyles();
  const dispatch = useAppDispatch();
  const [kind, setKind] = useState<BOOKMARK_LOCATION>(BOOKMARK_LOCATION.ALL);
  const search = { keyword, bookmarkType: kind };
  const list = useAppSelector(BookmarkSelectors.selectListLocation(search));
  const count = useAppSelector(BookmarkSelectors.selectCountLocation(search));
  const { LOCATION: renewedBy } = useAppSelector(BookmarkSelectors.selectCreatedCounts);
  const pages = usePages(
    {
      rows: list,
      hasMore: list.length < count,
      ask: ({ offset, callback }) =>
        dispatch(BookmarkActions.getLocationBookmarkRequest({ ...search, offset, callback })),
      renewedBy,
    },
    [search],
  );
  const { deleteBookmark, renderModalConfirm } = useDeleteBookmark();
  const remove = (entry: LocationBookmarkEntry) => {
    const { id: locationId, locationType } = getPlaceKey(entry);
    deleteBookmark({
      type: TAB_BOOKMARK.LOCATION,
      id: entry.id,
      locationId: locationId ?? undefined,
      locationType,
    });
  };
  return (
    <View style={styles.tab}>
      <ListCategory data={TAB_BOOKMARK_LOCATION} selectedId={kind} onChange={setKind} />
      <KivMasonry
        pages={pages}
        renderItem={({ item }) => <LocationBookmarkItem entry={item} onDelete={() => remove(item)} />}
        ListEmptyComponent={
          <EmptyState
            type={keyword ? EMPTY_STATE_TYPE.NOT_FOUND : EMPTY_STATE_TYPE.DATA_EMPTY_BOOKMARK_LOCATION}
          />
        }
        keyboardDismissMode="on-drag"
        contentContainerStyle={styles.grid}
      />
      {renderModalConfirm()}
    </View>
  );
});
