/** Limits a value to its bounds; runs inside gesture and animation handlers. */
export const clamp = (value: number, lowerBound: number, upperBound: number) => {
  'worklet';
  return Math.min(Math.max(value, lowerBound), upperBound);
};
