import { useEffect, useState, type ReactNode } from 'react';

import { persistor } from './store';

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

/** Draws nothing until the stored state is there. */
export function RestoreGate({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    void restored().then(() => setOpen(true));
  }, []);
  return isOpen ? children : null;
}
