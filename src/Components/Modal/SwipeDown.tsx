/*
 * A pan gesture writes the finger's way into a shared value, and an animated style moves the
 * content by it. Upward movement is cut off at 0.
 */
import type { ReactNode } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { styles } from './styles';

const FAR_ENOUGH = 60;
const FAST_ENOUGH = 600;

type Props = { onSwipe?: () => void; children: ReactNode };

/** Follows the finger downwards; a long or quick pull counts as a swipe, a short one springs back. */
export function SwipeDown({ onSwipe, children }: Props) {
  const pulled = useSharedValue(0);
  const style = useAnimatedStyle(() => ({ transform: [{ translateY: pulled.get() }] }));
  const pan = Gesture.Pan()
    .activeOffsetY(10)
    .failOffsetX([-20, 20])
    .onUpdate(({ translationY }) => pulled.set(Math.max(0, translationY)))
    .onEnd(({ translationY, velocityY }) => {
      // Either is enough: 70 at a speed of 100 counts, and so does 20 at 700, but exactly 60 at
      // 600 does not.
      const isSwipe = translationY > FAR_ENOUGH || velocityY > FAST_ENOUGH;
      // Gesture callbacks run on the UI thread, so the handler is scheduled on the JS thread. The
      // content then stays where it was pulled to.
      if (isSwipe && onSwipe) scheduleOnRN(onSwipe);
      else pulled.set(withSpring(0, { overshootClamping: true }));
    });
  return (
    <GestureDetector gesture={pan}>
      <Animated.View style={[styles.swiped, style]} pointerEvents="box-none">
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
