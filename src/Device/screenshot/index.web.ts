import { dev } from '../dev';
import type { Screenshot } from './types';

const listeners = new Set<() => void>();

dev.addControls({
  /** Acts as if the user had taken a picture of the screen. */
  screenshot: () => listeners.forEach((taken) => taken()),
});

export const screenshot: Screenshot = {
  requestPermission: async () => true,
  listen(taken) {
    // Each call of its own, also when the same function listens twice.
    const listener = () => taken();
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
