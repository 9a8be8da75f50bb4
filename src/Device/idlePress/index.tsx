import { StyleSheet, View } from 'react-native';

import type { IdlePress } from './types';

const take = () => true;

/** React Native has no presses for whatever it announces as disabled. */
export const idlePress: IdlePress = {
  props: { disabled: true },
  PressTaker: ({ hitSlop }) => (
    <View style={StyleSheet.absoluteFill} hitSlop={hitSlop} onStartShouldSetResponder={take} />
  ),
};
