import type { BrowserHistory } from './types';

export const browserHistory: BrowserHistory = {
  openedPath: () => undefined,
  show() {},
  onMove: () => () => {},
};
