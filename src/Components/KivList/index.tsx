import { useMemo, type ReactElement, type Ref } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';
import Animated from 'react-native-reanimated';

import { Loading } from '@/Components/Loading';
import { addPages, type PagedListProps } from '@/Components/PagedList';
import { Sideways } from '@/Components/Sideways';
import { KeyExtractor } from '@/Constants/lists';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { OnlineRefreshControl } from './OnlineRefreshControl';
import { styles } from './styles';
import { useEnd } from './useEnd';

/** A row with its neighbours; there is none before the first and after the last. */
export type KivListRow<Item> = ListRenderItemInfo<Item> & { prevItem?: Item; nextItem?: Item };

export type KivListProps<Item extends object> = Omit<
  FlatListProps<Item>,
  'renderItem' | 'data' | 'onRefresh' | keyof PagedListProps<Item>
> &
  PagedListProps<Item> & {
    ref?: Ref<FlatList<Item>>;
    data?: readonly Item[] | null;
    renderItem: (row: KivListRow<Item>) => ReactElement | null;
    /** Without it the list can neither be pulled nor does it bounce. */
    onRefresh?: () => void;
    hideRefreshControl?: boolean;
    refreshControlColor?: string;
    /** Shows a spinner under the last row. */
    isLoadMore?: boolean;
    /** Off for lists that neither animate their rows nor follow their own scrolling. */
    isAnimatedList?: boolean;
  };

/** The list for a few screens of rows; `KivFlashList` is for long data. */
export const KivList = withMemo(<Item extends object>(given: KivListProps<Item>) => {
  const props = addPages<Item, KivListProps<Item>>(given);
  const {
    ref,
    data,
    renderItem,
    onRefresh,
    refreshing = false,
    hideRefreshControl = false,
    refreshControlColor,
    progressViewOffset,
    onEndReached,
    onContentSizeChange,
    isLoadMore = false,
    isAnimatedList = true,
    ...rest
  } = props;
  const { place, listRef } = useListPlace(ref, given.pages);
  const end = useEnd({ onEndReached, onContentSizeChange, isLoading: given.pages?.isLoading });
  const rows = useDataToRef(data);

  const renderRow = useMemo(
    () => (row: ListRenderItemInfo<Item>) =>
      renderItem({
        ...row,
        prevItem: rows.current?.[row.index - 1],
        nextItem: rows.current?.[row.index + 1],
      }),
    [renderItem, rows],
  );

  const List = (isAnimatedList ? Animated.FlatList : FlatList) as typeof FlatList<Item>;
  const list = (
    <List
      ref={listRef}
      data={data}
      renderItem={renderRow}
      keyExtractor={KeyExtractor}
      bounces={!!onRefresh}
      refreshControl={
        onRefresh && (
          <OnlineRefreshControl
            refreshing={!!refreshing}
            onRefresh={onRefresh}
            progressViewOffset={progressViewOffset}
            color={refreshControlColor}
            isHidden={hideRefreshControl}
          />
        )
      }
      // A press on a row that comes while somebody types would only close the keyboard.
      keyboardShouldPersistTaps="handled"
      {...end}
      onEndReachedThreshold={0.01}
      ListFooterComponent={isLoadMore && data?.length ? <Loading isLoading style={styles.footer} /> : null}
      {...rest}
    />
  );
  return (
    <ListPlaceContext value={place}>{rest.horizontal ? <Sideways>{list}</Sideways> : list}</ListPlaceContext>
  );
});
