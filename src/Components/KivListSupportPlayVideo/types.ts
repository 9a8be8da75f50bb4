import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import type { ReactElement, Ref } from 'react';

import type { KivFlashListProps } from '@/Components/KivFlashList';
import type { VideoRef } from '@/Components/VideoPlayerPreload/types';

export type KivListSupportPlayVideoProps<Item extends { id: number }> = Omit<
  KivFlashListProps<Item>,
  'renderItem' | 'data' | 'ref'
> & {
  ref?: Ref<FlashListRef<Item>>;
  data?: readonly Item[] | null;
  /** The row hands `videoRef` to its video player; it stays the same for one item. */
  renderItem: (info: ListRenderItemInfo<Item>, videoRef: VideoRef) => ReactElement | null;
  /** Name of the field that tells the items apart. */
  duplicateKey?: string;
  autoPlayVideo?: boolean;
  /** Loads the next video of the list ahead of time. */
  isSupportPreLoadVideo?: boolean;
  /** For a list in a tab view: whether its tab is the one shown. */
  isFocusedOutter?: boolean;
};
