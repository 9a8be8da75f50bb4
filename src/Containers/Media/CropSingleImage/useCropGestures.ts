import { useMemo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { clamp } from '@/Utils/clamp';
import type { Size } from '@/Utils/mediaSizes';

import { CENTERED, fillFrame, MAX_SCALE, zoomAt, type Placement } from './cropArea';

/** While two fingers are on it a photo may get smaller than the frame. */
const MIN_SCALE = 0.5;

/** Lets the fingers move and zoom a photo behind the frame. `onPlace` hears where it comes to rest. */
export const useCropGestures = (frame: Size, shown: Size, onPlace: (placement: Placement) => void) => {
  const x = useSharedValue(CENTERED.x);
  const y = useSharedValue(CENTERED.y);
  const scale = useSharedValue(CENTERED.scale);
  const startScale = useSharedValue(1);
  /** Two at most: a pinch is a pan too. */
  const running = useSharedValue(0);
  /** The frame's centre in the touched view. */
  const center = useSharedValue({ x: 0, y: 0 });

  const gesture = useMemo(() => {
    const read = (): Placement => {
      'worklet';
      return { x: x.get(), y: y.get(), scale: scale.get() };
    };
    const put = (placement: Placement) => {
      'worklet';
      x.set(placement.x);
      y.set(placement.y);
      scale.set(placement.scale);
    };
    const settle = (placement: Placement) => {
      'worklet';
      const rest = fillFrame(placement, frame, shown);
      x.set(withTiming(rest.x));
      y.set(withTiming(rest.y));
      scale.set(withTiming(rest.scale));
      scheduleOnRN(onPlace, rest);
    };
    const begin = () => {
      'worklet';
      running.set(running.get() + 1);
      // Ends what is still moving: the photo stays under the finger.
      put(read());
    };
    const end = () => {
      'worklet';
      running.set(running.get() - 1);
      if (running.get() === 0) settle(read());
    };

    const pan = Gesture.Pan()
      .averageTouches(true)
      .onStart(begin)
      .onChange(({ changeX, changeY }) => {
        x.set(x.get() + changeX);
        y.set(y.get() + changeY);
      })
      .onEnd(end);
    const pinch = Gesture.Pinch()
      .onStart(() => {
        begin();
        startScale.set(scale.get());
      })
      .onUpdate((event) => {
        const newScale = clamp(startScale.get() * event.scale, MIN_SCALE, MAX_SCALE);
        const focus = { x: event.focalX - center.get().x, y: event.focalY - center.get().y };
        put(zoomAt(read(), newScale, focus));
      })
      .onEnd(end);
    const doubleTap = Gesture.Tap()
      .numberOfTaps(2)
      .onEnd((event) => {
        const now = read();
        if (now.scale !== 1) return settle(CENTERED);
        // What was tapped comes to the middle.
        const awayX = now.x - (event.x - center.get().x);
        const awayY = now.y - (event.y - center.get().y);
        return settle({ x: awayX * MAX_SCALE, y: awayY * MAX_SCALE, scale: MAX_SCALE });
      });
    return Gesture.Race(doubleTap, Gesture.Simultaneous(pan, pinch));
  }, [frame, shown, onPlace, x, y, scale, startScale, running, center]);

  return {
    gesture,
    onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
      center.set({ x: layout.width / 2, y: layout.height / 2 }),
    photoStyle: useAnimatedStyle(() => ({
      transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
    })),
    gridStyle: useAnimatedStyle(() => ({ opacity: running.get() > 0 ? 1 : 0 })),
  };
};
