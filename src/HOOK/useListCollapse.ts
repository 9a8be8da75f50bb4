import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

import { Size } from '@/Themes';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

type ScrollEvent = NativeSyntheticEvent<Pick<NativeScrollEvent, 'contentOffset'>>;

/**
 * Tells the view above a list when to make room: as soon as the list moves down past the threshold, until it
 * is back there or is swiped up quickly.
 */
export const useListCollapse = ({ expandThreshold = 0 } = {}) => {
  const threshold = useDataToRef(expandThreshold);
  const isCollapse = useSharedValue(false);
  // Reading the shared flag here would wait for the other thread at every scroll event.
  const latest = useRef({ isCollapse: false, offset: 0 });

  const collapse = (value: boolean) => {
    if (value === latest.current.isCollapse) return;
    latest.current.isCollapse = value;
    isCollapse.set(value);
  };

  const { onScroll } = useHandlers({
    onScroll: ({ nativeEvent }: ScrollEvent) => {
      const { y } = nativeEvent.contentOffset;
      if (y < threshold.current) {
        collapse(false);
        return;
      }
      const { offset } = latest.current;
      if (y === offset) return;
      const staysCollapsed = y > offset - Size.width50;
      if (staysCollapsed !== latest.current.isCollapse) collapse(y > offset);
      latest.current.offset = y;
    },
  });
  return { isCollapse, onScroll };
};
