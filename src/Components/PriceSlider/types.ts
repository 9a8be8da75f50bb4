import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

export type PriceSliderProps = {
  ref?: Ref<{ reset: () => void }>;
  /** The chosen amounts, in the user's currency; read only when the slider is built, written from then on. */
  fromPrice: SharedValue<number>;
  toPrice: SharedValue<number>;
  sliderLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
  /** Called while a marker moves, and for a reset. */
  onValuesChange?: (values: number[]) => void;
  /** Called when a marker is let go, and for every change of a typed amount. */
  onValuesChangeFinish?: (values: number[]) => void;
};
