/*
 * Draws the bottom tab bar and decides what a press on a tab does. The focused tab, the badges and
 * whether the bar is hidden all follow from the props of the navigator. A press is first announced
 * as an event, then opens the tab at once or by way of RequireLoginService, and the store learns
 * the index of the opened tab.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { CommonActions, findFocusedRoute } from '@react-navigation/native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { TouchableScale } from '@/Components/TouchableScale';
import { useAppDispatch } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { NavigationActions } from '@/State/Navigation';
import { Metrics } from '@/Themes';
import { checkTabBarHide } from '@/Utils/navigationState';
import { playButtonSound } from '@/Utils/sounds';

import { RequireLoginService, ROUTE_NAME } from '../service';
import { useStyles } from './styles';
import { tabBarJson, type TabName } from './tabBarJson';
import { TabBarItem } from './TabBarItem';

/** How far a badge may stand out above the bar. */
const BADGE_ROOM = 12;

type Route = BottomTabBarProps['state']['routes'][number];

const OPEN_FOR_ALL: readonly string[] = [ROUTE_NAME.TAB_HOME, ROUTE_NAME.TAB_COMMUNITY];

/** Screens hide the bar while the user reads on, by a parameter of their own. */
const isBarWanted = (state: BottomTabBarProps['state']) =>
  (findFocusedRoute(state)?.params as { tabBarVisible?: boolean } | undefined)?.tabBarVisible !== false;

/** Lies over the screens, so that they keep their places when it slides away. */
export const MyTabBar = withMemo(({ state, descriptors, navigation }: BottomTabBarProps) => {
  const dispatch = useAppDispatch();
  const { styles } = useStyles();
  // Only an explicit false in the parameters of the innermost focused screen hides the bar; a
  // screen that has never set it keeps the bar.
  const isHidden = checkTabBarHide({ state }) || !isBarWanted(state);
  const wayOut = isHidden ? Metrics.bottomTabBarHeight + BADGE_ROOM : 0;
  // When a render changes wayOut, withTiming runs from the present offset to the new one, so a bar
  // that is called back halfway turns round without a jump.
  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: withTiming(wayOut) }] }));

  const press = ({ key, name }: Route, index: number) => {
    playButtonSound();
    // Emitted for the tab in front too, so that its screens can answer a second press. A listener
    // that prevents the default stops the switch below.
    const event = navigation.emit({ type: 'tabPress', target: key, canPreventDefault: true });
    if (index === state.index || event.defaultPrevented) return;
    // The state key aims the action at this very navigator, and merge keeps the parameters that
    // the tab already has.
    const open = () => {
      navigation.dispatch({ ...CommonActions.navigate(name, undefined, { merge: true }), target: state.key });
      dispatch(NavigationActions.setActiveTabBarBottom(index));
    };
    if (OPEN_FOR_ALL.includes(name)) open();
    else void RequireLoginService.lead(open)();
  };

  const drawButton = (route: Route, index: number) => {
    // Holds only while each tab route has an entry in tabBarJson: without one, reading its label
    // throws.
    const name = route.name as TabName;
    const isFocused = index === state.index;
    // A missing badge counts as 0. A text that is no number gives NaN, which fails each "> 0"
    // test, so no badge is drawn or read out.
    const badge = Number(descriptors[route.key]?.options.tabBarBadge ?? 0);
    const label = t(tabBarJson[name].label);
    return (
      <TouchableScale
        key={route.key}
        hitSlop={0}
        style={styles.button}
        accessibilityRole="tab"
        accessibilityLabel={badge > 0 ? `${label}, ${badge}` : label}
        aria-selected={isFocused}
        // A browser would scroll the bar back into sight.
        focusable={!isHidden}
        onPress={() => press(route, index)}
      >
        <TabBarItem isFocused={isFocused} routeName={name} tabBarBadge={badge} />
      </TouchableScale>
    );
  };

  return (
    <Animated.View style={[styles.bar, slideStyle]} role="tablist" aria-hidden={isHidden} testID="tab-bar">
      {state.routes.map(drawButton)}
    </Animated.View>
  );
});
