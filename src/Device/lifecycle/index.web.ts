import { dev } from '../dev';
import { afterInteractions, nextFrame } from './schedule';
import type { AppState, Lifecycle } from './types';

const backListeners: (() => boolean)[] = [];

const pressBack = () => backListeners.toReversed().some((pressed) => pressed());

/** Presses the "back" of an Android phone; answers whether the app has handled it. */
dev.addControls({ back: pressBack });
// The nearest key that a keyboard has.
globalThis.document?.addEventListener('keydown', ({ key }) => key === 'Escape' && pressBack());

const state = (): AppState => (globalThis.document?.visibilityState === 'hidden' ? 'background' : 'active');

export const lifecycle: Lifecycle = {
  state,
  onState(changed) {
    const report = () => changed(state());
    globalThis.document?.addEventListener('visibilitychange', report);
    return () => globalThis.document?.removeEventListener('visibilitychange', report);
  },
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
