import { useRef } from 'react';

import { EVENT } from '@/Config/events';
import { analytics } from '@/Device/analytics';
import { useHandlers } from '@/HOOK/useHandlers';
import { emitEvent } from '@/Utils/eventBus';
import { checkPauseVideo } from '@/Utils/navigationState';

import { getCurrentRoute } from './service';

/** Tells dialogs, videos and the statistics that the user is somewhere else now. */
export const useRouteChanges = () => {
  const previousRoute = useRef<string>(undefined);
  return useHandlers({
    ON_READY: () => {
      previousRoute.current = getCurrentRoute().name;
    },
    ON_STATE_CHANGE: () => {
      const previous = previousRoute.current;
      const current = getCurrentRoute().name;
      previousRoute.current = current;
      emitEvent(EVENT.NAVIGATION_STATE_CHANGE);
      if (previous === current) return;
      // The payload names the one video that may go on playing: here none.
      if (checkPauseVideo(previous, current)) emitEvent(EVENT.PLAY_VIDEO, 'fromNavigationChange');
      analytics.logScreen(`SCREEN_NAME_${current}`, `SCREEN_CLASS_${current}`);
    },
  });
};
