import type { Stepwise } from './types';

let usesKeys = false;
const note = ({ type }: Event) => (usesKeys = type === 'keydown');
for (const type of ['keydown', 'pointerdown', 'wheel'])
  globalThis.document?.addEventListener(type, note, { capture: true, passive: true });

// What has come by a key stands clear of the bars that lie over a page.
const style = globalThis.document?.createElement('style');
if (style) {
  style.textContent = ':focus-visible { scroll-margin-block: 80px }';
  document.head.append(style);
}

export const stepwise: Stepwise = { isInUse: () => usesKeys };
