import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import type { Ref } from 'react';

import { RefreshControl } from '@/Device/refreshControl';
import { useColors } from '@/HOOK/useColors';
import { withMemo } from '@/HOOK/wrappers/withMemo';

export type KivFlashListProps<Item> = Omit<FlashListProps<Item>, 'refreshControl' | 'onRefresh'> & {
  ref?: Ref<FlashListRef<Item>>;
  /** Without it the list cannot be pulled. */
  onRefresh?: () => void;
};

/** The list for long data: only the rows around the screen exist. */
export const KivFlashList = withMemo(
  <Item,>({ onRefresh, refreshing, progressViewOffset, ...rest }: KivFlashListProps<Item>) => {
    const { azureRadiance } = useColors();
    return (
      <FlashList
        {...rest}
        refreshControl={
          onRefresh && (
            <RefreshControl
              refreshing={!!refreshing}
              onRefresh={onRefresh}
              progressViewOffset={progressViewOffset}
              tintColor={azureRadiance}
              colors={[azureRadiance]}
            />
          )
        }
      />
    );
  },
);
