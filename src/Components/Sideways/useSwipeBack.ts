import type { RefObject } from 'react';

/** The gesture that leaves the screen from anywhere on it, for those that it has to wait for. Only iOS has one. */
export const useSwipeBack = (): RefObject<undefined> | null => null;
