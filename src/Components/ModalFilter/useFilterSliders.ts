/*
 * Holds the four working values of a filter as shared values, so that changing one does not render
 * React again. `read` collects them in the shape of a filter without its currency, `write` puts a
 * whole filter in, and `reset` goes through the sliders themselves.
 */
import { useRef } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import type { ChosenFilter } from './filterValues';

type Resettable = { reset: () => void };

/** The working values of `FilterFields`: they limit nothing until somebody applies them. */
export const useFilterSliders = (start: ChosenFilter) => {
  const distance = useSharedValue(start.distance);
  const point = useSharedValue(start.point);
  const fromPrice = useSharedValue(start.minPrice);
  const toPrice = useSharedValue(start.maxPrice);
  const refs = {
    distance: useRef<Resettable>(null),
    price: useRef<Resettable>(null),
    point: useRef<Resettable>(null),
  };
  return {
    values: { distance, point, fromPrice, toPrice },
    refs,
    read: () => ({
      distance: distance.get(),
      point: point.get(),
      minPrice: fromPrice.get(),
      maxPrice: toPrice.get(),
    }),
    /** Sets the values while the sliders are not on the screen. */
    write(filter: ChosenFilter) {
      distance.set(filter.distance);
      point.set(filter.point);
      fromPrice.set(filter.minPrice);
      toPrice.set(filter.maxPrice);
    },
    reset() {
      // A slider that is not mounted has a null ref and is skipped.
      for (const slider of Object.values(refs)) slider.current?.reset();
    },
  };
};
export type FilterSliders = ReturnType<typeof useFilterSliders>;
