import Animated, { interpolateColor, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Metrics } from '@/Themes';

import { dataStep } from '../dataStep';
import { useStyles } from '../Onboarding.styles';

const OFFSETS = dataStep.map((_, page) => page * Metrics.screenWidth);

type Props = { index: number; contentOffsetX: SharedValue<number> };

/** The dot of one page; it takes on the page's colour as the page moves in. */
export const Indicator = withMemo(({ index, contentOffsetX }: Props) => {
  const { styles } = useStyles();
  const colors = dataStep[index]!.colors;
  const colorStyle = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(contentOffsetX.get(), OFFSETS, colors),
  }));
  return <Animated.View style={[styles.dot, colorStyle]} />;
});
