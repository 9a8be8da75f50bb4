import { useEffect, useState } from 'react';

import { useHandlers } from '@/HOOK/useHandlers';
import { usePagesLine } from '@/HOOK/usePagesLine';

import type { Props } from '.';

/** Asks for all sections. While nothing is known of any place, the page says once that it could not be loaded. */
export const useHomeSections = (props: Props) => {
  const { getFamous, getFavorite, getStays, getDishes, getExperiences, getPlans } = props;
  const [hasFailed, setFailed] = useState(false);
  const { ON_RETRY } = useHandlers({
    ON_RETRY() {
      setFailed(false);
      const callback = (error?: unknown) => error && setFailed(true);
      for (const ask of [getFamous, getFavorite, getStays, getDishes, getExperiences, getPlans])
        ask({ callback });
    },
  });
  useEffect(() => ON_RETRY(), [ON_RETRY]);
  const isOffline = usePagesLine(hasFailed, ON_RETRY);
  const isEmpty = props.famous.length === 0 && props.favorite.length === 0;
  return { hasFailed: hasFailed && isEmpty, isOffline, ON_RETRY };
};
