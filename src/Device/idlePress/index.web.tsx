import type { IdlePress } from './types';

/** In a browser the pressable takes them itself. */
export const idlePress: IdlePress = {
  props: { disabled: false, 'aria-disabled': true },
  PressTaker: () => null,
};
