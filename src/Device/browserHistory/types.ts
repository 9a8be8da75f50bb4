import type { Off } from '../types';

export type Place = {
  /** What the address bar shows. */
  path: string;
  /** How often "back" can be pressed here before the app is left. */
  depth: number;
};

/** The browser's own "back" and "forward". A phone has neither: there nothing happens. */
export type BrowserHistory = {
  /** The path that the page was opened with. */
  openedPath(): string | undefined;
  /** Gives every step back an entry of its own, so that the browser's "back" goes through them. */
  show(place: Place): void;
  /** The user has moved by so many entries, back if negative. What the app makes of it, `show` tells. */
  onMove(moved: (steps: number) => void): Off;
};
