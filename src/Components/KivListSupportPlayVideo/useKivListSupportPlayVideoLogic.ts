/*
 * Connects a video list to one playback object that lasts as long as the component. Scroll events
 * reach the playback first and then the caller's own handler, read from `latest` at that moment.
 * Effects have the list report its viewable rows again and preload the next video after new data,
 * and stop the timer at the end.
 */
import type { FlashListRef, ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useIsOnTop } from '@/HOOK/useIsOnTop';
import { mergeRefs } from '@/Utils/layout';

import { makeListPlayback, type Settings } from './listPlayback';
import type { KivListSupportPlayVideoProps } from './types';
import { usePlayOnReturn } from './usePlayOnReturn';

// At once: the playback itself waits until the list rests.
const AT_ONCE = { minimumViewTime: 0, waitForInteraction: false };
const IN_VIEW = { ...AT_ONCE, itemVisiblePercentThreshold: 70 };
const IN_SIGHT = { ...AT_ONCE, itemVisiblePercentThreshold: 1 };

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
type Props<Item extends { id: number }> = KivListSupportPlayVideoProps<Item> & Settings<Item>;

export const useKivListSupportPlayVideoLogic = <Item extends { id: number }>(props: Props<Item>) => {
  const { data, renderItem, listPostWithResourceType, isFocusedOutter, ref } = props;
  const latest = useDataToRef(props);
  const isOnTop = useIsOnTop();
  // Made by the first render alone. It gets the ref `latest` and not the props themselves, which
  // would stay those of the first render.
  const [playback] = useState(() => makeListPlayback<Item>(latest, isOnTop));
  const list = useRef<FlashListRef<Item>>(null);
  // React detaches and attaches a ref whenever its function changes, so this one changes only with
  // the caller's `ref`.
  const listRef = useCallback((view: FlashListRef<Item> | null) => mergeRefs(list, ref)?.(view), [ref]);

  const RENDER_ITEM = useCallback(
    (info: ListRenderItemInfo<Item>) => renderItem(info, playback.refOf(info.item)),
    [renderItem, playback],
  );
  const handlers = useHandlers({
    ON_SCROLL(event: ScrollEvent) {
      playback.ON_SCROLL();
      latest.current.onScroll?.(event);
    },
    ON_SCROLL_BEGIN_DRAG(event: ScrollEvent) {
      playback.ON_DRAG(true);
      latest.current.onScrollBeginDrag?.(event);
    },
    ON_SCROLL_END_DRAG(event: ScrollEvent) {
      playback.ON_DRAG(false);
      latest.current.onScrollEndDrag?.(event);
    },
    ON_MOMENTUM_SCROLL_END(event: ScrollEvent) {
      playback.ON_MOMENTUM_SCROLL_END();
      latest.current.onMomentumScrollEnd?.(event);
    },
  });
  // One array for the list's whole life. A row with half its area showing passes the 1 percent
  // threshold but not the 70 percent one, so only the second callback counts it.
  const [viewabilityConfigCallbackPairs] = useState([
    { viewabilityConfig: IN_VIEW, onViewableItemsChanged: playback.ON_VIEWABLE_ITEMS_CHANGED },
    { viewabilityConfig: IN_SIGHT, onViewableItemsChanged: playback.ON_VISIBLE_ITEMS_CHANGED },
  ]);

  useEffect(
    // The list reports places: another item at the same place would go unnoticed. It knows them once it has
    // drawn the new data.
    () => lifecycle.nextFrame(() => list.current?.recomputeViewableItems()),
    [data],
  );
  useEffect(() => playback.PRELOAD_NEXT_VIDEO(), [playback, data, listPostWithResourceType]);
  // Returned, not called: React runs `stopTimer` as the cleanup on unmount.
  useEffect(() => playback.stopTimer, [playback]);
  // `playCurrent` is an effect dependency in there: a new function would cancel a pending wait of
  // 500 ms.
  usePlayOnReturn(playback.playCurrent, isFocusedOutter);

  return { listRef, RENDER_ITEM, handlers, viewabilityConfigCallbackPairs };
};
