import { dev } from '../dev';
import { inTwoRounds } from './rounds';
import { afterInteractions, nextFrame } from './schedule';
import type { AppState, Lifecycle } from './types';

const backListeners: (() => boolean)[] = [];

const pressBack = () => backListeners.toReversed().some((pressed) => pressed());

/** Presses the "back" of an Android phone; answers whether the app has handled it. */
dev.addControls({ back: pressBack });
// The nearest key that a keyboard has. Heard before text fields, which keep their keys to themselves.
globalThis.document?.addEventListener(
  'keydown',
  ({ key, isComposing }) => key === 'Escape' && !isComposing && pressBack(),
  true,
);

const state = (): AppState => (globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active');

export const lifecycle: Lifecycle = {
  state,
  ...inTwoRounds((tell) => globalThis.document?.addEventListener('visibilitychange', () => tell(state()))),
  onBack(pressed) {
    backListeners.push(pressed);
    return () => {
      const index = backListeners.indexOf(pressed);
      if (index >= 0) backListeners.splice(index, 1);
    };
  },
  closeApp: () => dev.record('lifecycle', 'closeApp'),
  async restart() {
    dev.record('lifecycle', 'restart');
    location.reload();
  },
  keepSplash: () => dev.record('lifecycle', 'keepSplash'),
  hideSplash: () => dev.record('lifecycle', 'hideSplash'),
  nextFrame,
  afterInteractions,
};
