import { useRef } from 'react';

import { EVENT } from '@/Config/events';
import { analytics } from '@/Device/analytics';
import { useHandlers } from '@/HOOK/useHandlers';
import { emitEvent } from '@/Utils/eventBus';
import { checkPauseVideo } from '@/Utils/navigationState';

import { getCurrentRoute } from './service';

/** Tells dialogs, videos and the statistics that the user is somewhere else now. */
export const useRouteChanges = () => {
  const previousRoute = useRef(getCurrentRoute());
  return useHandlers({
    ON_READY: () => {
      previousRoute.current = getCurrentRoute();
    },
    ON_STATE_CHANGE: () => {
      const previous = previousRoute.current;
      const current = getCurrentRoute();
      previousRoute.current = current;
      // A screen that changes its own parameters, as a list does that hides the tabs, takes nobody anywhere.
      if (previous.key !== current.key) emitEvent(EVENT.NAVIGATION_STATE_CHANGE);
      if (previous.name === current.name) return;
      // The payload names the one video that may go on playing: here none.
      if (checkPauseVideo(previous.name, current.name)) emitEvent(EVENT.PLAY_VIDEO, 'fromNavigationChange');
      analytics.logScreen(`SCREEN_NAME_${current.name}`, `SCREEN_CLASS_${current.name}`);
    },
  });
};
