import { useCallback, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { push, ROUTE_NAME } from '@/Navigation/service';
import { formatMeasureData } from '@/Utils/layout';
import { measureInFrame } from '@/Utils/measureInFrame';
import type { MediaItem } from '@/Utils/mediaItem';

import { useDataToRef } from './useDataToRef';
import type { AnimationSpec } from './useShareMediaLayout';

type Options = {
  medias: readonly MediaItem[];
  /** For a list: brings into view the thumbnail that the viewer is to go back to. */
  onShowIndex?: (index: number) => void;
};

/** Milliseconds that a list takes to scroll to a thumbnail and draw it. */
const SCROLLING = 100;

/** For a layout of several thumbnails that opens the viewer itself, from the place of the pressed one. */
export const useShareMultipleMediaLayout = ({ medias, onShowIndex }: Options) => {
  const latest = useDataToRef({ onShowIndex });
  const refContainerMedia = useRef<(View | null)[]>([]);
  const animatedValue = useSharedValue(1);
  const selectedIndex = useSharedValue(0);
  const animationSpec = useSharedValue<AnimationSpec | null>(null);

  const assignRef = useCallback(
    (index: number) => (view: View | null) => {
      refContainerMedia.current[index] = view;
    },
    [],
  );

  const onPressMedia = useMemo(() => {
    const measureThumbnail = (index: number, measured?: () => void) => {
      const view = refContainerMedia.current[index];
      if (!view) return;
      measureInFrame(view, (place) => {
        animationSpec.set(formatMeasureData(place, animatedValue, onChangeIndex));
        measured?.();
      });
    };
    const onChangeIndex = (index: number) => {
      selectedIndex.set(index);
      if (!latest.current.onShowIndex) return measureThumbnail(index);
      latest.current.onShowIndex(index);
      setTimeout(() => selectedIndex.get() === index && measureThumbnail(index), SCROLLING);
    };
    return (initialIndex: number) => () =>
      measureThumbnail(initialIndex, () => {
        selectedIndex.set(initialIndex);
        push(ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC, {
          medias,
          onChangeIndex,
          animationSpec,
          initialIndex,
        });
      });
  }, [medias, latest, animatedValue, animationSpec, selectedIndex]);

  /** A hook of its own: call it once for each thumbnail, in the component that draws it. */
  const animatedStyle = (index: number) =>
    // oxlint-disable-next-line react/rules-of-hooks -- see above
    useAnimatedStyle(() => ({ opacity: index === selectedIndex.get() ? animatedValue.get() : 1 }));

  return { refContainerMedia, assignRef, onPressMedia, animatedStyle, animatedValue };
};
