import type { ValueOf } from '@/Config/valueOf';

/** Default of optional callbacks. */
export const NOOP = (): void => {};

/** Touch margin of small pressable elements. */
export const HIT_SLOP = { top: 13, bottom: 13, left: 13, right: 13 };
/** Of chips that stand 8 apart in a row: each ends where the next one begins. */
export const HIT_SLOP_CHIP = { top: 6, bottom: 6, left: 4, right: 4 };
/** For pressables that must not reach beyond their bounds. */
export const HIT_SLOP_DEFAULT = { top: 0, bottom: 0, left: 0, right: 0 };

/** Presets of an animated layout change. */
export const LAYOUT_ANIMATION_TYPE = {
  EASE_IN_EASE_OUT: 'easeInEaseOut',
  LINEAR: 'linear',
  SPRING: 'spring',
} as const;
export type LAYOUT_ANIMATION_TYPE = ValueOf<typeof LAYOUT_ANIMATION_TYPE>;
