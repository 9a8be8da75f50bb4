import { getFrame } from './frame';

/** The screen for which the lengths of the design are given. */
const DESIGN = { width: 375, height: 812 };

/** A tablet has more room for the design: nothing in it grows beyond its size on the largest phones. */
const LARGEST_PHONE = { width: 500, height: 1000 };

/** The least that a finger hits: it stays as it is where the screen is narrower than the design. */
const TOUCH = 44;

/** Scales lengths of the design to a screen; without one to the present. Styles take `Size`, measured once. */
export const scaleTo = ({ width, height } = getFrame()) => ({
  sizeWidth(length: number) {
    const scaled = (length * Math.min(width, LARGEST_PHONE.width)) / DESIGN.width;
    return length === TOUCH ? Math.max(TOUCH, scaled) : scaled;
  },
  sizeHeight: (length: number) => (length * Math.min(height, LARGEST_PHONE.height)) / DESIGN.height,
});
