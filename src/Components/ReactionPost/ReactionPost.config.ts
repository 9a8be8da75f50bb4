import { Keyframe } from 'react-native-reanimated';

import { REACTION_LIST } from '@/Constants/reactions';
import { Metrics, Size } from '@/Themes';

/** Side of one face at rest. */
export const ICON_SIZE = Size.width42;
export const SPACING = Size.width6;
const COUNT = REACTION_LIST.length;
export const CONTAINER_WIDTH = ICON_SIZE * COUNT + SPACING * (COUNT + 1);
/** From the left edge of the screen to the bar, which stands in its middle. */
export const SPACE_AROUND_CONTAINER = (Metrics.screenWidth - CONTAINER_WIDTH) / 2;

const BAND = ICON_SIZE + SPACING;

/** Which reaction lies under a finger, given its distance from the left edge of the screen. */
export const getIndexFromAbsoluteX = (x: number): number | null => {
  'worklet';
  const distance = x - SPACE_AROUND_CONTAINER;
  const index = Math.floor(distance / BAND);
  return distance > 0 && index < COUNT ? index : null;
};

/** The bar grows out of the place of the button below its left end, and shrinks back into it. */
const inButton = {
  opacity: 0,
  transform: [
    { translateX: Size.width20 - SPACE_AROUND_CONTAINER - CONTAINER_WIDTH / 2 },
    { translateY: Size.width30 },
    { scale: 0 },
  ],
};
const inPlace = { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] };
export const DURATION = 300;

export const AnimationEntering = new Keyframe({ 0: inButton, 100: inPlace }).duration(DURATION);
export const AnimationExiting = new Keyframe({ 0: inPlace, 100: inButton }).duration(DURATION);
