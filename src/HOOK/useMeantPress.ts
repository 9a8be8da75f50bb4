import { useState } from 'react';

/** Longer than the pause within a double press, in milliseconds. */
export const DOUBLE_PRESS = 500;
/** How far the finger moves meanwhile, in points. */
const SAME_PLACE = 24;

/**
 * What a press tells. Keyboards and screen readers press without a place; a browser counts the presses of a
 * burst in `detail`.
 */
type Press = { nativeEvent?: { pageX?: number; pageY?: number; detail?: number } };

let last = { control: {}, time: -Infinity, x: 0, y: 0 };

/** Whoever has typed since the last press has seen what came then: their next press is no second one. */
export const endDoublePress = () => {
  last = { ...last, x: Infinity };
};

/** How soon after a swipe a browser takes its end for a press on what it has moved, in milliseconds. */
const ECHO = 100;
let swipedAt = -Infinity;
export const noteSwipe = () => {
  swipedAt = performance.now();
};

/**
 * Whether a press was meant for what stood under the finger before: the second one of a double press lands on
 * the screen or dialog that the first one has opened, or has brought back.
 */
export const isStrayPress = (control: object, event?: Press) => {
  const { pageX: x, pageY: y, detail } = event?.nativeEvent ?? {};
  if (!x || !y) return false;
  const time = performance.now();
  if (time - swipedAt < ECHO) return true;
  // Where the new screen takes long to draw, the second press of a mouse is heard late.
  const isSecond = detail ? detail > 1 : time - last.time < DOUBLE_PRESS;
  const isStray = last.control !== control && isSecond && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
  last = { control: isStray ? last.control : control, time, x, y };
  return isStray;
};

/** For a plain pressable around or behind others, such as the dimmed screen behind a dialog. */
export const useMeantPress = (onPress?: () => void) => {
  const [control] = useState({});
  return onPress && ((event?: Press) => void (isStrayPress(control, event) || onPress()));
};
