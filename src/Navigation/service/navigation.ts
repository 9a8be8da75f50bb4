import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
  type NavigationAction,
  type NavigationState,
  type ParamListBase,
  type PartialState,
} from '@react-navigation/native';

import { EVENT } from '@/Config/events';
import { emitEvent } from '@/Utils/eventBus';

import { ROUTE_NAME, type RouteName } from './routeNames';
import { describeRoute, isPage, type Given, type PushedName, type SectionName } from './routes';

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

/**
 * Screens above the tabs (viewer, picker, map) know no page of the tabs: they make way for it. Gives nothing when
 * one of them, such as a form, stays.
 */
const makeWay = (name: RouteName): { target?: string } | undefined => {
  const container = navigation();
  if (!container) return undefined;
  const root = container.getRootState();
  const tabs = root?.routes.find((route) => route.name === ROUTE_NAME.MAIN);
  const owner = findOwner(root, name) ? undefined : findOwner(tabs?.state, name);
  if (!owner) return {};
  container.dispatch(StackActions.popTo(ROUTE_NAME.MAIN));
  return findOwner(container.getRootState(), name) && { target: owner.key };
};

/** A screen that only takes new parameters is no change of the route, and a dialog over it would hide them. */
const closeDialogs = () => emitEvent(EVENT.NAVIGATION_STATE_CHANGE);

const open = (name: RouteName, action: NavigationAction) => {
  const way = makeWay(name);
  if (!way) return;
  closeDialogs();
  navigation()?.dispatch({ ...action, ...way });
};

/** The library opens a second screen unless told otherwise, for each navigator on the way. */
const returning = (params?: object): object | undefined =>
  params && 'screen' in params
    ? { ...params, params: returning((params as { params?: object }).params), pop: true }
    : params;

/**
 * For a section: comes back to it where it is open, which closes what lies on it, and then shows what the
 * parameters say. Opens it where it is not.
 */
export const navigate = <Name extends SectionName>(name: Name, ...[params]: Given<Name>) =>
  open(name, CommonActions.navigate(name, returning(params), { pop: true }));

/**
 * For all else: adds a screen, so that "back" leads to where the user came from. Only a page in front that shows
 * that very record takes the new parameters instead.
 */
export const push = <Name extends PushedName>(name: Name, ...[params]: Given<Name>) => {
  const way = makeWay(name);
  if (!way) return;
  const front = getCurrentRoute();
  // What is not said, such as the comment to begin with, is no reason for another one.
  const next = { ...front.params, ...params };
  const isShown =
    isPage(name) && front.name === name && describeRoute(name, next) === describeRoute(name, front.params);
  if (!isShown) return navigation()?.dispatch({ ...StackActions.push(name, params), ...way });
  closeDialogs();
  navigation()?.dispatch({ ...CommonActions.setParams(next), source: front.key });
};

/** Puts another screen in the place of the one in front: "back" passes it by. */
export const replace = <Name extends PushedName>(name: Name, ...[params]: Given<Name>) =>
  open(name, StackActions.replace(name, params));

/** Settings exist in the profile tab only: it comes to the front, from whichever tab the user opens them. */
export const openInProfileTab = (name: SectionName) =>
  open(
    ROUTE_NAME.MAIN,
    CommonActions.navigate(
      ROUTE_NAME.MAIN,
      returning({ screen: ROUTE_NAME.TAB_PROFILE, params: { screen: name, initial: false } }),
      { pop: true },
    ),
  );

export const goBack = () => navigation()?.goBack();

export const dispatch = (action: NavigationAction | ((state: NavigationState) => NavigationAction)) =>
  navigation()?.dispatch(action);

/** The screen in front, never a navigator; an empty record while there is none. */
export const getCurrentRoute = (): FocusedRoute =>
  (navigation()?.getCurrentRoute() as FocusedRoute | undefined) ?? {};
