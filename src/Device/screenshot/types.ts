import type { Off } from '../types';

export type Screenshot = {
  /** Tells when the user has taken a picture of the screen. */
  listen(taken: () => void): Off;
};
