/*
 * Runs the navigation service against real navigators: a root stack holds the tabs, a sign-in
 * section and a viewer, and each tab holds a stack of its own. The tests open and close screens
 * through the service, then compare the names of the open routes, the parameters in front and how
 * often a screen was mounted. Each test renders a new container, which navigationRef is attached
 * to, under fake timers. The counts in starts are not cleared between tests; they are kept by
 * route key, which is unique to a route.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { CommonActions, NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';

import { EVENT } from '@/Config/events';
import { listenToEvent } from '@/Utils/eventBus';

import { screenLayout } from './screenLayout';
import {
  getCurrentRoute,
  goBack,
  navigate,
  navigationRef,
  noteOpening,
  noteScreen,
  push,
  replace,
  ROUTE_NAME,
  type ParamsOf,
} from './service';
import { useRouteChanges } from './useRouteChanges';

/** How often each screen has begun anew. */
const starts: Record<string, number> = {};
const Screen = ({ route }: { route: { key: string } }) => {
  // A state initialiser runs once for each mount and not for each render, so the count rises only
  // when React builds the screen anew.
  useState(() => {
    starts[route.key] = (starts[route.key] ?? 0) + 1;
  });
  return null;
};

const createStack = (screens: Record<string, ComponentType<any>>) => {
  const Stack = createStackNavigator();
  return () => (
    <Stack.Navigator screenLayout={screenLayout} screenOptions={{ headerShown: false }}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
};
const Tab = createBottomTabNavigator();
/**
 * Both tabs know the same pages, so a pushed page opens in whichever tab is in front.
 */
const pages = {
  POST_DETAIL: Screen,
  OTHER_PROFILE: Screen,
  MESSAGE_DETAIL: Screen,
  LOCATION_DETAIL: Screen,
  CREATE_POST: Screen,
};
const Home = createStack({ HOME: Screen, ...pages });
const Profile = createStack({ PROFILE: Screen, ...pages });
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name={ROUTE_NAME.TAB_HOME} component={Home} />
    <Tab.Screen name={ROUTE_NAME.TAB_PROFILE} component={Profile} />
  </Tab.Navigator>
);
/**
 * MEDIA_VIEWER is a neighbour of MAIN and knows none of the pages, so the service has to make way
 * before it can open one from there.
 */
const Root = createStack({
  MAIN: Tabs,
  AUTHENTICATION: createStack({ WELCOME: Screen, LOGIN: Screen, SIGN_UP: Screen, VERIFY_CODE: Screen }),
  MEDIA_VIEWER: Screen,
});

const App = () => {
  const { ON_READY, ON_STATE_CHANGE } = useRouteChanges();
  return (
    <NavigationContainer ref={navigationRef} onReady={ON_READY} onStateChange={ON_STATE_CHANGE}>
      <Root />
    </NavigationContainer>
  );
};

/** The names of the open screens, from the outermost navigator to the one in front. */
const listOpen = (state: NavigationState | undefined = navigationRef.getRootState()): string[] => {
  if (!state) return [];
  const { routes, index } = state;
  const inner = routes[index]?.state;
  // The routes of a tab navigator exist whether or not they were opened, so they are left out. A
  // post in the home tab gives MAIN, HOME, POST_DETAIL.
  const names = state.type === 'tab' ? [] : routes.map(({ name }) => name);
  return inner ? [...names, ...listOpen(inner as NavigationState)] : names;
};
/**
 * Each step has an act of its own, so that its state is settled before the next step reads the
 * route in front. Dropping the result keeps act synchronous even if a step returns a promise.
 */
const go = (...steps: (() => unknown)[]) => steps.forEach((step) => act(() => void step()));

beforeEach(() => {
  jest.useFakeTimers();
  render(<App />);
});
afterEach(() => jest.useRealTimers());

const person = (userId: number) => () => push('OTHER_PROFILE', { userId, isGoBack: true });
const post = (id: number) => () => push('POST_DETAIL', { id });
const showing = () => getCurrentRoute().params;

test('"back" leads through all that was opened, also through several of a kind', () => {
  const chat = () => push('MESSAGE_DETAIL', { conversationCode: 'a' });
  // person(1) and post(1) come twice, with other screens between. Each has to become a new route,
  // since push reuses only the one in front.
  const way = [post(1), person(1), post(2), person(2), chat, person(1), post(1)];
  const shown = way.map((open) => {
    go(open);
    return getCurrentRoute();
  });
  // A count of 1 shows that a covered screen has lived on and was not mounted again on the way
  // back.
  for (const route of shown.toReversed()) {
    expect(getCurrentRoute()).toEqual(route);
    expect(starts[route.key!]).toBe(1);
    go(goBack);
  }
  expect(listOpen()).toEqual(['MAIN', 'HOME']);
});

test('the very record in front takes the new parameters, also when a viewer lies over it', () => {
  const open = () => push('POST_DETAIL', { id: 7, targetCommentId: 3 });
  go(open);
  const { key } = getCurrentRoute();
  // None of these adds a route. New parameters are laid over those in front, so post(7) keeps
  // comment 3 and the next call merely adds the focus flag.
  go(post(7), () => push('POST_DETAIL', { id: 7, autoFocusCommentInput: true }), open);
  // The push first goes back to MAIN, which closes the viewer, and then finds post 7 in front.
  go(() => push('MEDIA_VIEWER'), post(7));
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'POST_DETAIL']);
  expect([getCurrentRoute().key, starts[key!]]).toEqual([key, 1]);
  expect(showing()).toEqual({ id: 7, targetCommentId: 3, autoFocusCommentInput: true });

  // Naming comment 4 where 3 was shown makes it another record, so post 7 is opened a second time.
  go(() => push('POST_DETAIL', { id: 7, targetCommentId: 4 }));
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'POST_DETAIL', 'POST_DETAIL']);
});

test('a dialog hears when the user is led elsewhere, and not when a list hides the tabs', () => {
  const leave = jest.fn();
  const stop = listenToEvent(EVENT.NAVIGATION_STATE_CHANGE, leave);
  const closes = (step: () => unknown) => {
    leave.mockClear();
    go(step);
    return leave.mock.calls.length > 0;
  };
  const hideTabs = () => navigationRef.dispatch(CommonActions.setParams({ tabBarVisible: false }));
  // The second post(1) changes only parameters, yet has to close a dialog that would hide them.
  // goBack emits nothing itself: its event comes by way of the state change that useRouteChanges
  // handles.
  expect([post(1), hideTabs, post(1), post(2), goBack].map(closes)).toEqual([true, false, true, true, true]);
  stop();
});

test('a place is the same by its kind and id, whatever record names it', () => {
  const place = (data: ParamsOf<'LOCATION_DETAIL'>['data']) => () => push('LOCATION_DETAIL', { data });
  // Both name the food with id 7, so the second push stays on the page. The drink below has the
  // same number but another kind and gets a page of its own.
  go(place({ foodId: 7 }), place({ food: { id: 7 }, locationType: 'FOOD' }));
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'LOCATION_DETAIL']);
  go(place({ drinkId: 7 }));
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'LOCATION_DETAIL', 'LOCATION_DETAIL']);
});

test('a form always opens anew: the one below keeps what was typed', () => {
  go(
    () => push('CREATE_POST'),
    () => push('CREATE_POST'),
  );
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'CREATE_POST', 'CREATE_POST']);
  // The post takes the place of the upper form only, so "back" from it lands on the lower one.
  go(() => replace('POST_DETAIL', { id: 1 }), goBack);
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'CREATE_POST']);
});

test('a section that comes back to show something else begins anew', () => {
  const verify = (email: string) => () => navigate('VERIFY_CODE', { email });
  go(() => navigate('AUTHENTICATION', { screen: 'LOGIN' }), verify('a@b.c'));
  const { key } = getCurrentRoute();
  // VERIFY_CODE still lies below SIGN_UP, so navigate returns to it. With the same address it
  // keeps its route key and its one start.
  go(() => navigate('SIGN_UP'), verify('a@b.c'));
  go(() => navigationRef.setParams({ tabBarVisible: false }));
  expect([getCurrentRoute().key, starts[key!]]).toEqual([key, 1]);
  // The route and its key stay, but the new address changes the React key in screenLayout, so the
  // screen is mounted a second time.
  go(verify('d@e.f'));
  expect([getCurrentRoute().key, starts[key!]]).toEqual([key, 2]);
});

test('what the table of routes does not allow is refused by the check', () => {
  // These functions are never called. The type check is the test: a marked line that stops being
  // an error is reported itself.
  const wrong = [
    // @ts-expect-error -- misspelt
    () => push('POST_DETAIL', { postId: 1 }),
    // @ts-expect-error -- missing
    () => push('MESSAGE_DETAIL'),
    // @ts-expect-error -- of another type
    () => push('POST_DETAIL', { id: '1' }),
    // @ts-expect-error -- takes none
    () => push('VOUCHER', { id: 1 }),
    // @ts-expect-error -- "back" would not lead to where the user came from
    () => navigate('POST_DETAIL', { id: 1 }),
    // @ts-expect-error -- there is one of them
    () => push('TAB_HOME', { screen: 'HOME' }),
  ];
  expect(wrong).toHaveLength(6);
});

test('a sign-in form that comes back is the same, whatever names it', () => {
  go(() => navigate('AUTHENTICATION', { screen: 'LOGIN' }));
  const { key } = getCurrentRoute();
  // The second call names the section and not the form. It closes SIGN_UP because returning asks
  // the inner navigator to pop as well; otherwise a second LOGIN would open.
  go(
    () => navigate('SIGN_UP'),
    () => navigate('AUTHENTICATION', { screen: 'LOGIN' }),
  );
  expect(listOpen()).toEqual(['MAIN', 'AUTHENTICATION', 'LOGIN']);
  expect([getCurrentRoute().key, starts[key!]]).toEqual([key, 1]);
});

// In the first two cases the viewer closes, as the tabs know the name. VOUCHER is registered in no
// navigator here, so nothing makes way and the viewer stays.
test.each([
  ['a page', person(2), ['MAIN', 'HOME', 'OTHER_PROFILE', 'OTHER_PROFILE']],
  ['another tab', () => navigate('TAB_PROFILE', { screen: 'PROFILE' }), ['MAIN', 'PROFILE']],
  ['a name without a screen', () => push('VOUCHER'), ['MAIN', 'MEDIA_VIEWER']],
])('from a screen above the tabs: %s', (_case, open, names) => {
  // The library reports an action that no navigator takes through console.error, as happens in the
  // last case.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  go(person(1), () => push('MEDIA_VIEWER'), open);
  expect(listOpen()).toEqual(names);
});

test('an answer finds out that the user is elsewhere, or has asked for another menu', () => {
  const isStillHere = noteScreen();
  const isStillWanted = noteOpening();
  expect([isStillHere(), isStillWanted()]).toEqual([true, true]);
  // This raises the shared count, so the earlier check fails although the screen is the same.
  const isNewerWanted = noteOpening();
  expect([isStillHere(), isStillWanted(), isNewerWanted()]).toEqual([true, false, true]);
  // Another route comes to the front, which ends the newer check too, though no further menu was
  // asked for.
  go(post(7));
  expect([isStillHere(), isNewerWanted()]).toEqual([false, false]);
});
