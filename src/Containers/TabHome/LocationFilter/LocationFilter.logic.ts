import { useState } from 'react';

import { checkIsFiltering, getNoFilter, type ChosenFilter } from '@/Components/ModalFilter/filterValues';
import { useFilterSliders } from '@/Components/ModalFilter/useFilterSliders';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { useSystemBack } from '@/HOOK/useSystemBack';
import { goBack } from '@/Navigation/service';

import type { Props } from '.';

export const useLocationFilterLogic = ({ route: { params = {} }, currency }: Props) => {
  const data = useDataToRef(params);
  const [start] = useState(() => {
    const untouched = getNoFilter(currency);
    const { initMinAveragePoint: point = 0, initMinPrice: minPrice = 0 } = params;
    return { ...untouched, point, minPrice, maxPrice: params.initMaxPrice ?? untouched.maxPrice };
  });
  const sliders = useFilterSliders(start);
  const [filtering, setFiltering] = useState(() => checkIsFiltering(start));

  const handlers = useHandlers({
    ON_GO_BACK: () => void goBack(),
    ON_CHANGE: (changed: Partial<ChosenFilter>) =>
      setFiltering(checkIsFiltering({ ...start, ...sliders.read(), ...changed })),
    /** Nothing is applied yet. */
    ON_RESET() {
      sliders.reset();
      setFiltering(false);
    },
    ON_APPLY() {
      const { point, minPrice, maxPrice } = sliders.read();
      data.current.onSelectValue?.({ minAveragePoint: point, minPrice, maxPrice });
      goBack();
    },
  });
  useSystemBack(handlers.ON_GO_BACK);
  return { sliders, filtering, handlers };
};
