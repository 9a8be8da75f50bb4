import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer, type NavigationState } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { useState, type ComponentType } from 'react';

import { screenLayout } from './screenLayout';
import {
  getCurrentRoute,
  navigate,
  navigationRef,
  noteOpening,
  noteScreen,
  push,
  ROUTE_NAME,
} from './service';

/** How often each screen has begun anew. */
const starts: Record<string, number> = {};
const Screen = ({ route }: { route: { key: string } }) => {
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
const pages = { POST_DETAIL: Screen, OTHER_PROFILE: Screen, MESSAGE_DETAIL: Screen };
const Home = createStack({ HOME: Screen, ...pages });
const Profile = createStack({ PROFILE: Screen, ...pages });
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    <Tab.Screen name={ROUTE_NAME.TAB_HOME} component={Home} />
    <Tab.Screen name={ROUTE_NAME.TAB_PROFILE} component={Profile} />
  </Tab.Navigator>
);
const Root = createStack({
  MAIN: Tabs,
  AUTHENTICATION: createStack({ WELCOME: Screen, LOGIN: Screen, SIGN_UP: Screen }),
  MEDIA_VIEWER: Screen,
});

/** The names of the open screens, from the outermost navigator to the one in front. */
const listOpen = (state: NavigationState | undefined = navigationRef.getRootState()): string[] => {
  if (!state) return [];
  const { routes, index } = state;
  const inner = routes[index]?.state;
  const names = state.type === 'tab' ? [] : routes.map(({ name }) => name);
  return inner ? [...names, ...listOpen(inner as NavigationState)] : names;
};
const go = (...steps: (() => unknown)[]) => steps.forEach((step) => act(() => void step()));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigationRef}>
      <Root />
    </NavigationContainer>,
  );
});
afterEach(() => jest.useRealTimers());

test('a screen that is open comes back, and begins anew only to show something else', () => {
  go(
    () => navigate('MESSAGE_DETAIL', { conversationCode: 'a' }),
    () => navigate('OTHER_PROFILE', { userId: 1 }),
  );
  const { key } = getCurrentRoute();
  go(
    () => navigate('POST_DETAIL', { id: 7 }),
    () => navigate('OTHER_PROFILE', { userId: 1, isGoBack: true }),
  );
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'MESSAGE_DETAIL', 'OTHER_PROFILE']);
  expect(starts[key!]).toBe(1);
  go(() => navigationRef.setParams({ tabBarVisible: false }));
  expect(starts[key!]).toBe(1);
  go(() => navigate('OTHER_PROFILE', { userId: 2 }));
  expect(starts[key!]).toBe(2);

  go(() => navigate('MESSAGE_DETAIL', { conversationCode: 'b' }));
  expect(listOpen()).toEqual(['MAIN', 'HOME', 'MESSAGE_DETAIL']);
  expect(starts[getCurrentRoute().key!]).toBe(2);
});

test('a sign-in form that comes back is the same, whatever names it', () => {
  go(() => navigate('AUTHENTICATION', { screen: 'LOGIN' }));
  const { key } = getCurrentRoute();
  go(
    () => navigate('SIGN_UP'),
    () => navigate('AUTHENTICATION', { screen: 'LOGIN' }),
  );
  expect(listOpen()).toEqual(['MAIN', 'AUTHENTICATION', 'LOGIN']);
  expect([getCurrentRoute().key, starts[key!]]).toEqual([key, 1]);
});

test.each([
  ['a page', () => push('OTHER_PROFILE', { userId: 1 }), ['MAIN', 'HOME', 'OTHER_PROFILE', 'OTHER_PROFILE']],
  ['another tab', () => navigate('TAB_PROFILE', { screen: 'PROFILE' }), ['MAIN', 'PROFILE']],
  ['a name without a screen', () => navigate('MESSAGE' as 'HOME'), ['MAIN', 'MEDIA_VIEWER']],
])('from a screen above the tabs: %s', (_case, open, names) => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  go(
    () => push('OTHER_PROFILE', { userId: 1 }),
    () => navigate('MEDIA_VIEWER'),
    open,
  );
  expect(listOpen()).toEqual(names);
});

test('an answer finds out that the user is elsewhere, or has asked for another menu', () => {
  const isStillHere = noteScreen();
  const isStillWanted = noteOpening();
  expect([isStillHere(), isStillWanted()]).toEqual([true, true]);
  const isNewerWanted = noteOpening();
  expect([isStillHere(), isStillWanted(), isNewerWanted()]).toEqual([true, false, true]);
  go(() => navigate('POST_DETAIL', { id: 7 }));
  expect([isStillHere(), isNewerWanted()]).toEqual([false, false]);
});
