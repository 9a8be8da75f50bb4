import type { StyleProp, ViewStyle } from 'react-native';

export type LottieProps = {
  /** The parsed document; it is not changed. */
  source: { w: number; h: number; fr: number; layers: unknown[] };
  loop?: boolean;
  style?: StyleProp<ViewStyle>;
};
