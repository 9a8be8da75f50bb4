import type { Off } from '../types';

export type AppState = 'active' | 'inactive' | 'background';

export type Lifecycle = {
  state(): AppState;
  onState(changed: (state: AppState) => void): Off;
  /** Comes after all of `onState`, in the same moment: an Android app that is left may run nothing later. */
  afterState(changed: (state: AppState) => void): Off;
  /** The system's "back"; `true` says that the press was handled. The listener added last is asked first. */
  onBack(pressed: () => boolean): Off;
  /** iOS forbids an app to close itself: nothing happens there. */
  closeApp(): void;
  restart(): Promise<void>;
  /** Leaves the launch screen until `hideSplash`. Call it while the scripts load. */
  keepSplash(): void;
  hideSplash(): void;
  nextFrame(run: () => void): Off;
  /** Runs when touches and transitions are done, at the latest after `maxMs`. */
  afterInteractions(run: () => void, maxMs?: number): Off;
};
