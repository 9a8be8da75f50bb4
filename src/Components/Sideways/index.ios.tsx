import { useMemo, type ReactElement } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

import { useSwipeBack } from './useSwipeBack';

/** The swipe back may begin anywhere, and begins after a shorter way than scrolling: it has to wait for this. */
export function Sideways({ children }: { children: ReactElement }) {
  const swipeBack = useSwipeBack();
  const own = useMemo(() => swipeBack && Gesture.Native().blocksExternalGesture(swipeBack), [swipeBack]);
  return own ? <GestureDetector gesture={own}>{children}</GestureDetector> : children;
}
