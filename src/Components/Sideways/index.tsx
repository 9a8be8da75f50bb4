import type { ReactElement } from 'react';

/** Around what a finger moves sideways, such as a row of chips: on iOS the swipe back keeps off it. */
export const Sideways = ({ children }: { children: ReactElement }) => children;
