import { createStackNavigator } from '@react-navigation/stack';
import { useSelector } from 'react-redux';

import { authenticationScreens } from '@/Containers/Authentication/screens';
import { ProfileSelectors } from '@/State/Profile';
import { Metrics } from '@/Themes';

import { screenLayout } from './screenLayout';
import { ROUTE_NAME } from './service';
import { slidingCards } from './transitions';

const Stack = createStackNavigator();

const routes = [
  ROUTE_NAME.WELCOME,
  ROUTE_NAME.LOGIN,
  ROUTE_NAME.FORGOT_PASSWORD,
  ROUTE_NAME.INPUT_CODE,
  ROUTE_NAME.SIGN_UP,
  ROUTE_NAME.VERIFY_CODE,
  ROUTE_NAME.SIGN_UP_SUCCESS,
  ROUTE_NAME.VERIFY_SOCIAL_ACCOUNT,
] as const;

/** Opens at the log-in screen once somebody has tried to log in, else at the welcome screen. */
export function AuthenticationStack() {
  const blockInfo = useSelector(ProfileSelectors.selectBlockInfo);
  const hasBlockInfo = !!blockInfo && Object.keys(blockInfo).length > 0;
  return (
    <Stack.Navigator
      initialRouteName={hasBlockInfo ? ROUTE_NAME.LOGIN : ROUTE_NAME.WELCOME}
      screenOptions={slidingCards(Metrics.screenWidth)}
      screenLayout={screenLayout}
    >
      {routes.map((name) => (
        <Stack.Screen key={name} name={name} component={authenticationScreens[name]} />
      ))}
    </Stack.Navigator>
  );
}
