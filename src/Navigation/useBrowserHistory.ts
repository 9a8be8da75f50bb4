import type { NavigationState, PartialState } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { listLayers } from '@/Components/Modal/layers';
import { EVENT } from '@/Config/events';
import { browserHistory } from '@/Device/browserHistory';
import { lifecycle } from '@/Device/lifecycle';
import { emitEvent } from '@/Utils/eventBus';

import { getPath } from './linking';
import { goBack, navigationRef } from './service';

type State = NavigationState | PartialState<NavigationState>;

/** How often "back" can be pressed before the app is left. Tabs list the ones to go back to by their keys. */
const countStepsBack = (state?: State): number => {
  if (!state) return 0;
  const { routes, index = routes.length - 1 } = state;
  const tabs = state.history as { key: string }[] | undefined;
  const behind =
    tabs?.map(({ key }) => routes.find((route) => route.key === key)) ?? routes.slice(0, index + 1);
  return behind.reduce((steps, route) => steps + countStepsBack(route?.state), behind.length - 1);
};

/**
 * Lets the browser's "back" do what the one of a phone does, and "forward" take it back. The navigation's own
 * link to the browser puts whole former states back, which fails as soon as somebody has signed in or out.
 * The returned function must be called after each change of route.
 */
export const useBrowserHistory = (logged: boolean) => {
  const visited = useRef<NavigationState[]>([]);

  const showPlace = useCallback(() => {
    const state = navigationRef.getRootState();
    if (!state) return;
    const depth = countStepsBack(state);
    visited.current[depth] = state;
    browserHistory.show({ path: getPath(state), depth });
  }, []);

  useEffect(() => {
    visited.current = [];
  }, [logged]);

  useEffect(
    () =>
      browserHistory.onMove((steps) => {
        const next = visited.current[countStepsBack(navigationRef.getRootState()) + steps];
        if (steps > 0 && next) navigationRef.resetRoot(next);
        else if (listLayers().some(({ isOpen }) => isOpen)) emitEvent(EVENT.NAVIGATION_STATE_CHANGE);
        else for (let step = steps; step < 0; step++) goBack();
        // A form may have kept its screen: then the browser has to return to it.
        lifecycle.nextFrame(showPlace);
      }),
    [showPlace],
  );
  return showPlace;
};
