import { useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { getPriceRange } from '@/Components/PriceSlider/priceRange';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useSystemBack } from '@/HOOK/useSystemBack';
import { goBack } from '@/Navigation/service';
import { checkIsFiltering } from '@/Utils/prices';

import type { Props } from '.';

type Resettable = { reset: () => void };

export const useLocationFilterLogic = ({ route: { params = {} }, currency }: Props) => {
  const { initMinAveragePoint = 0, initMinPrice = 0, initMaxPrice = getPriceRange(currency).max } = params;
  const sharedPoint = useSharedValue(initMinAveragePoint);
  const sharedFromPrice = useSharedValue(initMinPrice);
  const sharedToPrice = useSharedValue<number>(initMaxPrice);
  const ratingSliderRef = useRef<Resettable>(null);
  const priceSliderRef = useRef<Resettable>(null);
  const data = useDataToRef(params);

  const check = () =>
    checkIsFiltering({
      point: sharedPoint.get(),
      fromPrice: sharedFromPrice.get(),
      toPrice: sharedToPrice.get(),
    });
  const [filtering, setFiltering] = useState(() =>
    checkIsFiltering({ point: initMinAveragePoint, fromPrice: initMinPrice, toPrice: initMaxPrice }),
  );

  const handlers = useHandlers({
    ON_GO_BACK: () => void goBack(),
    ON_UPDATE_BUTTON_TEXT: () => setFiltering(check()),
    /** Nothing is applied yet. */
    ON_RESET() {
      ratingSliderRef.current?.reset();
      priceSliderRef.current?.reset();
      setFiltering(false);
    },
    ON_APPLY() {
      data.current.onSelectValue?.({
        minAveragePoint: sharedPoint.get(),
        minPrice: sharedFromPrice.get(),
        maxPrice: sharedToPrice.get(),
      });
      goBack();
    },
  });
  useSystemBack(handlers.ON_GO_BACK);
  return {
    state: { filtering },
    handlers,
    sharedValues: { sharedPoint, sharedFromPrice, sharedToPrice },
    refs: { ratingSliderRef, priceSliderRef },
  };
};
