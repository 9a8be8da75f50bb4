import type { Ref, RefCallback } from 'react';
import { LayoutAnimation, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { IS_ANDROID, IS_IOS } from '@/Constants/platform';
import type { LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { keyboard } from '@/Device/keyboard';

type Measurement = readonly (number | undefined)[];

/** Where a view stands, with the animation that starts from there. `measure` gives the six numbers. */
export const formatMeasureData = <Value, OnChange>(
  [x, y, width, height, pageX, pageY]: Measurement,
  animatedValue: Value,
  onChangeIndex: OnChange,
) => ({
  animatedValue,
  onChangeIndex,
  x: x || 0,
  y: y || 0,
  width: width || 0,
  height: height || 0,
  pageX: pageX || 0,
  pageY: pageY || 0,
});

export type MeasureData = ReturnType<typeof formatMeasureData>;

/**
 * Animates the next layout change of the screen. Only iPhones do so, which take the length of their own preset:
 * React Native has it switched off on Android.
 */
export const setLayoutAnimation = (type: LAYOUT_ANIMATION_TYPE, duration = 300) =>
  LayoutAnimation.configureNext(
    IS_ANDROID
      ? { duration, create: { type, property: 'opacity' }, update: { type } }
      : LayoutAnimation.Presets[type],
  );

/** One reference that hands the mounted view to several; null when there is none to serve. */
export const mergeRefs = <T>(...refs: (Ref<T> | undefined)[]): RefCallback<T> | null => {
  const given = refs.filter((ref) => !!ref);
  if (given.length === 0) return null;
  return (view) => {
    for (const ref of given) {
      if (typeof ref === 'function') ref(view);
      else ref.current = view;
    }
  };
};

/** Scroll properties that leave room for the refresh control above a list. */
export const getOffsetTopForRefreshControl = (contentStyle?: StyleProp<ViewStyle>) => {
  const paddingTop = Number(StyleSheet.flatten(contentStyle)?.paddingTop) || 0;
  return IS_IOS
    ? { contentInset: { top: paddingTop }, contentOffset: { y: -paddingTop, x: 0 } }
    : { contentContainerStyle: contentStyle, scrollIndicatorInsets: { top: paddingTop / 2 } };
};

export const dismissKeyboard = () => keyboard.dismiss();
