import {
  NavigationContainerRefContext,
  NavigationContext,
  NavigationRouteContext,
} from '@react-navigation/native';
import { useContext, useId, useLayoutEffect, type ReactNode } from 'react';

import { putLayer, removeLayer } from './layers';

/**
 * Draws its children above the whole navigation. They keep the navigation of the screen that they belong
 * to; any other context of that screen must be handed over as a value.
 */
export function Layer({ isOpen, children }: { isOpen: boolean; children: ReactNode }) {
  const id = useId();
  const container = useContext(NavigationContainerRefContext);
  const navigation = useContext(NavigationContext);
  const route = useContext(NavigationRouteContext);

  useLayoutEffect(() => {
    const node = (
      <NavigationContainerRefContext.Provider value={container}>
        <NavigationContext.Provider value={navigation}>
          <NavigationRouteContext.Provider value={route}>{children}</NavigationRouteContext.Provider>
        </NavigationContext.Provider>
      </NavigationContainerRefContext.Provider>
    );
    putLayer({ id, node, isOpen });
  });
  useLayoutEffect(() => () => removeLayer(id), [id]);
  return null;
}
