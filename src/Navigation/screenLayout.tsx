import { useIsFocused, useNavigation } from '@react-navigation/native';
import type { createStackNavigator, StackNavigationOptions } from '@react-navigation/stack';
import { useLayoutEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { CoverableView } from '@/Device/coverable';
import { lifecycle } from '@/Device/lifecycle';

import { describeRoute } from './service/routes';

export type Navigator = ReturnType<typeof createStackNavigator>;

type Layout = {
  children: ReactElement;
  route: { name: string; params?: object };
  options: StackNavigationOptions;
};

/** Also a screen that is still seen, below a transparent one, is out of reach until that is closed. */
function Reach({ isTransparent, children }: { isTransparent: boolean; children: ReactNode }) {
  const navigation = useNavigation();
  // In a browser too "back" closes what lies over a page. A screen's own way to close is asked before this one.
  useLayoutEffect(() => {
    if (!isTransparent) return;
    return lifecycle.onBack(() => {
      if (!navigation.isFocused()) return false;
      navigation.goBack();
      return true;
    });
  }, [isTransparent, navigation]);
  return (
    <CoverableView isCovered={!useIsFocused()} style={styles.screen}>
      {children}
    </CoverableView>
  );
}

/**
 * Around each screen. One that comes back to show something else begins anew, so that no screen has to mind a
 * change of its parameters; flags, such as that of the tab bar, change nothing.
 */
export const screenLayout = ({ children, route, options }: Layout) => (
  <Reach
    key={describeRoute(route.name, route.params)}
    isTransparent={options.presentation === 'transparentModal'}
  >
    {children}
  </Reach>
);

const styles = StyleSheet.create({ screen: { flex: 1 } });
