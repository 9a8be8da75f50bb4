import { useEffect, useImperativeHandle, useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { getPriceRange } from '@/Components/PriceSlider/priceRange';
import { MAX_FILTER_DISTANCE } from '@/Config/filters';
import { useAppSelector } from '@/HOOK/useAppStore';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useMergingState } from '@/HOOK/useMergingState';
import { GeneralInformationSelectors } from '@/State/GeneralInformation';

import {
  getNoFilter,
  isDistanceFiltered,
  isPointFiltered,
  isPriceFiltered,
  toCurrency,
  toFilterValue,
  type ChosenFilter,
} from './filterValues';
import type { ModalFilterProps } from './types';

/** Kilometres. */
const NEAR = 0.3;

const UNFILTERED = {
  distanceFiltering: false,
  priceFiltering: false,
  pointFiltering: false,
  isFree: false,
  is300m: false,
};

type Resettable = { reset: () => void };

/** While the panel is closed, the working values that its sliders begin with are those applied last. */
export const useModalFilterHandler = (props: ModalFilterProps, reference: ModalFilterProps['ref']) => {
  const currency = useAppSelector(GeneralInformationSelectors.selectCurrencyCodeSetting);
  const finalValue = useRef(getNoFilter(currency));
  const [state, setState] = useMergingState(UNFILTERED);
  const filtering = state.distanceFiltering || state.priceFiltering || state.pointFiltering;
  const data = useDataToRef({ ...props, currency, filtering });

  const ratingSliderRef = useRef<Resettable>(null);
  const priceSliderRef = useRef<Resettable>(null);
  const distanceSliderRef = useRef<Resettable>(null);
  const sharedDistance = useSharedValue(MAX_FILTER_DISTANCE);
  const sharedPoint = useSharedValue(0);
  const sharedFromPrice = useSharedValue(0);
  const sharedToPrice = useSharedValue<number>(getPriceRange(currency).max);

  const showFinalValue = () => {
    const { distance, minPrice, maxPrice, point, currency: code } = finalValue.current;
    sharedDistance.set(distance);
    sharedPoint.set(point);
    sharedFromPrice.set(minPrice);
    sharedToPrice.set(maxPrice);
    setState({
      distanceFiltering: isDistanceFiltered(distance),
      priceFiltering: isPriceFiltered(minPrice, maxPrice, code),
      pointFiltering: isPointFiltered(point),
      isFree: minPrice === 0 && maxPrice === 0,
      is300m: distance === NEAR,
    });
  };
  const apply = (filter: Partial<ChosenFilter>) => {
    finalValue.current = { ...finalValue.current, ...filter };
    showFinalValue();
    data.current.onApply(toFilterValue(finalValue.current));
  };

  useEffect(() => {
    finalValue.current = toCurrency(finalValue.current, currency);
    showFinalValue();
    // oxlint-disable-next-line react/exhaustive-deps -- nothing else may take back what the sliders show
  }, [currency]);

  const handlers = useHandlers({
    ON_MODAL_HIDE: showFinalValue,
    ON_APPLY() {
      apply({
        distance: sharedDistance.get(),
        minPrice: sharedFromPrice.get(),
        maxPrice: sharedToPrice.get(),
        point: sharedPoint.get(),
      });
      data.current.onCloseModal();
    },
    /** Takes everything back without applying it; with nothing to take back it closes the panel. */
    ON_RESET() {
      if (!data.current.filtering) return data.current.onCloseModal();
      for (const slider of [ratingSliderRef, priceSliderRef, distanceSliderRef]) slider.current?.reset();
      setState({ distanceFiltering: false, priceFiltering: false, pointFiltering: false });
    },
    ON_CHANGE_DISTANCE_FINISH: ([distance]: number[]) =>
      setState({ distanceFiltering: isDistanceFiltered(distance) }),
    ON_CHANGE_PRICE_FINISH: ([low, high]: number[]) =>
      setState({ priceFiltering: isPriceFiltered(low, high, data.current.currency) }),
    ON_CHANGE_POINT_FINISH: ([point]: number[]) => setState({ pointFiltering: isPointFiltered(point) }),
  });

  useImperativeHandle(reference, () => ({
    onFree() {
      const isFree = finalValue.current.maxPrice === 0;
      apply({ minPrice: 0, maxPrice: isFree ? getPriceRange(data.current.currency).max : 0 });
    },
    on300m() {
      apply({ distance: finalValue.current.distance === NEAR ? MAX_FILTER_DISTANCE : NEAR });
    },
  }));

  const { isFree, is300m } = state;
  useEffect(() => {
    data.current.onChangeFiltering({ filtering, isFree, is300m });
  }, [data, filtering, isFree, is300m]);

  return {
    state,
    handlers,
    filtering,
    isFree,
    is300m,
    ref: { ratingSliderRef, priceSliderRef, distanceSliderRef },
    sharedValue: { sharedDistance, sharedPoint, sharedFromPrice, sharedToPrice },
  };
};
