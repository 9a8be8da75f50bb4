import { GestureHandlerRefContext } from '@react-navigation/stack';
import { useContext, useMemo, type ReactElement, type RefObject } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';

type SwipeBack = RefObject<undefined>;

/** The swipe back may begin anywhere, and begins after a shorter way than scrolling: it has to wait for this. */
export function Sideways({ children }: { children: ReactElement }) {
  const swipeBack = useContext(GestureHandlerRefContext) as SwipeBack | null;
  const own = useMemo(() => swipeBack && Gesture.Native().blocksExternalGesture(swipeBack), [swipeBack]);
  return own ? <GestureDetector gesture={own}>{children}</GestureDetector> : children;
}
