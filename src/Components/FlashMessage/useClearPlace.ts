import { useEffect, useState, type RefObject } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';

import { useDebounced } from '@/HOOK/useDebounced';
import { listenToClearAreas, measureClearAreas } from '@/HOOK/useKeepClear';
import { useKeyboard } from '@/HOOK/useKeyboard';

const GAP = 8;
/** Milliseconds between two looks for a free place: dialogs slide in and fields get the focus meanwhile. */
const LOOK_AGAIN = 200;
/** Milliseconds that views take to answer where they stand. */
const MEASURED_AFTER = 50;
/** Longer than dialogs slide in, and than a banner then takes to its new place. */
const SETTLING = 500;

type Area = { top: number; bottom: number };

/** How far a banner must rise from its usual place, so that it covers none of the areas. */
export const findRise = (place: Area, areas: Area[]) => {
  const height = place.bottom - place.top;
  let { bottom } = place;
  // Areas that reach up to the top of the screen leave no room above them.
  const avoidable = areas.filter(({ top }) => top > height + GAP);
  for (const area of avoidable.sort((one, other) => other.bottom - one.bottom))
    if (area.top < bottom + GAP && area.bottom > bottom - height - GAP) bottom = area.top - GAP;
  return bottom < height ? 0 : place.bottom - bottom;
};

/**
 * Where a banner lies: `onLayout` belongs to it, `screenHeight` is its host's, without which the keyboard does not
 * matter. One that others rise above names itself as `own`. Until `isAtRest` it is on its way over controls that
 * have just come: the presses there are meant for them.
 */
export const useClearPlace = (screenHeight?: number, own?: RefObject<View | null>, isShown = true) => {
  const [place, setPlace] = useState<Area>();
  const [rise, setRise] = useState(0);
  const [isAtRest, setAtRest] = useState(true);
  const settle = useDebounced(setAtRest, SETTLING);
  const [keyboardHeight] = useKeyboard();

  useEffect(() => {
    if (!isShown || !place || place.top === place.bottom) return;
    const look = () => {
      const areas: Area[] = [];
      if (screenHeight !== undefined)
        areas.push({ top: screenHeight - keyboardHeight, bottom: screenHeight });
      measureClearAreas((area) => areas.push(area), own);
      setTimeout(() => setRise(findRise(place, areas)), MEASURED_AFTER);
    };
    const move = () => {
      setAtRest(false);
      settle(true);
      look();
    };
    move();
    const timer = setInterval(look, LOOK_AGAIN);
    const stopListening = listenToClearAreas(move);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, [place, screenHeight, keyboardHeight, own, isShown, settle]);

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setPlace({ top: layout.y, bottom: layout.y + layout.height });
  return { rise, isAtRest, onLayout };
};
