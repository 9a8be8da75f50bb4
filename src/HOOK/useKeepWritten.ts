import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useRef } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { getCurrentUserId } from '@/Utils/currentUser';

import { useDataToRef } from './useDataToRef';

/**
 * Hands over what is being written when its screen is covered or left, and when the app is: the system may end it
 * then. Give `written` as it changes.
 */
export const useKeepWritten = <Written>(written: Written, keep: (written: Written) => void) => {
  const navigation = useContext(NavigationContext);
  const data = useDataToRef({ written, keep });
  const handedOver = useRef(written);
  const writer = useRef<number | null>(undefined);
  useEffect(() => {
    writer.current = getCurrentUserId();
  }, [written]);

  useEffect(() => {
    const handOver = () => {
      const { written: now, keep: keepNow } = data.current;
      // The same post may be open once more above, where more has been written.
      if (now === handedOver.current) return;
      handedOver.current = now;
      // The next user of the phone finds nothing.
      if (!writer.current || writer.current === getCurrentUserId()) keepNow(now);
    };
    const stops = [lifecycle.onState(handOver), navigation?.addListener('blur', handOver)];
    return () => {
      for (const stop of stops) stop?.();
      handOver();
    };
  }, [data, navigation]);
};
