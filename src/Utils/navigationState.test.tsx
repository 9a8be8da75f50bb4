/*
 * Checks how screens are taken out of a stack, and which screens hide the tab bar or let videos
 * play on. `makeState` builds plain states and `makeNavigation` runs dispatched actions through
 * the library's own `StackRouter`, so removals are judged by the state the router really returns.
 */
import { StackRouter, type CommonNavigationAction, type NavigationState } from '@react-navigation/native';
import { ROUTE_NAME } from '@/Navigation/service';
import { checkPauseVideo, checkTabBarHide, removeScreens, type NavigationHandle } from './navigationState';

/**
 * The last name is the focused screen. Each screen's place goes into its parameters, which gives
 * the removal test something to tell them by.
 */
const makeState = (...names: string[]) =>
  ({
    key: 'stack',
    index: names.length - 1,
    routeNames: names,
    routes: names.map((name, place) => ({ key: `${name}-${place}`, name, params: { place } })),
    type: 'stack',
    stale: false,
  }) as NavigationState;

/** A navigator that answers a dispatched action with the router of the real one. */
const makeNavigation = (start: NavigationState) => {
  // Each dispatch replaces this state, and the two readers below look at it afresh on every call.
  let state = start;
  const handle: NavigationHandle = {
    dispatch: (action) => {
      // `removeScreens` dispatches a function, which has to be given the current state to yield
      // the action.
      const given = typeof action === 'function' ? action(state) : action;
      const options = { routeNames: start.routeNames, routeParamList: {}, routeGetIdList: {} };
      const next = StackRouter({}).getStateForAction(
        state as never,
        given as CommonNavigationAction,
        options,
      );
      state = next as NavigationState;
    },
  };
  return { handle, names: () => state.routes.map(({ name }) => name), index: () => state.index };
};

// PICK has place 1 and MENU place 2, so the parameter test lets only PICK go although both are
// named. Naming all four leaves the stack as it was.
test.each([
  ['the named screens', ['PICK', 'MENU'], undefined, ['HOME', 'POST']],
  [
    'only those whose parameters pass',
    ['PICK', 'MENU'],
    ({ place = 0 } = {}) => place === 1,
    ['HOME', 'MENU', 'POST'],
  ],
  ['none of other names', ['OTHER'], undefined, ['HOME', 'PICK', 'MENU', 'POST']],
  ['never all', ['HOME', 'PICK', 'MENU', 'POST'], undefined, ['HOME', 'PICK', 'MENU', 'POST']],
])('removes %s', (_, routeNames, test, left) => {
  const navigation = makeNavigation(makeState('HOME', 'PICK', 'MENU', 'POST'));
  removeScreens(navigation.handle, routeNames, test as never);
  expect(navigation.names()).toEqual(left);
  // The focus must move along with the shortened list: with two of four screens left, the index
  // falls from 3 to 1.
  expect(navigation.index()).toBe(left.length - 1);
});

test('a navigator that fails or is missing disturbs nobody', () => {
  const dispatch = () => {
    throw new Error();
  };
  expect(() => [removeScreens({ dispatch }, []), removeScreens(null, [])]).not.toThrow();
});

// CHAT_TAB, the last tab, is focused and alone gets a nested stack. Without one, nothing can hide
// the bar; with one, only its front screen counts, not a MESSAGE_DETAIL lying beneath.
test('the tab bar hides by the screen in front of the focused tab', () => {
  const tabs = makeState('HOME_TAB', 'CHAT_TAB');
  const withStack = (...names: string[]) => ({
    ...tabs,
    routes: tabs.routes.map((tab, place) =>
      place === tabs.index ? { ...tab, state: makeState(...names) } : tab,
    ),
  });
  expect(checkTabBarHide({ state: tabs })).toBe(false);
  expect(checkTabBarHide({ state: withStack('CHATS', ROUTE_NAME.MESSAGE_DETAIL) })).toBe(true);
  expect(checkTabBarHide({ state: withStack(ROUTE_NAME.MESSAGE_DETAIL, 'CHATS') })).toBe(false);
});

// The three pairs are the way in, the way out and a change without the picker; only the last
// pauses videos.
test('the reaction picker leaves videos alone on its way in and out', () => {
  const picker = ROUTE_NAME.REACTION_ACTION;
  expect([checkPauseVideo('A', picker), checkPauseVideo(picker, 'A'), checkPauseVideo('A', 'B')]).toEqual([
    false,
    false,
    true,
  ]);
});
