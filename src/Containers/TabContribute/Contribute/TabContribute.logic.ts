/*
 * Loads the contribution counts of the current user and decides how a failure is shown. With
 * counts on screen the failure is told apart from the page; without them it only reaches the load
 * record, which the page draws as an error.
 */
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useRecord } from '@/HOOK/useRecord';
import { tellFailure } from '@/Utils/tellFailure';

import type { Props } from '.';

export const useTabContributeLogic = (props: Props) => {
  // Counts that are all zero or missing do not pass as known: { totalFood: 0 } gives false, {
  // totalFood: 2 } gives true.
  const { currentUserId, contributeStatistic, getContributeStatistic } = props;
  /** Counts that are known already stay when others cannot be had. */
  const isKnown = Object.values(contributeStatistic).some((total) => !!total);
  const data = useDataToRef({ isKnown });
  const load = useRecord(currentUserId ?? undefined, (callback) => {
    if (!currentUserId) return;
    getContributeStatistic({
      callback(error) {
        if (error && data.current.isKnown) tellFailure(error);
        callback(error);
      },
    });
  });
  return { load, isKnown, handlers: { ON_REFRESH: load.ON_RETRY } };
};
