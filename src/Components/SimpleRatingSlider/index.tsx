/*
 * Wraps a Slider with one marker around a score that the caller owns as a shared value. A move
 * writes the score first and then calls onValueChange, so a listener that reads sharedPoint finds
 * the new number. The ref offers a reset to 0 that takes the same path.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { ScoreMarker } from '@/Components/Rating/ScoreMarker';
import { MARKER_SIZE } from '@/Components/Rating/styles';
import { Slider, type SliderRef } from '@/Components/Slider';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet, Metrics, Size } from '@/Themes';

type SimpleRatingSliderProps = {
  ref?: Ref<{ reset: () => void }>;
  /** The chosen score, from 0 to 100; read only when the slider is built, written on every move. */
  sharedPoint: SharedValue<number>;
  /**
   * In points; when missing, it is the screen width less Size.width56.
   */
  sliderLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onValueChange?: (point: number) => void;
  onValuesChangeFinish?: (values: number[]) => void;
};

const styles = KivStyleSheet.create({ slider: { height: MARKER_SIZE, marginTop: 24 } });

/** Chooses the lowest score that passes a filter. */
export const SimpleRatingSlider = withMemo((props: SimpleRatingSliderProps) => {
  const { sharedPoint, onValueChange } = props;
  const slider = useRef<SliderRef>(null);
  // Kept in state so that the slider gets the same list at each render. A later write to
  // sharedPoint from outside does not move the marker.
  const [start] = useState(() => [sharedPoint.get()]);

  const change = ([point]: number[]) => {
    sharedPoint.set(point);
    onValueChange?.(point);
  };
  useImperativeHandle(props.ref, () => ({
    reset: () => {
      // The slider's setValues tells nobody, so the score and onValueChange are served here. A
      // reset does not call onValuesChangeFinish.
      change([0]);
      slider.current?.setValues([0]);
    },
  }));

  return (
    <Slider
      ref={slider}
      values={start}
      track="above"
      length={props.sliderLength ?? Metrics.screenWidth - Size.width56}
      markerSize={Size.sizeWidth(MARKER_SIZE)}
      style={[styles.slider, props.containerStyle]}
      accessibilityLabel={t('common.rated.point')}
      renderMarker={(score) => <ScoreMarker score={score} />}
      onValuesChange={change}
      onValuesChangeFinish={props.onValuesChangeFinish}
    />
  );
});
