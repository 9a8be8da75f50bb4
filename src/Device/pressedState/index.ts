import type { GetPressedState } from './types';

export const getPressedState: GetPressedState = (isPressed) => ({ 'aria-selected': isPressed });
