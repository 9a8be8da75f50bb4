import { useState } from 'react';

import { isEqual } from '@/Utils/isEqual';

import type { GalleryProps } from './types';

const GAP = 16;

/** The same record until one of them changes: the gestures are made anew with it. */
export const useRules = (props: GalleryProps) => {
  const given = {
    emptySpaceWidth: props.emptySpaceWidth ?? GAP,
    doubleTapScale: props.doubleTapScale,
    doubleTapInterval: props.doubleTapInterval,
    maxScale: props.maxScale,
    pinchEnabled: props.pinchEnabled,
    disableTransitionOnScaledImage: props.disableTransitionOnScaledImage,
    hideAdjacentImagesOnScaledImage: props.hideAdjacentImagesOnScaledImage,
    disableVerticalSwipe: props.disableVerticalSwipe,
    disableSwipeUp: props.disableSwipeUp,
    // With one page there is nowhere to go.
    loop: !!props.loop && props.data.length > 1,
  };
  const [rules, setRules] = useState(given);
  if (isEqual(rules, given)) return rules;
  setRules(given);
  return given;
};
