import { useEffect } from 'react';

import { useDataToRef } from '@/HOOK/useDataToRef';

/** Other screens show the same list: when the user leaves while it is filtered, `ask` brings the whole one back. */
export const useUnfilteredAfterwards = (isFiltered: boolean, ask: () => void) => {
  const latest = useDataToRef({ isFiltered, ask });
  useEffect(
    () => () => {
      if (latest.current.isFiltered) latest.current.ask();
    },
    [latest],
  );
};
