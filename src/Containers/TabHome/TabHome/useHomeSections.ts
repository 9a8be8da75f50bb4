import { useEffect, useState } from 'react';

import { useAskingUser } from '@/HOOK/useAskingUser';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { usePagesLine } from '@/HOOK/usePagesLine';

import type { Props } from '.';

const IDS = ['famous', 'favorite', 'stays', 'dishes', 'experiences', 'plans'] as const;
type SectionId = (typeof IDS)[number];

/**
 * Asks for all sections. A section that has nothing to show after a failure says so; while nothing is known of
 * any place, the page says it once.
 */
export const useHomeSections = (props: Props) => {
  const [failed, setFailed] = useState<readonly SectionId[]>([]);
  const data = useDataToRef({ props, failed });
  const { ask, ON_RETRY } = useHandlers({
    ask(ids: readonly SectionId[]) {
      const { getFamous, getFavorite, getStays, getDishes, getExperiences, getPlans } = data.current.props;
      const asks = {
        famous: getFamous,
        favorite: getFavorite,
        stays: getStays,
        dishes: getDishes,
        experiences: getExperiences,
        plans: getPlans,
      };
      setFailed([]);
      for (const id of ids)
        asks[id]({ callback: (error?: unknown) => error && setFailed((former) => [...former, id]) });
    },
    ON_RETRY: () => ask(data.current.failed),
  });
  const userId = useAskingUser();
  useEffect(() => ask(IDS), [ask, userId]);
  const isOffline = usePagesLine(failed.length > 0, ON_RETRY);
  const gaps: readonly string[] = failed.filter((id) => props[id].length === 0);
  return { gaps, hasFailed: gaps.includes('famous') && gaps.includes('favorite'), isOffline, ON_RETRY };
};
