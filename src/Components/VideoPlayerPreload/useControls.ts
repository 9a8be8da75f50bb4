import { useRef, useState } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useHandlers } from '@/HOOK/useHandlers';

export type Controls = ReturnType<typeof useControls>;

/** The controls over the video: hidden ones take no touches. */
export const useControls = (isShownFirst: boolean) => {
  const actionOpacity = useSharedValue(isShownFirst ? 1 : 0);
  const [areControlsShown, setShown] = useState(isShownFirst);
  const newest = useRef(isShownFirst);
  const animatedStyleBtnPlay = useAnimatedStyle(() => ({ opacity: actionOpacity.get() }));

  const change = (isShown: boolean) => {
    newest.current = isShown;
    setShown(isShown);
  };
  const handlers = useHandlers({
    showControls() {
      change(true);
      actionOpacity.set(1);
    },
    fadeOutControls(duration?: number) {
      // A fade that began anew at every report of the player would never end.
      if (!newest.current) return;
      change(false);
      actionOpacity.set(withTiming(0, { duration }));
    },
    toggleControls() {
      change(!newest.current);
      actionOpacity.set(withTiming(newest.current ? 1 : 0));
    },
  });
  return { actionOpacity, animatedStyleBtnPlay, areControlsShown, ...handlers };
};
