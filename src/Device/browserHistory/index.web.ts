import type { BrowserHistory, Place } from './types';

let shown: Place = { path: '/', depth: 0 };
/** The browser moves later than it is told to. */
let isMoving = false;

/** Entries keep their depth over a reload. */
const entryDepth = (): number => window.history.state?.depth ?? 0;

function adjust() {
  if (isMoving) return;
  const { path, depth } = shown;
  const surplus = entryDepth() - depth;
  if (surplus > 0) {
    isMoving = true;
    window.history.go(-surplus);
    return;
  }
  for (let next = entryDepth() + 1; next <= depth; next++)
    window.history.pushState({ depth: next }, '', path);
  // Browsers refuse calls that come too often.
  if (window.location.pathname !== path) window.history.replaceState({ depth }, '', path);
}

export const browserHistory: BrowserHistory = {
  openedPath: () => globalThis.location?.pathname,
  show(place) {
    shown = place;
    adjust();
  },
  onMove(moved) {
    const report = () => {
      if (isMoving) {
        isMoving = false;
        adjust();
        return;
      }
      const steps = entryDepth() - shown.depth;
      if (steps !== 0) moved(steps);
    };
    window.addEventListener('popstate', report);
    return () => window.removeEventListener('popstate', report);
  },
};
