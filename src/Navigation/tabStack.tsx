import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';

import { Metrics } from '@/Themes';

import { MainStack } from './MainStack';
import { screenLayout } from './screenLayout';
import type { RouteName } from './service';
import { slidingCards } from './transitions';

// oxlint-disable-next-line typescript/no-explicit-any -- each screen knows its own parameters
type OwnScreen = [name: RouteName, component: ComponentType<any>, options?: StackNavigationOptions];

/** The stack of a tab: its own screens, the first of them in front, and behind them the shared ones. */
export const createTabStack = (ownScreens: OwnScreen[]) => {
  const Stack = createStackNavigator();
  const screenOptions = slidingCards(Metrics.screenWidth);
  return () => (
    <Stack.Navigator screenOptions={screenOptions} screenLayout={screenLayout}>
      {ownScreens.map(([name, component, ownOptions]) => (
        <Stack.Screen key={name} name={name} component={component} options={ownOptions} />
      ))}
      {MainStack(Stack)}
    </Stack.Navigator>
  );
};
