/*
 * Turns the two shared values of the sheet into the motion of the swipe guide. Both styles are
 * worked out in Reanimated's worklets, so the guide follows a drag without rendering again.
 */
import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { SwipeDownGuide } from '@/Components/SwipeDownGuide';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';

type Props = { animatedIndex: SharedValue<number>; animatedPosition: SharedValue<number> };

/** Rides on the upper edge of the sheet, and fades while it is lowered. */
export const Guide = withMemo(({ animatedIndex, animatedPosition }: Props) => {
  // The index runs from 0 (lowered) to 1 (raised), so half way, at 0.5, the opacity is 0.5. The
  // clamp holds it at 1 if the sheet overshoots.
  const containerStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [0, 1], [0, 1], 'clamp'),
  }));
  const contentStyle = useAnimatedStyle(() => ({ transform: [{ translateY: animatedPosition.get() }] }));
  return (
    <SwipeDownGuide
      description={t('common.zoom.down.to.view.map')}
      animatedContainerStyle={containerStyle}
      animatedContentStyle={contentStyle}
    />
  );
});
