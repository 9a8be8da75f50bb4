import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { keyboard } from '@/Device/keyboard';

/** As high as the keyboard, at every moment of its way. */
export function KeyboardSpace() {
  const height = keyboard.useHeight();
  return <Animated.View style={useAnimatedStyle(() => ({ height: height.get() }))} />;
}
