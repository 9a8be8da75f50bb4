import {
  CommonActions,
  type NavigationAction,
  type NavigationState,
  type PartialState,
  type Route,
} from '@react-navigation/native';
import { getCurrentRoute, ROUTE_NAME } from '@/Navigation/service';

type Params = Record<string, unknown> | undefined;
type SomeRoute = Omit<Route<string>, 'key'> & {
  key?: string;
  state?: NavigationState | PartialState<NavigationState>;
};

/** What the helpers use of a screen's navigator; the container's handle has it too. */
export type NavigationHandle = {
  dispatch?: (action: NavigationAction | ((state: NavigationState) => NavigationAction)) => void;
  getState?: () => NavigationState | undefined;
  getParent?: () => NavigationHandle | undefined;
};

/** Opening or closing one of these leaves playing videos alone. */
export const VIDEO_KEEP_PLAYING_ROUTES: readonly string[] = [ROUTE_NAME.REACTION_ACTION];

/** The bottom tab bar hides while one of these is in front. */
export const TAB_BAR_HIDDEN_ROUTES: readonly string[] = [
  ROUTE_NAME.CREATE_POST,
  ROUTE_NAME.CREATE_SHARE_MY_MAP,
  ROUTE_NAME.TAG_LOCATION,
  ROUTE_NAME.TAG_USER,
  ROUTE_NAME.CHOOSE_LOCATION,
  ROUTE_NAME.CREATE_LOCATION_REVIEW,
  ROUTE_NAME.POST_DETAIL,
  ROUTE_NAME.POST_DETAIL_IMAGE,
  ROUTE_NAME.SHARE_STATISTIC,
  ROUTE_NAME.TAG_USER_STATISTIC,
  ROUTE_NAME.POST_REACTION_STATISTIC,
  ROUTE_NAME.MESSAGE_REACTION_STATISTIC,
  ROUTE_NAME.MESSAGE_DETAIL,
  ROUTE_NAME.MESSAGE_REACTION,
  ROUTE_NAME.MESSAGE_FORWARD,
  ROUTE_NAME.MESSAGE_MENU,
  ROUTE_NAME.MESSAGE_READERS_MODAL,
  ROUTE_NAME.VIEW_MEMBER,
  ROUTE_NAME.CHOOSE_NEW_MESSAGE_ADMIN,
  ROUTE_NAME.PROFILE_MENU,
  ROUTE_NAME.MESSAGE_MEDIA,
  ROUTE_NAME.NEW_PAIR_MESSAGE,
  ROUTE_NAME.NEW_GROUP_MESSAGE,
  ROUTE_NAME.ADD_MEMBER,
  ROUTE_NAME.MY_MAP,
  ROUTE_NAME.MAP_SHARE,
  ROUTE_NAME.PERSONAL_LOCATION_MAP,
  ROUTE_NAME.REASON_BOX,
  ROUTE_NAME.LOCATION_DETAIL,
  ROUTE_NAME.HOME_MAP_REGION,
  ROUTE_NAME.REGION_SUGGESTION_DETAIL,
  ROUTE_NAME.PLAN_MAP,
  ROUTE_NAME.PLAN_SUGGESTION_DETAIL,
  ROUTE_NAME.NOTIFICATION_LOCATION_NOT_AVAILABLE,
  ROUTE_NAME.NOTIFICATION_GOODS_NOT_AVAILABLE,
  ROUTE_NAME.NOTIFICATION_FEEDBACK_POST,
  ROUTE_NAME.REASON_DELETE_USER,
  ROUTE_NAME.MAP_EXPERIENCE,
  ROUTE_NAME.CHOOSE_AREA,
  ROUTE_NAME.CHOOSE_COUNTRY,
  ROUTE_NAME.CHOOSE_TAVURO_LOCATION,
  ROUTE_NAME.VOUCHER_DETAIL,
];

/**
 * Takes screens out of the stack, such as pickers whose work is done: those of the given names, with a test
 * only the ones whose parameters or own key pass it. A stack is never emptied.
 */
export const removeScreens = (
  navigation: NavigationHandle | null | undefined,
  routeNames: readonly string[],
  test?: (params: Params, key?: string) => boolean,
) => {
  try {
    navigation?.dispatch?.((state) => {
      const routes = (state.routes ?? []).filter(
        ({ name, params, key }) => !routeNames.includes(name) || (test && !test(params as Params, key)),
      );
      return CommonActions.reset(routes.length > 0 ? { ...state, routes, index: routes.length - 1 } : state);
    });
  } catch {
    // The screens stay: that disturbs nobody.
  }
};

/** Whether this conversation, or any one when no code is given, is in front. The menu of a message hides none. */
export const isMessageDetailScreenOnTop = (conversationCode?: string | null) => {
  const { name, params } = getCurrentRoute();
  const isMenu = name === ROUTE_NAME.MESSAGE_REACTION;
  if (!isMenu && name !== ROUTE_NAME.MESSAGE_DETAIL) return false;
  const shown = (isMenu ? params?.message : params) as Params;
  return !conversationCode || shown?.conversationCode === conversationCode;
};

export const checkPauseVideo = (previousRoute?: string, currentRoute?: string) =>
  ![previousRoute, currentRoute].some((name) => !!name && VIDEO_KEEP_PLAYING_ROUTES.includes(name));

const getFocused = (state?: NavigationState | PartialState<NavigationState>): SomeRoute | undefined =>
  state?.routes[state.index ?? state.routes.length - 1];

/** Takes what the tab navigator hands its tab bar. */
export const checkTabBarHide = ({ state }: { state: NavigationState }) => {
  const screen = getFocused(getFocused(state)?.state);
  return !!screen && TAB_BAR_HIDDEN_ROUTES.includes(screen.name);
};

/** Whether the profile of this user is open already. */
export const checkSameProfile = (navigation: NavigationHandle, userId: unknown) =>
  (navigation.getState?.()?.routes ?? []).some(
    ({ name, params }) => name === ROUTE_NAME.OTHER_PROFILE && (params as Params)?.userId === userId,
  );

export const getPreviousRouteFromState = (navigation: NavigationHandle) =>
  navigation.getState?.()?.routes.at(-2);

/** The screen under the one in front, or the name that the screen in front was given for it. */
export const previousRouteName = (navigation: NavigationHandle) =>
  navigation.getParent?.()?.getState?.()?.routes.at(-2)?.name ?? getCurrentRoute().params?.routeName;
