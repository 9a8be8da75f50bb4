import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

import { useDataToRef } from './useDataToRef';

/** Calls it each time the user comes back to the screen: what it shows may have changed meanwhile. */
export const useOnReturn = (work: () => void) => {
  const latest = useDataToRef(work);
  const wasLeft = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current) latest.current();
      return () => {
        wasLeft.current = true;
      };
    }, [latest]),
  );
};
