/*
 * Keeps the step of the introduction in line with the pager and handles skipping and the back
 * button. Scrolling feeds two things: a shared value that moves the dots and the background, and
 * the state `currentStep`, which changes when a page has come to rest. Going back works the other
 * way round, scrolling the pager and setting the step itself.
 */
import { useEffect, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { Metrics } from '@/Themes';
import { setLayoutAnimation } from '@/Utils/layout';

import type { Props } from '.';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const PAGE_WIDTH = Metrics.screenWidth;

export function useOnboardingLogic(props: Props) {
  const [state, setState] = useMergingState({ currentStep: 1 });
  const scrollViewRef = useRef<ScrollView>(null);
  const contentOffsetX = useSharedValue(0);
  // Gives the handlers and the back listener, which is registered once, the newest props and step.
  const data = useDataToRef({ ...props, ...state });

  const showStep = (currentStep: number) => {
    // Several scroll events can report the same resting page; without this, each would start a
    // layout animation again.
    if (currentStep === data.current.currentStep) return;
    setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
    setState({ currentStep });
  };

  const handlers = useHandlers({
    ON_SCROLL({ nativeEvent }: ScrollEvent) {
      const { x } = nativeEvent.contentOffset;
      contentOffsetX.set(x);
      // A browser does not tell the end of a swipe: the pager rests where a page begins.
      const page = Math.round(x / PAGE_WIDTH);
      // Pages count from 0, steps from 1. At a width of 360, an offset of 720.4 is within 1 of
      // page 2 and gives step 3; an offset of 500 is 140 away from page 1 and changes nothing.
      if (Math.abs(x - page * PAGE_WIDTH) < 1) showStep(page + 1);
    },
    ON_SKIP: () => data.current.setShowOnboarding(false),
  });

  useEffect(
    () =>
      lifecycle.onBack(() => {
        const { currentStep } = data.current;
        if (currentStep === 1) {
          lifecycle.closeApp();
          return false;
        }
        // The 2 takes off one for the step before and one for counting from 0: from step 3 at a
        // width of 360 this scrolls to 360, where the second page begins.
        scrollViewRef.current?.scrollTo({ x: PAGE_WIDTH * (currentStep - 2) });
        showStep(currentStep - 1);
        return true;
      }),
    // oxlint-disable-next-line react/exhaustive-deps -- `showStep` reads the newest values by itself
    [],
  );

  // The picture drifts to the right while the pages move to the left.
  const backgroundImageStyle = useAnimatedStyle(() => ({
    transform: [{ translateX: contentOffsetX.get() / 3 }],
  }));

  return { state, handlers, scrollViewRef, contentOffsetX, backgroundImageStyle };
}
