import { Easing, withTiming } from 'react-native-reanimated';

export type AnimationIn = 'bounceIn' | 'slideInUp' | 'fadeIn';
export type AnimationOut = 'bounceOut' | 'slideOutDown' | 'fadeOut';

const EASINGS = {
  // Goes a little beyond its end and comes back.
  bounceIn: Easing.out(Easing.back(1.6)),
  slideInUp: Easing.out(Easing.cubic),
  fadeIn: Easing.linear,
};
const DURATIONS = { bounceIn: 280, slideInUp: 300, fadeIn: 160 };

/** Runs the progress of a dialog to 1. */
export const runIn = (animation: AnimationIn) =>
  withTiming(1, { duration: DURATIONS[animation], easing: EASINGS[animation] });

/** `ended` hears false when the dialog is opened again on its way out. */
export const runOut = (ended: (finished?: boolean) => void) =>
  withTiming(0, { duration: 200, easing: Easing.in(Easing.quad) }, ended);

/** The look of a dialog's content on its way in or out. */
export const contentStyle = (animation: AnimationIn | AnimationOut, progress: number, height: number) => {
  'worklet';
  if (animation === 'slideInUp' || animation === 'slideOutDown')
    return { opacity: 1, transform: [{ translateY: (1 - progress) * height }, { scale: 1 }] };
  const isBouncing = animation === 'bounceIn' || animation === 'bounceOut';
  return {
    opacity: Math.min(1, progress),
    transform: [{ translateY: 0 }, { scale: isBouncing ? 0.8 + 0.2 * progress : 1 }],
  };
};
