import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

import { KivText } from '@/Components/KivText';
import { Slider, type SliderRef } from '@/Components/Slider';
import { Thumb, THUMB_SIZE } from '@/Components/Slider/Thumb';
import { MAX_FILTER_DISTANCE } from '@/Config/filters';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { KivStyleSheet, Metrics, Size, TEXT_TYPE } from '@/Themes';
import { formatNums } from '@/Utils/numbers';

type DistanceSliderProps = {
  ref?: Ref<{ reset: () => void }>;
  /** Kilometres; read only when the slider is built, written on every move. */
  distance: SharedValue<number>;
  sliderLength?: number;
  containerStyle?: StyleProp<ViewStyle>;
  onValuesChange?: (values: number[]) => void;
  onValuesChangeFinish?: (values: number[]) => void;
};

const styles = KivStyleSheet.create({
  slider: { height: THUMB_SIZE, marginTop: 24 },
  value: { position: 'absolute', top: -22, width: 100, textAlign: 'center' },
});

/** Chooses how far away a place may be. */
export const DistanceSlider = withMemo((props: DistanceSliderProps) => {
  const { distance, onValuesChange } = props;
  const slider = useRef<SliderRef>(null);
  const [start] = useState(() => [distance.get()]);

  const change = (values: number[]) => {
    distance.set(values[0]);
    onValuesChange?.(values);
  };
  useImperativeHandle(props.ref, () => ({
    reset: () => {
      change([MAX_FILTER_DISTANCE]);
      slider.current?.setValues([MAX_FILTER_DISTANCE]);
    },
  }));

  return (
    <Slider
      ref={slider}
      values={start}
      max={MAX_FILTER_DISTANCE}
      track="below"
      length={props.sliderLength ?? Metrics.screenWidth - Size.width56}
      markerSize={Size.sizeWidth(THUMB_SIZE)}
      style={[styles.slider, props.containerStyle]}
      accessibilityLabel={t('common.distance')}
      renderMarker={(value) => (
        <Thumb>
          <KivText type={TEXT_TYPE.TAG} style={styles.value}>
            {`${formatNums(value)} km`}
          </KivText>
        </Thumb>
      )}
      onValuesChange={change}
      onValuesChangeFinish={props.onValuesChangeFinish}
    />
  );
});
