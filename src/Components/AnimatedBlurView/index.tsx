import { View } from 'react-native';

import type { AnimatedBlurViewProps } from './types';

/** Blurs what lies behind it on iOS; elsewhere it is a plain view. */
export const AnimatedBlurView = ({ tint: _tint, intensity: _intensity, ...rest }: AnimatedBlurViewProps) => (
  <View {...rest} />
);
