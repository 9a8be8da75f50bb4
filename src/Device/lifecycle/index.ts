/*
 * Connects the app's lifecycle to React Native and Expo. The state read on request and the changes
 * handed on both pass through stateOf, so callers meet only its three values.
 */
import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppState, BackHandler } from 'react-native';

import { inTwoRounds } from './rounds';
import { afterInteractions, nextFrame } from './schedule';
import type { AppState as State, Lifecycle } from './types';

// Right after the start the system may not know its state yet.
const stateOf = (state: string | null): State =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const lifecycle: Lifecycle = {
  state: () => stateOf(AppState.currentState),
  ...inTwoRounds((tell) => AppState.addEventListener('change', (state) => tell(stateOf(state)))),
  onBack(pressed) {
    const listener = BackHandler.addEventListener('hardwareBackPress', pressed);
    return () => listener.remove();
  },
  closeApp: () => BackHandler.exitApp(),
  restart: () => reloadAppAsync(),
  // The caller gets no promise to handle, so a failure is swallowed here; otherwise it would
  // surface as an unhandled rejection.
  keepSplash: () => void SplashScreen.preventAutoHideAsync().catch(() => false),
  hideSplash: () => SplashScreen.hide(),
  nextFrame,
  afterInteractions,
};
