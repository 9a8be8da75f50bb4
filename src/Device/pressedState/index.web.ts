import type { GetPressedState } from './types';

/** In a browser a button may not be "selected". */
export const getPressedState: GetPressedState = (isPressed) => ({ 'aria-pressed': isPressed }) as object;
