import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';

import { lazyScreen } from '@/Components/lazyPart';
import { RequireLoginModal } from '@/Components/RequireLoginModal';
import KitPage from '@/Containers/KitPage';
import { KIT_SHEET, KitSheet } from '@/Containers/KitPage/sheets';
import { postScreens } from '@/Containers/Post/screens';
import { MainStack } from '@/Navigation/MainStack';
import { screenLayout } from '@/Navigation/screenLayout';
import { navigationRef, requireLoginModalRef, ROUTE_NAME } from '@/Navigation/service';
import { AnimationDisableConfig, OverlayConfig, ownHeight } from '@/Navigation/transitions';

const Stack = createStackNavigator();
const SuggestionKivInput = lazyScreen(() => import('@/Containers/SuggestionKivInput'));

/** The kit page with the screens that its components open. */
export default function KitRoot() {
  return (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator
        screenOptions={{ headerShown: false, cardStyle: ownHeight }}
        screenLayout={screenLayout}
      >
        <Stack.Screen name="KIT" component={KitPage} />
        <Stack.Screen name={KIT_SHEET} component={KitSheet} options={OverlayConfig} />
        <Stack.Screen
          name={ROUTE_NAME.SUGGESTION_KIV_INPUT}
          component={SuggestionKivInput}
          options={AnimationDisableConfig}
        />
        <Stack.Screen
          name={ROUTE_NAME.REACTION_ACTION}
          component={postScreens.REACTION_ACTION}
          options={AnimationDisableConfig}
        />
        {MainStack(Stack)}
      </Stack.Navigator>
      <RequireLoginModal ref={requireLoginModalRef} />
    </NavigationContainer>
  );
}
