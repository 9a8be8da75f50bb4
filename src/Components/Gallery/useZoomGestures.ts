import { useMemo } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { IS_ANDROID } from '@/Constants/platform';

import { rubberBand } from './motion';
import { isZoomed, SPRING, stopPage, zoomTo } from './page';
import type { Hands } from './types';

type Options = { hands: Hands; isVideoShown: boolean };

/** Two fingers and a double tap zoom a photo. A single tap is for whoever shows the gallery. */
export const useZoomGestures = ({ hands, isVideoShown }: Options) => {
  /** The scale that the fingers ask for, also beyond the limits. */
  const asked = useSharedValue(1);

  return useMemo(() => {
    const { getPage, getTapScale, getMaxScale, rules, tell, flight, deed, pinched, endPinch } = hands;
    const { room, pitch, currentIndex, translateX } = hands;
    const { pinchEnabled = true, doubleTapInterval = 500 } = rules;
    const fromMiddle = (x: number, y: number) => {
      'worklet';
      return { x: x - room.width / 2, y: y - room.height / 2 };
    };

    const pinch = Gesture.Pinch()
      .enabled(!isVideoShown && pinchEnabled)
      .onStart(({ focalX, focalY }) => {
        if (!flight.isOpen()) return;
        const page = getPage();
        stopPage(page);
        // A drag that has begun before ends here.
        translateX.set(withSpring(-currentIndex.get() * pitch, SPRING));
        flight.open();
        asked.set(page.scale.get());
        pinched.set(fromMiddle(focalX, focalY));
        deed.set('pinch');
        scheduleOnRN(tell.scaleStart);
      })
      .onChange(({ focalX, focalY, scaleChange, numberOfPointers }) => {
        if (deed.get() !== 'pinch' || numberOfPointers !== 2) return;
        const page = getPage();
        const largest = getMaxScale();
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
      .maxDelay(doubleTapInterval)
      .onEnd(({ x, y }, isWhole) => {
        if (!isWhole || !flight.isOpen()) return;
        const page = getPage();
        zoomTo(page, isZoomed(page) ? 1 : getTapScale(), room, fromMiddle(x, y));
        scheduleOnRN(tell.doubleTap);
      });
    const tap = Gesture.Tap()
      // On Android the buttons of a video would not feel the finger any more.
      .enabled(!isVideoShown || !IS_ANDROID)
      .maxDistance(10)
      .onEnd((_event, isWhole) => {
        if (isWhole) scheduleOnRN(tell.tap);
      });
    return { pinch, taps: Gesture.Exclusive(doubleTap, tap) };
  }, [hands, asked, isVideoShown]);
};
