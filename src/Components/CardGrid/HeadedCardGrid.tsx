import { useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { getStylesHook } from '@/HOOK/getStylesHook';
import { useListCollapse } from '@/HOOK/useListCollapse';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';

import { CardGrid, type CardGridProps } from '.';

const useStyles = getStylesHook({
  box: { flex: 1, overflow: 'hidden' },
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

type Props<Item extends object> = Omit<CardGridProps<Item>, 'topGap' | 'onScroll'> & {
  head: ReactNode;
  /** The height that is assumed until the head has been measured. */
  headHeight: number;
  /** Names what the list shows: a list with another key begins at its top. */
  listKey?: string;
};

/** Cards with a head over their upper end, which makes room as soon as they move down. */
export const HeadedCardGrid = withMemo(<Item extends object>(props: Props<Item>) => {
  const { head, headHeight, listKey, ...list } = props;
  const { styles } = useStyles();
  const [height, setHeight] = useState(headHeight);
  const { isCollapse, onScroll } = useListCollapse({ expandThreshold: 0.75 * height });
  const motion = useAnimatedStyle(() => ({
    transform: [{ translateY: withTiming(isCollapse.get() ? -height : 0) }],
  }));
  return (
    <View style={styles.box}>
      <Animated.View
        style={[styles.head, motion]}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      >
        {head}
      </Animated.View>
      <CardGrid<Item>
        key={listKey}
        {...(list as unknown as CardGridProps<Item>)}
        topGap={height}
        onScroll={onScroll}
        scrollEventThrottle={16}
      />
    </View>
  );
});
