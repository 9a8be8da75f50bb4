/*
 * Gives a screen a head that floats over its list and slides up out of sight. `renderHead` draws
 * and measures the head, and `listProps` belongs on the list under it: its scroll handler drives
 * the collapse, and its `topGap` carries the measured height. The two must be used together, or
 * the list reports no scrolling and begins beneath the head.
 */
import { useState, type ReactNode } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { useListCollapse } from '@/HOOK/useListCollapse';
import { Colors } from '@/Themes';

const useStyles = getStylesHook({
  head: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    left: 0,
    right: 0,
    padding: 12,
    rowGap: 12,
    backgroundColor: Colors.white,
  },
});

/** Lays something over the upper end of a list, which makes room as soon as the list moves down. */
export const useCollapsingHead = (estimatedHeight: number) => {
  const { styles } = useStyles();
  // The estimate gives the list its gap on the first render; `onLayout` then puts the real height
  // in its place.
  const [height, setHeight] = useState(estimatedHeight);
  // The threshold follows the measured height: a head of 120 gives 90.
  const { isCollapse, onScroll } = useListCollapse({ expandThreshold: 0.75 * height });
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isCollapse.get() ? -height : 0) }],
  }));
  // To be called as a function, not used as a component: it is made anew on each render, and React
  // would remount a component whose type keeps changing.
  const renderHead = (children: ReactNode) => (
    <Animated.View
      style={[styles.head, motion]}
      onLayout={({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height)}
    >
      {children}
    </Animated.View>
  );
  return { renderHead, listProps: { topGap: height, onScroll, scrollEventThrottle: 16 } };
};
