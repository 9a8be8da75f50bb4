/*
 * Keeps three holders of the price range in step: the caller's shared values, the state behind the
 * two texts, and the slider's markers. A drag comes in through the throttle and updates the first
 * two; typing updates all three at once. `beforeTyping` remembers the amounts that typing starts
 * from.
 */
import { useEffect, useImperativeHandle, useRef, useState } from 'react';

import type { SliderRef } from '@/Components/Slider';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';
import { formatByPattern } from '@/Utils/numbers';
import { getCurrencyFormatString } from '@/Utils/prices';

import { getPriceRange } from './priceRange';
import { createThrottle } from './throttle';
import type { PriceSliderProps } from './types';

/**
 * Milliseconds between two updates of the amounts during a drag.
 */
const REDRAW_PAUSE = 200;

/**
 * Keeps the digits alone: "300,000 x" gives 300000, and an empty text gives 0.
 */
const readAmount = (text: string) => Number(text.replace(/\D/g, ''));

export const usePriceSliderLogic = (props: PriceSliderProps, reference: PriceSliderProps['ref']) => {
  const currencyCodeSetting = useAppSelector(GeneralInformationSelectors.selectCurrencyCodeSetting);
  const currencySymbol = useAppSelector(GeneralInformationSelectors.selectCurrencySymbol);
  const range = getPriceRange(currencyCodeSetting);
  const slider = useRef<SliderRef>(null);
  const [sliderValue, setSliderValue] = useState(() => [props.fromPrice.get(), props.toPrice.get()]);
  const data = useDataToRef({ ...props, range, sliderValue });
  /**
   * The amounts before the present typing. "5" on the way to "500,000" pushes the other amount away only as
   * long as it stands there.
   */
  const beforeTyping = useRef(sliderValue);

  // Stores a pair, low amount first, without moving the markers.
  const take = (values: number[]) => {
    data.current.fromPrice.set(values[0]);
    data.current.toPrice.set(values[1]);
    setSliderValue(values);
  };
  /** Typed amounts may lie beyond the slider's end. */
  const moveMarkers = (values: number[]) =>
    slider.current?.setValues(values.map((value) => Math.min(value, data.current.range.max)));

  // Typing reports a finished change at each keystroke, and leaves `beforeTyping` as it was.
  const type = (values: number[]) => {
    take(values);
    moveMarkers(values);
    data.current.onValuesChangeFinish?.(values);
  };

  // One throttle for the life of the component; a new one on each render would forget the running
  // pause.
  const [redraws] = useState(() => createThrottle(REDRAW_PAUSE));
  // Stops a waiting update from running after unmount.
  useEffect(() => redraws.cancel, [redraws]);

  const handlers = useHandlers({
    ON_SLIDER_CHANGE: (values: number[]) =>
      redraws.run(() => {
        // Dragged amounts are meant as they stand, so they become the new base for typing.
        take(values);
        beforeTyping.current = values;
        data.current.onValuesChange?.(values);
      }),
    ON_SLIDER_CHANGE_FINISH(values: number[]) {
      // Runs the waiting update first, so that the shared values hold the last amounts when the
      // caller hears of the end.
      redraws.flush();
      data.current.onValuesChangeFinish?.(values);
    },
    ON_FOCUS_INPUT() {
      beforeTyping.current = data.current.sliderValue;
    },
    ON_CHANGE_MIN_PRICE_INPUT(text: string) {
      const low = readAmount(text);
      const high = beforeTyping.current[1];
      // A low amount that reaches the high one pushes it up by the gap: with 500,000 as the high
      // amount and a gap of 200,000, typing 500,000 gives 700,000.
      type([low, low < high ? high : low + data.current.range.gap]);
    },
    ON_CHANGE_MAX_PRICE_INPUT(text: string) {
      const high = readAmount(text);
      const low = beforeTyping.current[0];
      // The mirror case pushes the low amount down, but not below zero: 150,000 with that gap
      // gives 0.
      type([high > low ? low : Math.max(high - data.current.range.gap, 0), high]);
    },
  });

  useImperativeHandle(reference, () => ({
    reset() {
      // The full range; texts, markers and the base for typing must all return to it together.
      const values = [0, data.current.range.max];
      take(values);
      moveMarkers(values);
      beforeTyping.current = values;
      data.current.onValuesChange?.(values);
    },
  }));

  const [minValue, maxValue] = sliderValue.map((amount) =>
    formatByPattern(amount, getCurrencyFormatString(currencySymbol)),
  );
  return {
    state: { minValue, maxValue, sliderValue },
    handlers,
    currencySymbol,
    range,
    slider,
  };
};
