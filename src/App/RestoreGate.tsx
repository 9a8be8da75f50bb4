import { useEffect, useState, type ReactNode } from 'react';

import { effectsStarted, persistor } from './store';

const LONGEST_WAIT = 5000;

/** Resolves when the stored state is there; a storage that never answers does not lock the user out. */
const restored = () =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, LONGEST_WAIT);
    const resolveWhenRestored = () => {
      if (!persistor.getState().bootstrapped) return;
      clearTimeout(timer);
      resolve();
    };
    persistor.subscribe(resolveWhenRestored);
    resolveWhenRestored();
  });

/** Draws nothing until the stored state is there and requests are answered. */
export function RestoreGate({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    const open = () => setOpen(true);
    // Scripts that could not be loaded are reported by what stands behind the gate.
    Promise.all([restored(), effectsStarted]).then(open, open);
  }, []);
  return isOpen ? children : null;
}
