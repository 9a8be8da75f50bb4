import { DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useMemo, useRef, useState } from 'react';

import { AnimatedPlashScreen, type AnimatedPlashScreenRef } from '@/Components/AnimatedPlashScreen';
import { RequireLoginModal } from '@/Components/RequireLoginModal';
import { PLASH_SCREEN_TIME, PLASH_SCREEN_TIME_AFTER_FIRST_TIME } from '@/Config/startup';
import { IS_IOS } from '@/Constants/platform';
import { lifecycle } from '@/Device/lifecycle';
import { useAppDispatch, useAppSelector } from '@/HOOK/useAppStore';
import { useColors, useIsDarkMode } from '@/HOOK/useColors';
import { ProfileSelectors } from '@/State/Profile';
import { StartupActions, StartupSelectors } from '@/State/Startup';

import { prepareCoveredScreens } from './coveredScreens';
import { getOpenedState, linking } from './linking';
import { RootStack } from './RootStack';
import { navigationRef, requireLoginModalRef } from './service';
import { useBrowserHistory } from './useBrowserHistory';
import { useRouteChanges } from './useRouteChanges';
import { useChatConnection, useClosingAtSignOut, useGoingOnAfterSignIn, useStartup } from './useSession';

prepareCoveredScreens();

/** What shows while a screen is still empty. */
const useTheme = () => {
  const dark = useIsDarkMode();
  const { azureRadiance, black, white } = useColors();
  return useMemo(() => {
    const colors = {
      ...DefaultTheme.colors,
      primary: azureRadiance,
      text: black,
      background: white,
      card: white,
    };
    return { ...DefaultTheme, dark, colors };
  }, [dark, azureRadiance, black, white]);
};

/** The root of the navigation tree; it starts the app's data and keeps the chat connected. */
export function AppNavigation() {
  const dispatch = useAppDispatch();
  const logged = useAppSelector(ProfileSelectors.selectLogged);
  const shouldShowMeteor = useAppSelector(StartupSelectors.selectShouldShowMeteor);
  const renderedFirstTime = useAppSelector(StartupSelectors.selectRenderedFirstTime);
  const splash = useRef<AnimatedPlashScreenRef>(null);
  const [initialState] = useState(getOpenedState);
  const theme = useTheme();
  const routeChanges = useRouteChanges();
  const showPlace = useBrowserHistory(logged);
  useStartup();
  useChatConnection(logged);
  useClosingAtSignOut(logged);
  useGoingOnAfterSignIn(logged);

  const showSplash = () => {
    lifecycle.hideSplash();
    splash.current?.show();
  };
  const onReady = () => {
    showSplash();
    routeChanges.ON_READY();
    showPlace();
  };
  const onStateChange = () => {
    routeChanges.ON_STATE_CHANGE();
    showPlace();
  };

  return (
    <NavigationContainer
      ref={navigationRef}
      theme={theme}
      linking={linking}
      initialState={initialState}
      onReady={onReady}
      onStateChange={onStateChange}
      // The title of a browser's window also holds the count of what is new.
      documentTitle={{ enabled: false }}
    >
      {!logged && <RequireLoginModal ref={requireLoginModalRef} />}
      <RootStack />
      {IS_IOS && shouldShowMeteor && (
        <AnimatedPlashScreen
          ref={splash}
          timeout={renderedFirstTime ? PLASH_SCREEN_TIME_AFTER_FIRST_TIME : PLASH_SCREEN_TIME}
          onImageDidShow={showSplash}
          onDidHideSplashScreen={() => dispatch(StartupActions.setRenderedFirstTime(true))}
        />
      )}
    </NavigationContainer>
  );
}
