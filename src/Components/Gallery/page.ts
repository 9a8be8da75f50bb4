import {
  cancelAnimation,
  Easing,
  makeMutable,
  withDecay,
  withSpring,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { clamp } from '@/Utils/clamp';

import { getEdges, type Point, type Size } from './motion';

/** Where the fingers have put a medium, from the middle of the screen. */
export type Page = {
  /** The size of the whole medium at scale 1. */
  size: SharedValue<Size>;
  scale: SharedValue<number>;
  x: SharedValue<number>;
  y: SharedValue<number>;
};

export const makePage = (size: Size): Page => ({
  size: makeMutable(size),
  scale: makeMutable(1),
  x: makeMutable(0),
  y: makeMutable(0),
});

/** Ends without swinging. */
export const SPRING = { mass: 1, stiffness: 250, damping: 32 };
const SETTLING = { duration: 250, easing: Easing.out(Easing.cubic) };
const MIDDLE = { x: 0, y: 0 };

export const isZoomed = (page: Page) => {
  'worklet';
  return page.scale.get() > 1.01;
};

export const stopPage = (page: Page) => {
  'worklet';
  cancelAnimation(page.scale);
  cancelAnimation(page.x);
  cancelAnimation(page.y);
};

export const resetPage = (page: Page) => {
  'worklet';
  page.scale.set(1);
  page.x.set(0);
  page.y.set(0);
};

/** Scales a medium so that the point under the finger stays there, as far as its edges allow. */
export const zoomTo = (page: Page, scale: number, room: Size, point?: Point) => {
  'worklet';
  // Not as a default in the list above: on phones a worklet knows what is around it only in its body.
  const focus = point ?? MIDDLE;
  const growth = scale / page.scale.get();
  const edges = getEdges(page.size.get(), scale, room);
  const x = clamp(focus.x + (page.x.get() - focus.x) * growth, -edges.x, edges.x);
  const y = clamp(focus.y + (page.y.get() - focus.y) * growth, -edges.y, edges.y);
  page.scale.set(withTiming(scale, SETTLING));
  page.x.set(withTiming(x, SETTLING));
  page.y.set(withTiming(y, SETTLING));
};

/** Lets go of a value: it runs out between the edges, or comes back to them. */
export const glide = (value: SharedValue<number>, velocity: number, edge: number) => {
  'worklet';
  const goal = clamp(value.get(), -edge, edge);
  if (edge === 0 || goal !== value.get()) value.set(withSpring(goal, SPRING));
  else value.set(withDecay({ velocity, clamp: [-edge, edge], rubberBandEffect: true, rubberBandFactor: 5 }));
};
