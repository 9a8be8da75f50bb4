import {
  findFocusedRoute,
  getStateFromPath,
  type InitialState,
  type LinkingOptions,
  type ParamListBase,
} from '@react-navigation/native';

import { Config } from '@/Config';
import { browserHistory } from '@/Device/browserHistory';
import { toId } from '@/Utils/toId';

import { ROUTE_NAME } from './service';

const POST_LINK = /^\/?post\/(\d+)\/?(?:[?#].*)?$/;

type Linking = Required<Pick<LinkingOptions<ParamListBase>, 'getStateFromPath'>> &
  LinkingOptions<ParamListBase>;

/** The one deep link: "post/42" opens that post in the home tab, above the home screen. */
export const linking: Linking = {
  // A browser's address is read once, at the start: see useBrowserHistory.
  enabled: browserHistory.openedPath() === undefined,
  prefixes: [Config.PREFIX_LINKING],
  config: {
    screens: {
      [ROUTE_NAME.MAIN]: {
        screens: {
          [ROUTE_NAME.TAB_HOME]: {
            initialRouteName: ROUTE_NAME.HOME,
            screens: { [ROUTE_NAME.POST_DETAIL]: { path: 'post/:id', parse: { id: Number } } },
          },
        },
      },
    },
  } as LinkingOptions<ParamListBase>['config'],
  getStateFromPath(path, options) {
    const id = toId(POST_LINK.exec(path)?.[1]);
    // What others have hung on to the address would become parameters of the screen.
    return id ? getStateFromPath(`post/${id}`, options) : undefined;
  },
};

/** The state that the browser's address asks for. */
export const getOpenedState = () => {
  const path = browserHistory.openedPath();
  return path === undefined ? undefined : linking.getStateFromPath(path, linking.config);
};

/** The address of the screen in front. Only posts have one of their own. */
export const getPath = (state: InitialState) => {
  const { name, params } = findFocusedRoute(state) ?? {};
  const id = name === ROUTE_NAME.POST_DETAIL && toId((params as { id?: unknown } | undefined)?.id);
  return id ? `/post/${id}` : '/';
};
