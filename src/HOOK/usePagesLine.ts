import { useEffect, useState } from 'react';

import { network } from '@/Device/network';

import { useDataToRef } from './useDataToRef';

/** After a failure: whether the line is the reason, and a call when it is back. */
export const usePagesLine = (hasFailed: boolean, onBack: () => void) => {
  const [isLost, setIsLost] = useState(false);
  const latest = useDataToRef(onBack);

  useEffect(() => {
    if (!hasFailed) return;
    let wasLost = false;
    const end = network.onChange(({ isConnected, isInternetReachable }) => {
      const isNowLost = !isConnected || isInternetReachable === false;
      setIsLost(isNowLost);
      if (wasLost && !isNowLost) latest.current();
      wasLost = isNowLost;
    });
    return () => {
      end();
      setIsLost(false);
    };
  }, [hasFailed, latest]);
  return isLost;
};
