/*
 * The props shared by both variants; only the iOS one uses the blur settings.
 */
import type { BlurTint } from 'expo-blur';
import type { ViewProps } from 'react-native';

export type AnimatedBlurViewProps = ViewProps & {
  tint?: BlurTint;
  /** From 0 to 100. */
  intensity?: number;
};
