import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { KivRefreshControl } from '@/Components/KivRefreshControl';
import { addPages, type PagedListProps } from '@/Components/PagedList';
import { KeyExtractor } from '@/Constants/lists';
import { ListPlaceContext, useListPlace } from '@/HOOK/useListPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';

export type KivFlashListProps<Item extends object> = Omit<
  FlashListProps<Item>,
  'data' | 'refreshControl' | 'onRefresh' | keyof PagedListProps<Item>
> &
  PagedListProps<Item> & {
    ref?: Ref<FlashListRef<Item>>;
    /** Comes with `pages` too. */
    data?: readonly Item[] | null;
    /** Without it the list cannot be pulled. */
    onRefresh?: () => void;
  };

/** The library's own way leaves holes in grids, and keeps what is new at the top out of view. */
const keepNoRow = { disabled: true };

/** The list for long data: only the rows around the screen exist. */
export const KivFlashList = withMemo(<Item extends object>(props: KivFlashListProps<Item>) => {
  const { ref, data, onRefresh, refreshing, progressViewOffset, ...rest } = addPages<
    Item,
    KivFlashListProps<Item>
  >(props);
  const { place, listRef } = useListPlace(ref, props.pages);
  return (
    <ListPlaceContext value={place}>
      <FlashList
        ref={listRef}
        data={data}
        keyExtractor={KeyExtractor}
        maintainVisibleContentPosition={keepNoRow}
        keyboardShouldPersistTaps="handled"
        {...rest}
        refreshControl={
          onRefresh && (
            <KivRefreshControl
              refreshing={!!refreshing}
              onRefresh={onRefresh}
              progressViewOffset={progressViewOffset}
            />
          )
        }
      />
    </ListPlaceContext>
  );
});
