import { getFrame } from './frame';

/** The screen for which the lengths of the design are given. */
const DESIGN = { width: 375, height: 812 };

/** A tablet has more room for the design: nothing in it grows beyond its size on the largest phones. */
const LARGEST_PHONE = { width: 500, height: 1000 };

/** Scales lengths of the design to a screen; without one to the present. Styles take `Size`, measured once. */
export const scaleTo = ({ width, height } = getFrame()) => ({
  sizeWidth: (length: number) => (length * Math.min(width, LARGEST_PHONE.width)) / DESIGN.width,
  sizeHeight: (length: number) => (length * Math.min(height, LARGEST_PHONE.height)) / DESIGN.height,
});
