import { listenToMenuKey } from './holdByKey';
import { keepInSight } from './keepInSight';
import type { Stepwise } from './types';

let usesKeys = false;
const note = ({ type }: Event) => (usesKeys = type === 'keydown');
for (const type of ['keydown', 'pointerdown', 'wheel'])
  globalThis.document?.addEventListener(type, note, { capture: true, passive: true });

if (globalThis.document) {
  listenToMenuKey();
  document.addEventListener('focusin', ({ target }) => usesKeys && keepInSight(target as Element));
}

export const stepwise: Stepwise = { isInUse: () => usesKeys };
