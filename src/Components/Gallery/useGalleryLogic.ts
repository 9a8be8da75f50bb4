import { useImperativeHandle, useLayoutEffect, useMemo, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { getFrame } from '@/Themes/frame';
import { clamp } from '@/Utils/clamp';
import { isVideo } from '@/Utils/mediaItem';

import { getLargestScale, type Size } from './motion';
import { makePage, resetPage, zoomTo } from './page';
import type { Deed, GalleryProps, Hands } from './types';
import { usePanGesture } from './usePanGesture';
import { useZoomGestures } from './useZoomGestures';

/** Between two pages. */
const GAP = 16;

export const useGalleryLogic = ({ ref, data, initialIndex = 0, flight, ...told }: GalleryProps) => {
  const latest = useDataToRef(told);
  const [room, setRoom] = useState<Size>(getFrame);
  const [pages] = useState(() => data.map(() => makePage(room)));
  const [shown, setShown] = useState(() => clamp(initialIndex, 0, data.length - 1));
  const pitch = room.width + GAP;
  const currentIndex = useSharedValue(shown);
  const translateX = useSharedValue(-shown * pitch);
  const deed = useSharedValue<Deed>('none');
  const pinched = useSharedValue({ x: 0, y: 0 });

  const handlers = useHandlers({
    ON_LAYOUT: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setRoom({ width: layout.width, height: layout.height }),
    ON_TAP: () => latest.current.onTap?.(),
    CHANGE_INDEX(index: number) {
      setShown(index);
      latest.current.onIndexChange?.(index);
    },
  });

  const hands = useMemo<Hands>(() => {
    const endPinch = () => {
      'worklet';
      const page = pages[currentIndex.get()];
      const largest = getLargestScale(page.size.get(), room);
      zoomTo(page, clamp(page.scale.get(), 1, largest), room, pinched.get());
      deed.set('none');
    };
    return { pages, room, pitch, currentIndex, translateX, flight, deed, pinched, endPinch };
  }, [pages, room, pitch, currentIndex, translateX, flight, deed, pinched]);

  const pan = usePanGesture(hands);
  const { pinch, taps } = useZoomGestures({
    hands,
    onTap: handlers.ON_TAP,
    isVideoShown: isVideo(data[shown]),
  });
  const gesture = useMemo(() => Gesture.Race(Gesture.Simultaneous(pan, pinch), taps), [pan, pinch, taps]);

  useLayoutEffect(() => {
    // Also after the phone was turned: what was zoomed shows another part there.
    translateX.set(-currentIndex.get() * pitch);
    pages.forEach(resetPage);
  }, [translateX, currentIndex, pages, pitch, room.height]);
  useImperativeHandle(ref, () => ({
    setIndex(index) {
      currentIndex.set(index);
      translateX.set(-index * pitch);
    },
  }));
  useAnimatedReaction(
    () => currentIndex.get(),
    (index, previous) => {
      if (previous === null || index === previous) return;
      // The neighbours keep their zoom for whoever comes back at once.
      pages.forEach((page, place) => Math.abs(place - index) > 1 && resetPage(page));
      scheduleOnRN(handlers.CHANGE_INDEX, index);
    },
  );

  return {
    room,
    pitch,
    pages,
    shown,
    currentIndex,
    gesture,
    handlers,
    stripStyle: useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] })),
  };
};
