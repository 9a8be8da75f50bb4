import type { EVENT } from '@/Config/events';

type Listener = (payload?: unknown) => void;

const listeners = new Map<EVENT, Set<Listener>>();

/** Tells everybody who listens to one of the app's few named events. */
export const emitEvent = (name: EVENT, payload?: unknown) => {
  for (const listener of listeners.get(name) ?? []) listener(payload);
};

/** The returned function ends the listening. */
export const listenToEvent = (name: EVENT, listener: Listener) => {
  const others = listeners.get(name) ?? new Set();
  listeners.set(name, others.add(listener));
  return () => {
    others.delete(listener);
  };
};
