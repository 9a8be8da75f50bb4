/*
 * Sets a slider with two markers above two text fields for the same range. The logic hook holds
 * the amounts and gives both inputs their handlers. The slider gets its values only at the start
 * and is later moved through its ref, while the fields are given their texts anew on each render.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Row } from '@/Components/Row';
import { Slider } from '@/Components/Slider';
import { Thumb, THUMB_SIZE } from '@/Components/Slider/Thumb';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Metrics, Size } from '@/Themes';

import { AmountInput } from './AmountInput';
import { usePriceSliderLogic } from './PriceSlider.logic';
import { useStyles } from './styles';
import type { PriceSliderProps } from './types';

/**
 * Defined once, so the slider does not get a new function on each render.
 */
const renderThumb = () => <Thumb />;

/** Chooses a range of prices in the user's currency, by two markers or by typing. */
export const PriceSlider = withMemo((props: PriceSliderProps) => {
  const { styles } = useStyles();
  const { state, handlers, currencySymbol, range, slider } = usePriceSliderLogic(props, props.ref);
  // Read once: the markers move by themselves, and late values would pull them back under the finger.
  const [start] = useState(() => state.sliderValue.map((value) => Math.min(value, range.max)));
  // What both fields share; the focus handler must be on each, as it notes the amounts before
  // typing starts.
  const inputProps = { symbol: currencySymbol, onFocus: handlers.ON_FOCUS_INPUT };

  // The slider's length is the caller's or else the screen width less a fixed margin. The fields
  // show formatted state, so "500000" typed in dong comes back as "500,000".
  return (
    <View style={props.containerStyle}>
      <Slider
        ref={slider}
        values={start}
        max={range.max}
        step={range.step}
        track="between"
        length={props.sliderLength ?? Metrics.screenWidth - Size.width56}
        markerSize={Size.sizeWidth(THUMB_SIZE)}
        style={styles.slider}
        accessibilityLabel={t('common.price')}
        renderMarker={renderThumb}
        onValuesChange={handlers.ON_SLIDER_CHANGE}
        onValuesChangeFinish={handlers.ON_SLIDER_CHANGE_FINISH}
      />
      <Row>
        <AmountInput
          {...inputProps}
          name={t('common.from')}
          value={state.minValue}
          onChangeText={handlers.ON_CHANGE_MIN_PRICE_INPUT}
        />
        <View style={styles.bar} />
        <AmountInput
          {...inputProps}
          name={t('common.to')}
          value={state.maxValue}
          onChangeText={handlers.ON_CHANGE_MAX_PRICE_INPUT}
        />
      </Row>
    </View>
  );
});
