import { useEffect, useRef } from 'react';
import type { FlatListProps } from 'react-native';

import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';

const QUIET_SPELL = 100;

type OnEndReached = NonNullable<FlatListProps<unknown>['onEndReached']>;

/** Platform lists report their end several times in a row: only the last report of a burst counts. */
export const useDelayedEnd = (onEndReached?: OnEndReached | null) => {
  const latest = useDataToRef(onEndReached);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const { report } = useHandlers({
    report: (info: Parameters<OnEndReached>[0]) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current?.(info), QUIET_SPELL);
    },
  });
  return report;
};
