/*
 * Plays a Lottie document with the native player, at once and repeatedly unless told otherwise.
 */
import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { LottieProps } from './types';

export const Lottie = ({ source, loop = true, style }: LottieProps) => (
  <LottieView source={source as AnimationObject} autoPlay loop={loop} style={style} />
);
