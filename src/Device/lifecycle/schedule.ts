import type { Lifecycle } from './types';

/** How long to wait for a frame, in milliseconds: an app that is seen draws one sooner. */
const NO_FRAME_MS = 100;

/** What nobody sees gets no frames, such as a page behind another one: there a timer takes their place. */
export const nextFrame: Lifecycle['nextFrame'] = (run) => {
  const stop = () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
  const runOnce = () => {
    stop();
    run();
  };
  const frame = requestAnimationFrame(runOnce);
  const timer = setTimeout(runOnce, NO_FRAME_MS);
  return stop;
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
