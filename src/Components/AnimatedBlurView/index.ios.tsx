/*
 * Wraps the blur view of expo-blur so that Reanimated can drive its props and style.
 */
import { BlurView } from 'expo-blur';
import type { ComponentType } from 'react';
import Animated from 'react-native-reanimated';

import type { AnimatedBlurViewProps } from './types';

export const AnimatedBlurView: ComponentType<AnimatedBlurViewProps> =
  Animated.createAnimatedComponent(BlurView);
