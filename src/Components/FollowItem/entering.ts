import type { CSSAnimationKeyframes } from 'react-native-reanimated';

import { getEnteringDelay } from '@/Utils/enteringDelay';

const FROM_BELOW: CSSAnimationKeyframes = { from: { opacity: 0, transform: [{ translateY: 25 }] } };

/** How rows of people appear, one after the other; the position is that in their page. */
export const getPersonEntering = (indexAnimation?: number) => ({
  animationName: FROM_BELOW,
  animationDuration: 300,
  animationDelay: getEnteringDelay(indexAnimation),
  animationFillMode: 'backwards' as const,
});
