import { useEffect, useState, type ReactNode } from 'react';

import { tabHomeScreens } from '@/Containers/TabHome/screens';

import { persistor } from './store';

const LONGEST_WAIT = 5000;

const restored = () =>
  new Promise<void>((resolve) => {
    const resolveWhenRestored = () => {
      if (persistor.getState().bootstrapped) resolve();
    };
    persistor.subscribe(resolveWhenRestored);
    resolveWhenRestored();
  });

/** A storage or a line that never answers does not lock the user out. */
const patienceEnds = () =>
  new Promise<void>((resolve) => {
    setTimeout(resolve, LONGEST_WAIT);
  });

/** The stored state, and the page that shows it: its first frame has something to look at. */
const ready = () => Promise.race([Promise.all([restored(), tabHomeScreens.HOME.preload()]), patienceEnds()]);

/** Draws nothing until the app can begin. */
export function RestoreGate({ children }: { children: ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    void ready().then(() => setOpen(true));
  }, []);
  return isOpen ? children : null;
}
