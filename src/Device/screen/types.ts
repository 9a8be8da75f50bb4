import type { ReactNode } from 'react';

import type { Off } from '../types';

export type ScreenMeasures = {
  /** The area that the app fills, system bars included. */
  width: number;
  height: number;
  /** The strips in it that belong to the system. */
  top: number;
  bottom: number;
};

export type Screen = {
  /** Null while there is no window. A new record after each change. */
  measures(): ScreenMeasures | null;
  onChange(changed: () => void): Off;
};

export type OnScreenProps = {
  /** Called once there is a window: what measures the screen while it loads is to be loaded there. */
  children: () => ReactNode;
};
