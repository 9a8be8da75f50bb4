import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
} from '@react-navigation/native';

import type { RouteName } from './routeNames';

/** The navigation root attaches this to its container; until then every operation below does nothing. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

export type FocusedRoute = { name?: string; key?: string; params?: Record<string, unknown> };

export const navigation = () => (navigationRef.isReady() ? navigationRef : undefined);

export const navigate = (name: RouteName, params?: object) =>
  navigation()?.dispatch(CommonActions.navigate(name, params));

/** Always adds a new screen, even when one of that name is already on top. */
export const push = (name: RouteName, params?: object) =>
  navigation()?.dispatch(StackActions.push(name, params));

export const goBack = () => navigation()?.goBack();

export const dispatch = (action: NavigationAction | ((state: NavigationState) => NavigationAction)) =>
  navigation()?.dispatch(action);

/** The screen in front, never a navigator; an empty record while there is none. */
export const getCurrentRoute = (): FocusedRoute =>
  (navigation()?.getCurrentRoute() as FocusedRoute | undefined) ?? {};
