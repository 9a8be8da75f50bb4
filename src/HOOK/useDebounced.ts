import { useEffect, useRef } from 'react';

import { useDataToRef } from './useDataToRef';
import { useHandlers } from './useHandlers';

/** Calls `work` with what was given last, once nobody has called for `quietMs`; never after the screen has gone. */
export const useDebounced = <Given extends unknown[]>(work: (...given: Given) => void, quietMs: number) => {
  const latest = useDataToRef({ work, quietMs });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useHandlers({
    call: (...given: Given) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current.work(...given), latest.current.quietMs);
    },
  }).call;
};
