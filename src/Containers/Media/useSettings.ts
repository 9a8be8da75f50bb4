import { useEffect, useRef } from 'react';

import { lifecycle } from '@/Device/lifecycle';
import { links } from '@/Device/links';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';

/** Lets the user allow in the phone's settings what they have refused. `onReturn` hears when they are back. */
export const useSettings = (onReturn: () => void) => {
  const latest = useDataToRef(onReturn);
  const isAway = useRef(false);
  useEffect(
    () =>
      lifecycle.onState((state) => {
        if (state !== 'active' || !isAway.current) return;
        isAway.current = false;
        latest.current();
      }),
    [latest],
  );
  return useHandlers({
    openSettings() {
      isAway.current = true;
      void links.openSettings();
    },
  }).openSettings;
};
