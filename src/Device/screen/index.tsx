import { useSyncExternalStore } from 'react';
import { AppState, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaListener, type Metrics } from 'react-native-safe-area-context';

import type { OnScreenProps, Screen, ScreenMeasures } from './types';

// iOS may draw an app before anybody sees it, with no strips at all.
let isInFront = Platform.OS !== 'ios' || AppState.currentState !== 'background';
let measures: ScreenMeasures | null = null;
const listeners = new Set<() => void>();
const tell = () => listeners.forEach((changed) => changed());

function measure({ frame: { width, height }, insets: { top, bottom } }: Metrics) {
  // A picture in front may hide the status bar for a while: nothing behind it must move up.
  const isTurned = width !== measures?.width;
  const now = { width, height, top: isTurned ? top : Math.max(top, measures?.top ?? 0), bottom };
  if (JSON.stringify(now) === JSON.stringify(measures)) return;
  measures = now;
  tell();
}

if (isInFront && initialWindowMetrics) measure(initialWindowMetrics);
AppState.addEventListener('change', (state) => {
  if (isInFront || state !== 'active') return;
  isInFront = true;
  tell();
});

export const screen: Screen = {
  measures: () => measures,
  onChange(changed) {
    listeners.add(changed);
    return () => void listeners.delete(changed);
  },
};

export function OnScreen({ children }: OnScreenProps) {
  const isOpen = useSyncExternalStore(screen.onChange, () => isInFront);
  const isMeasured = useSyncExternalStore(screen.onChange, () => measures !== null);
  return isOpen && <SafeAreaListener onChange={measure}>{isMeasured && children()}</SafeAreaListener>;
}
