import { withSequence, withSpring, withTiming, type SharedValue } from 'react-native-reanimated';

const SPRING = { damping: 20, mass: 1, stiffness: 121.6, overshootClamping: false };

/**
 * A spring from `position` to `toValue`, to be given to a shared value. `clock` is true while it runs; a
 * spring that is started again meanwhile goes on from where it is.
 */
export const runSpring = (
  clock: SharedValue<boolean>,
  position: number,
  velocity: number,
  toValue: number,
) => {
  'worklet';
  const stop = (finished?: boolean) => {
    'worklet';
    if (finished) clock.set(false);
  };
  if (clock.get()) return withSpring(toValue, SPRING, stop);
  clock.set(true);
  return withSequence(
    withTiming(position, { duration: 0 }),
    withSpring(toValue, { ...SPRING, velocity }, stop),
  );
};
