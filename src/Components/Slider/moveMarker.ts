import { clamp } from '@/Utils/clamp';

export type Range = { min: number; max: number; step: number };

/** The values after one marker moved: a step of the range, and not past the markers beside it. */
export const moveMarker = (values: number[], index: number, to: number, { min, max, step }: Range) => {
  'worklet';
  const lowest = index > 0 ? values[index - 1] : min;
  const highest = index < values.length - 1 ? values[index + 1] : max;
  const stepped = min + Math.round((to - min) / step) * step;
  const value = clamp(stepped, lowest, highest);
  return values.map((other, position) => (position === index ? value : other));
};
