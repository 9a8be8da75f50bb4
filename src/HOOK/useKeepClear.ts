import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, type RefObject } from 'react';
import type { View } from 'react-native';

import { measureInFrame } from '@/Utils/measureInFrame';

type Control = { view: RefObject<View | null>; isInFront: () => boolean };

const controls = new Set<Control>();
const listeners = new Set<() => void>();

/** Lets passing messages rise above a control that the user needs. */
export const useKeepClear = (view: RefObject<View | null>, isNeeded = true) => {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (!isNeeded) return;
    const control = { view, isInFront: () => navigation?.isFocused() ?? true };
    controls.add(control);
    for (const tell of listeners) tell();
    return () => void controls.delete(control);
  }, [view, isNeeded, navigation]);
};

/** Calls whenever one more of these controls is there. */
export const listenToClearAreas = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Tells for each of these controls in front where it stands, from the top of the app's screen; `own` is left out. */
export const measureClearAreas = (
  measured: (area: { top: number; bottom: number }) => void,
  own?: RefObject<View | null>,
) => {
  for (const { view, isInFront } of controls)
    if (view !== own && view.current && isInFront())
      measureInFrame(view.current, ([, , , height, , top]) => {
        if (height) measured({ top, bottom: top + height });
      });
};
