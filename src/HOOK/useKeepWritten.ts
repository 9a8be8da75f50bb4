import { useEffect, useRef } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { getCurrentUserId } from '@/Utils/currentUser';

import { useDataToRef } from './useDataToRef';

/**
 * Hands over what is being written when its screen is left, and when the app is: the system may end it then.
 * Give `written` as it changes.
 */
export const useKeepWritten = <Written>(written: Written, keep: (written: Written) => void) => {
  const data = useDataToRef({ written, keep });
  const writer = useRef<number | null>(undefined);
  useEffect(() => {
    writer.current = getCurrentUserId();
  }, [written]);

  useEffect(() => {
    const hand = () => {
      // The next user of the phone finds nothing.
      if (!writer.current || writer.current === getCurrentUserId()) data.current.keep(data.current.written);
    };
    const stopListening = lifecycle.onState(hand);
    return () => {
      stopListening();
      hand();
    };
  }, [data]);
};
