import { useEffect, useMemo } from 'react';
import { Easing, useSharedValue, withTiming, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import { useDataToRef } from '@/HOOK/useDataToRef';
import type { AnimationSpec } from '@/HOOK/useShareMediaLayout';

const FLIGHT = { duration: 280, easing: Easing.out(Easing.cubic) };
/** The picture may need some frames until it covers its tile. */
const HIDING = { duration: 60 };

type Options = {
  /** The tile that was pressed; the one who opens the gallery keeps it at the medium that is shown. */
  animationSpec?: SharedValue<AnimationSpec | null>;
  onClosed: () => void;
};

export type Flight = ReturnType<typeof useFlight>;

/** The way of a medium out of its tile when the gallery opens, and back when it closes. */
export const useFlight = ({ animationSpec, onClosed }: Options) => {
  const latest = useDataToRef(onClosed);
  /** 0 over the tile, 1 on the open screen; a medium that is dragged away takes it down too. */
  const triggerAnimation = useSharedValue(0);
  /** From this progress on the whole medium is seen where the fingers put it. */
  const wholeAt = useSharedValue(1);

  const flight = useMemo(() => {
    const leave = () => latest.current();
    const showTile = () => {
      'worklet';
      animationSpec?.get()?.animatedValue.set(1);
    };
    const hideTile = () => {
      'worklet';
      animationSpec?.get()?.animatedValue.set(withTiming(0, HIDING));
    };
    const open = () => {
      'worklet';
      triggerAnimation.set(
        withTiming(1, FLIGHT, (isFinished) => {
          if (isFinished) wholeAt.set(0);
        }),
      );
    };
    const isOpen = () => {
      'worklet';
      return triggerAnimation.get() >= wholeAt.get();
    };
    const close = () => {
      'worklet';
      if (isOpen()) wholeAt.set(triggerAnimation.get());
      triggerAnimation.set(
        withTiming(0, FLIGHT, (isFinished) => {
          if (!isFinished) return;
          showTile();
          scheduleOnRN(leave);
        }),
      );
    };
    const getProgress = () => {
      'worklet';
      return isOpen() ? 1 : triggerAnimation.get() / wholeAt.get();
    };
    return { triggerAnimation, animationSpec, open, close, isOpen, getProgress, showTile, hideTile };
  }, [triggerAnimation, wholeAt, animationSpec, latest]);

  useEffect(() => {
    flight.open();
    scheduleOnUI(flight.hideTile);
    // The system's "back" takes the screen away without a flight.
    return () => scheduleOnUI(flight.showTile);
  }, [flight]);
  return flight;
};
