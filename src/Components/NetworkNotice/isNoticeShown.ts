import { useSyncExternalStore } from 'react';

let isShown = false;
const listeners = new Set<() => void>();

export const setNoticeShown = (isNow: boolean) => {
  isShown = isNow;
  for (const listener of listeners) listener();
};

const read = () => isShown;
const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** For screens whose last lines must not lie under the notice of a lost network: they end above it. */
export const useIsNoticeShown = () => useSyncExternalStore(listen, read, read);
