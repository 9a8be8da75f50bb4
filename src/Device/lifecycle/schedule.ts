import type { Lifecycle } from './types';

export const nextFrame: Lifecycle['nextFrame'] = (run) => {
  const frame = requestAnimationFrame(run);
  return () => cancelAnimationFrame(frame);
};

/** Waits until the script thread has nothing else to do. */
export const afterInteractions: Lifecycle['afterInteractions'] = (run, maxMs = 500) => {
  // Some browsers have no idle callback.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(run, 0);
    return () => clearTimeout(timer);
  }
  const idle = requestIdleCallback(() => run(), { timeout: maxMs });
  return () => cancelIdleCallback(idle);
};
