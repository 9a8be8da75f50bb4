import { useEffect } from 'react';

import { EVENT } from '@/Config/events';
import { listenToEvent } from '@/Utils/eventBus';

import { useDataToRef } from './useDataToRef';

/** Closes an open modal as soon as the user is taken to another screen. */
export const useModalEvent = (isVisible: boolean, setVisible?: (visible: false) => void) => {
  const latest = useDataToRef(setVisible);
  useEffect(() => {
    if (!isVisible) return;
    return listenToEvent(EVENT.NAVIGATION_STATE_CHANGE, () => latest.current?.(false));
  }, [isVisible, latest]);
};
