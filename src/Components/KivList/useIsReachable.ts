import { useEffect, useState } from 'react';

import { network } from '@/Device/network';

/** Whether the internet is known to be reachable, for lists that can be pulled. */
export const useIsReachable = (isNeeded: boolean) => {
  const [isReachable, setIsReachable] = useState(false);
  useEffect(() => {
    if (!isNeeded) return;
    return network.onChange((state) => setIsReachable(state.isInternetReachable === true));
  }, [isNeeded]);
  return isReachable;
};
