import { useEffect, useRef } from 'react';
import type { GestureResponderHandlers } from 'react-native';

/** How long a finger must rest, in milliseconds: a tap ends sooner. */
const HOLD_MS = 120;

/** Handlers for a view that begins something when a finger rests on it. */
export const useHold = (begin: () => void): GestureResponderHandlers => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const end = () => clearTimeout(timer.current);
  useEffect(() => end, []);
  return {
    onStartShouldSetResponder: () => true,
    onResponderGrant: () => {
      timer.current = setTimeout(begin, HOLD_MS);
    },
    onResponderRelease: end,
    onResponderTerminate: end,
  };
};
