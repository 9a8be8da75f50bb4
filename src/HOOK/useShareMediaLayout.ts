import { useRef } from 'react';
import type { View } from 'react-native';
import { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';

import { formatMeasureData } from '@/Utils/layout';
import { measureInFrame } from '@/Utils/measureInFrame';

/** Where a thumbnail lies, for the viewer that opens from there. */
export type AnimationSpec = {
  /** Opacity of the thumbnail; the viewer hides it while it is open. */
  animatedValue: SharedValue<number>;
  /** Tells the layout that the viewer shows another media. */
  onChangeIndex?: (index: number) => void;
  x: number;
  y: number;
  width: number;
  height: number;
  pageX: number;
  pageY: number;
};

type Options<Media> = { onPressMedia: (spec: AnimationSpec, media: Media) => void };

/** For a layout whose parent opens the viewer: a press hands over where the picture lies. */
export const useShareMediaLayout = <Media>({ onPressMedia }: Options<Media>) => {
  const refContainerMedia = useRef<View>(null);
  const animatedValue = useSharedValue(1);
  const animatedStyle = useAnimatedStyle(() => ({ opacity: animatedValue.get() }));

  const measureAndPress = (media: Media) => {
    if (!refContainerMedia.current) return;
    measureInFrame(refContainerMedia.current, (place) =>
      onPressMedia(formatMeasureData(place, animatedValue, undefined), media),
    );
  };
  return { refContainerMedia, onPressMedia: measureAndPress, animatedStyle, animatedValue };
};
