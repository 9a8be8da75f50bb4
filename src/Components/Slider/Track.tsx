import { View } from 'react-native';
import Animated, { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

import { KivStyleSheet, Colors, Size } from '@/Themes';

import type { Range } from './moveMarker';

const styles = KivStyleSheet.create({
  // The same in both schemes.
  line: { position: 'absolute', width: '100%', height: 4, borderRadius: 10, _backgroundColor: Colors.silver },
  part: { position: 'absolute', height: 4, borderRadius: 10, _backgroundColor: Colors.azureRadiance },
});

/** What is coloured: all up to the marker, all after it, or what lies between two markers. */
export type TrackPart = 'below' | 'above' | 'between';

type Props = { part: TrackPart; positions: SharedValue<number[]>; range: Range; length: number };

/** A line that is coloured where the chosen values lie. */
export function Track({ part, positions, range: { min, max }, length }: Props) {
  const chosen = useAnimatedStyle(() => {
    const [first, last] = positions.get().map((value) => ((value - min) / (max - min)) * length);
    const start = part === 'below' ? 0 : first;
    const end = { below: first, above: length, between: last }[part];
    return { left: start, width: end - start };
  });
  return (
    <View pointerEvents="none" style={{ width: length, height: Size.width4 }}>
      <View style={styles.line} />
      <Animated.View style={[styles.part, chosen]} />
    </View>
  );
}
