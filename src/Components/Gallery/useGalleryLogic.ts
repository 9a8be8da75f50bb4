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

import { getDistance, getIndexAt, type Size } from './motion';
import { makePage, resetPage, zoomTo } from './page';
import type { GalleryProps } from './types';
import { useHands } from './useHands';
import { usePanGesture } from './usePanGesture';
import { useRules } from './useRules';
import { useZoomGestures } from './useZoomGestures';

export const useGalleryLogic = (props: GalleryProps) => {
  const { ref, data, initialIndex = 0, flight, containerDimensions, onScaleChangeRange } = props;
  const latest = useDataToRef(props);
  const rules = useRules(props);
  const [measured, setMeasured] = useState<Size>(getFrame);
  const { width, height } = containerDimensions ?? measured;
  const room = useMemo(() => ({ width, height }), [width, height]);
  const [pages] = useState(() => data.map(() => makePage(room)));
  const [shown, setShown] = useState(() => clamp(initialIndex, 0, data.length - 1));
  const { emptySpaceWidth, loop } = rules;
  const pitch = width + emptySpaceWidth;
  const currentIndex = useSharedValue(shown);
  const translateX = useSharedValue(-shown * pitch);

  const handlers = useHandlers({
    ON_LAYOUT: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      setMeasured({ width: layout.width, height: layout.height }),
    CHANGE_INDEX(place: number) {
      setShown(place);
      latest.current.onIndexChange?.(getIndexAt(place, data.length));
    },
    CHANGE_SCALE: (scale: number) => latest.current.onScaleChange?.(scale),
  });
  const tell = useHandlers({
    tap: () => latest.current.onTap?.(),
    doubleTap: () => latest.current.onDoubleTap?.(),
    panStart: () => latest.current.onPanStart?.(),
    scaleStart: () => latest.current.onScaleStart?.(),
  });

  const hands = useHands({ pages, room, pitch, currentIndex, translateX, flight, rules, tell });
  const pan = usePanGesture(hands);
  const isVideoShown = isVideo(data[getIndexAt(shown, data.length)]);
  const { pinch, taps } = useZoomGestures({ hands, isVideoShown });
  const gesture = useMemo(() => Gesture.Race(Gesture.Simultaneous(pan, pinch), taps), [pan, pinch, taps]);

  useLayoutEffect(() => {
    // Also after the phone was turned: what was zoomed shows another part there.
    translateX.set(-currentIndex.get() * pitch);
    pages.forEach(resetPage);
  }, [translateX, currentIndex, pages, pitch, height]);
  useImperativeHandle(ref, () => ({
    setIndex(index) {
      currentIndex.set(index);
      translateX.set(-index * pitch);
    },
    reset: (animated = false) =>
      pages.forEach((page) => (animated ? zoomTo(page, 1, room) : resetPage(page))),
  }));
  useAnimatedReaction(
    () => currentIndex.get(),
    (place, previous) => {
      if (previous === null || place === previous) return;
      // The neighbours keep their zoom for whoever comes back at once.
      pages.forEach((page, index) => getDistance(place, index, pages.length, loop) > 1 && resetPage(page));
      scheduleOnRN(handlers.CHANGE_INDEX, place);
    },
  );
  const isScaleWanted = !!props.onScaleChange;
  const { start = -Infinity, end = Infinity } = onScaleChangeRange ?? {};
  useAnimatedReaction(
    // It hears only of the values that it names itself.
    () => (isScaleWanted ? pages[getIndexAt(currentIndex.get(), pages.length)].scale.get() : 1),
    (scale, previous) => {
      if (previous === null || scale === previous || scale <= start || scale >= end) return;
      scheduleOnRN(handlers.CHANGE_SCALE, scale);
    },
    [pages, currentIndex, isScaleWanted, start, end],
  );

  return {
    room,
    pitch,
    pages,
    shown,
    currentIndex,
    gesture,
    handlers,
    ends: hands.ends,
    stripStyle: useAnimatedStyle(() => ({ transform: [{ translateX: translateX.get() }] })),
  };
};
