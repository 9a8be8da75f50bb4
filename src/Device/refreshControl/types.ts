import type { ReactElement } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

/** Given to a scroll view or a list as its `refreshControl`. */
export type RefreshControlProps = {
  refreshing: boolean;
  onRefresh?(): void;
  enabled?: boolean;
  /** Distance of the resting spinner from the top. */
  progressViewOffset?: number;
  /** Colour of the spinner on iOS and in the browser. */
  tintColor?: ColorValue;
  /** Colours of the spinner on Android. */
  colors?: ColorValue[];
  /** The colour of the disc behind the spinner, on Android and in the browser. */
  progressBackgroundColor?: ColorValue;
  style?: StyleProp<ViewStyle>;
  /** The scroll view puts itself in here. */
  children?: ReactElement;
};
