import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { IS_ANDROID } from '@/Constants/platform';

import { getFillingScale, getLargestScale, rubberBand } from './motion';
import { isZoomed, SPRING, stopPage, zoomTo } from './page';
import type { Hands } from './types';

/** Milliseconds between the taps of a double one; a single tap waits for as long. */
const DOUBLE_TAP = 250;

type Options = { hands: Hands; onTap: () => void; isVideoShown: boolean };

/** Two fingers and a double tap zoom a photo. A single tap is for whoever shows the gallery. */
export const useZoomGestures = ({ hands, onTap, isVideoShown }: Options) => {
  /** The scale that the fingers ask for, also beyond the limits. */
  const asked = useSharedValue(1);

  return useMemo(() => {
    const { pages, room, pitch, currentIndex, translateX, flight, deed, pinched, endPinch } = hands;
    const fromMiddle = (x: number, y: number) => {
      'worklet';
      return { x: x - room.width / 2, y: y - room.height / 2 };
    };

    const pinch = Gesture.Pinch()
      .enabled(!isVideoShown)
      .onStart(({ focalX, focalY }) => {
        if (!flight.isOpen()) return;
        const page = pages[currentIndex.get()];
        stopPage(page);
        // A drag that has begun before ends here.
        translateX.set(withSpring(-currentIndex.get() * pitch, SPRING));
        flight.open();
        asked.set(page.scale.get());
        pinched.set(fromMiddle(focalX, focalY));
        deed.set('pinch');
      })
      .onChange(({ focalX, focalY, scaleChange, numberOfPointers }) => {
        if (deed.get() !== 'pinch' || numberOfPointers !== 2) return;
        const page = pages[currentIndex.get()];
        const largest = getLargestScale(page.size.get(), room);
        asked.set(asked.get() * scaleChange);
        const scale = rubberBand(asked.get(), 1, largest, largest);
        const growth = scale / page.scale.get();
        const last = pinched.get();
        const focus = fromMiddle(focalX, focalY);
        page.scale.set(scale);
        page.x.set(focus.x + (page.x.get() - last.x) * growth);
        page.y.set(focus.y + (page.y.get() - last.y) * growth);
        pinched.set(focus);
      })
      .onFinalize(() => {
        if (deed.get() === 'pinch') endPinch();
      });

    const doubleTap = Gesture.Tap()
      .enabled(!isVideoShown)
      .numberOfTaps(2)
      .maxDelay(DOUBLE_TAP)
      .onEnd(({ x, y }, isWhole) => {
        if (!isWhole || !flight.isOpen()) return;
        const page = pages[currentIndex.get()];
        const scale = isZoomed(page) ? 1 : getFillingScale(page.size.get(), room);
        zoomTo(page, scale, room, fromMiddle(x, y));
      });
    const tap = Gesture.Tap()
      // On Android the buttons of a video would not feel the finger any more.
      .enabled(!isVideoShown || !IS_ANDROID)
      .maxDistance(10)
      .onEnd((_event, isWhole) => {
        if (isWhole) scheduleOnRN(onTap);
      });
    return { pinch, taps: Gesture.Exclusive(doubleTap, tap) };
  }, [hands, asked, onTap, isVideoShown]);
};
