import type { Off } from '../types';

export type Screenshot = {
  /** Asks only where the system wants it: Android before 14, which sees a new picture in the photo library. */
  requestPermission(): Promise<boolean>;
  /** Tells when the user has taken a picture of the screen. */
  listen(taken: () => void): Off;
};
