import { isSharedValue } from 'react-native-reanimated';

const isMoving = ([key, value]: [string, unknown]) =>
  key === 'viewDescriptors' || /^(animation|transition)/.test(key) || isSharedValue(value);

/** Whether a style can only be worn by an animated component: it changes by itself, or tells how to. */
export const isAnimatedStyle = (style: unknown): boolean =>
  Array.isArray(style)
    ? style.some(isAnimatedStyle)
    : typeof style === 'object' && style !== null && Object.entries(style).some(isMoving);
