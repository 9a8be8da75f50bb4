import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { ROUTE_NAME, type RouteName } from './routeNames';

type State = NavigationState | PartialState<NavigationState>;

/** The navigation root attaches this to its container; until then every operation below does nothing. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();

type FocusedRoute = { name?: string; key?: string; params?: Record<string, unknown> };

export const navigation = () => (navigationRef.isReady() ? navigationRef : undefined);

/** The navigators around the screen in front, the innermost first. */
const listStates = (state?: State): State[] => {
  if (!state) return [];
  const { routes, index = routes.length - 1 } = state;
  return [...listStates(routes[index]?.state), state];
};
const findOwner = (state: State | undefined, name: string) =>
  listStates(state).find(({ routeNames }) => routeNames?.includes(name));

/** Screens above the tabs (viewer, picker, map) know no page of the tabs: they make way for it. */
const open = (name: RouteName, action: NavigationAction) => {
  const container = navigation();
  if (!container) return;
  const root = container.getRootState();
  const tabs = root?.routes.find((route) => route.name === ROUTE_NAME.MAIN);
  const owner = findOwner(root, name) ? undefined : findOwner(tabs?.state, name);
  if (!owner) return container.dispatch(action);
  container.dispatch(StackActions.popTo(ROUTE_NAME.MAIN));
  // A form may have kept its screen.
  if (findOwner(container.getRootState(), name)) container.dispatch({ ...action, target: owner.key });
};

/** The library opens a second screen unless told otherwise, for each navigator on the way. */
const returning = (params?: { screen?: string; params?: object }): object | undefined =>
  params?.screen ? { ...params, params: returning(params.params), pop: true } : params;

/**
 * Comes back to the nearest open screen of that name, which then shows what the parameters say; opens one if
 * there is none.
 */
export const navigate = (name: RouteName, params?: object) =>
  open(name, CommonActions.navigate(name, returning(params), { pop: true }));

/** Always adds a new screen, even when one of that name is already on top. */
export const push = (name: RouteName, params?: object) => open(name, StackActions.push(name, params));

/** Puts another screen in the place of the one in front: "back" passes it by. */
export const replace = (name: RouteName, params?: object) => open(name, StackActions.replace(name, params));

/** Settings and the like stand in the profile tab alone, also for who looks at a profile in another tab. */
export const openInProfileTab = (name: RouteName, params?: object) =>
  navigate(ROUTE_NAME.MAIN, {
    screen: ROUTE_NAME.TAB_PROFILE,
    params: { screen: name, params, initial: false },
  });

export const goBack = () => navigation()?.goBack();

export const dispatch = (action: NavigationAction | ((state: NavigationState) => NavigationAction)) =>
  navigation()?.dispatch(action);

/** The screen in front, never a navigator; an empty record while there is none. */
export const getCurrentRoute = (): FocusedRoute =>
  (navigation()?.getCurrentRoute() as FocusedRoute | undefined) ?? {};
