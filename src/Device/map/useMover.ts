import { useLayoutEffect, useState } from 'react';
import { Platform } from 'react-native';
import type { Region } from './types';

/**
 * Who moves the map. Google's tells it with each move, Apple's never does: there it is whoever began last, a
 * dragging hand or the app.
 */
export function useMover({ latitude, longitude, latitudeDelta, longitudeDelta }: Partial<Region> = {}) {
  const [mover] = useState(() => {
    let isHand = false;
    return {
      noteHand: () => void (isHand = true),
      noteProgram: () => void (isHand = false),
      isHand: ({ isGesture }: { isGesture?: boolean }) => (Platform.OS === 'ios' ? isHand : !!isGesture),
    };
  });
  useLayoutEffect(() => mover.noteProgram(), [mover, latitude, longitude, latitudeDelta, longitudeDelta]);
  return mover;
}
