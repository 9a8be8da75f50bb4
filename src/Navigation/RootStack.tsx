/*
 * Builds the outermost stack: the tabs in MAIN, and beside them the screens that cover the tab
 * bar, such as sign-in, camera, viewers and location pickers. Two values from the store decide
 * whether the onboarding and sign-in routes exist at all, so routes come and go while the app
 * runs. The options of a screen are put together from the navigator's, then the group's, then its
 * own, and the later ones win.
 */
import { createStackNavigator, TransitionPresets } from '@react-navigation/stack';
import { useSelector } from 'react-redux';

import { lazyScreen } from '@/Components/lazyPart';
import { mapScreens } from '@/Containers/Map/screens';
import { mediaScreens } from '@/Containers/Media/screens';
import { planScreens } from '@/Containers/Plan/screens';
import { postScreens } from '@/Containers/Post/screens';
import { tabHomeScreens } from '@/Containers/TabHome/screens';
import { tabProfileScreens } from '@/Containers/TabProfile/screens';
import { ProfileSelectors } from '@/State/Profile';
import { StartupSelectors } from '@/State/Startup';
import { Colors } from '@/Themes';

import { AuthenticationStack } from './AuthenticationStack';
import { screenLayout } from './screenLayout';
import { ROUTE_NAME } from './service';
import { MainTab } from './tabs/MainTab';
import { AnimationDisableConfig, NoSwipeBack, OverlayConfig, ownHeight } from './transitions';

/**
 * Made once, outside the component. A navigator made during a render would be a new component type
 * to React, which would then unmount all open screens.
 */
const Stack = createStackNavigator();
/**
 * The import sits inside a function, so the module is not loaded just because this one is. The
 * result is made once for the same reason as Stack.
 */
const Onboarding = lazyScreen(() => import('@/Containers/Onboarding'));
const SuggestionKivInput = lazyScreen(() => import('@/Containers/SuggestionKivInput'));

/**
 * The card is transparent, so a screen that paints no background lets the one below show through.
 * Options are merged by their top-level keys: a cardStyle given by a group or a screen replaces
 * this one whole, ownHeight included.
 */
const screenOptions = {
  headerShown: false,
  cardStyle: { ...ownHeight, backgroundColor: Colors.transparent },
};

/** The viewer itself follows the finger that pulls it away. */
const viewerOptions = { ...AnimationDisableConfig, ...NoSwipeBack };
/** A finger that begins at the edge moves the photo. */
const cropOptions = { ...TransitionPresets.ScaleFromCenterAndroid, ...NoSwipeBack };

/** The outermost stack. The first route that is registered is the one that the app opens with. */
export function RootStack() {
  // While this is true, ON_BOARDING is registered ahead of MAIN and a fresh start opens there.
  // When it turns false, the navigator drops the open route by itself and MAIN takes over, without
  // a call to navigate.
  const showOnboarding = useSelector(StartupSelectors.selectShowOnboarding);
  // Once this turns true, an open AUTHENTICATION route is removed together with its inner screens,
  // and what lay below comes to the front.
  const logged = useSelector(ProfileSelectors.selectLogged);
  // The group adds no level of nesting: its routes are neighbours of MAIN and get the slide from
  // the bottom. The media viewers lay viewerOptions over that, so keys set by both come from
  // viewerOptions.
  return (
    <Stack.Navigator screenOptions={screenOptions} screenLayout={screenLayout}>
      {showOnboarding && <Stack.Screen name={ROUTE_NAME.ON_BOARDING} component={Onboarding} />}
      <Stack.Screen name={ROUTE_NAME.MAIN} component={MainTab} />
      <Stack.Screen
        name={ROUTE_NAME.REACTION_ACTION}
        component={postScreens.REACTION_ACTION}
        options={AnimationDisableConfig}
      />
      <Stack.Screen
        name={ROUTE_NAME.SUGGESTION_KIV_INPUT}
        component={SuggestionKivInput}
        options={AnimationDisableConfig}
      />
      {!logged && <Stack.Screen name={ROUTE_NAME.AUTHENTICATION} component={AuthenticationStack} />}
      <Stack.Screen name={ROUTE_NAME.ALBUMS} component={mediaScreens.ALBUMS} options={OverlayConfig} />
      <Stack.Group screenOptions={TransitionPresets.ModalSlideFromBottomIOS}>
        <Stack.Screen name={ROUTE_NAME.MEDIAS_BY_ALBUMS} component={mediaScreens.MEDIAS_BY_ALBUMS} />
        <Stack.Screen name={ROUTE_NAME.CAMERA} component={mediaScreens.CAMERA} />
        <Stack.Screen
          name={ROUTE_NAME.MEDIA_VIEWER}
          component={mediaScreens.MEDIA_VIEWER}
          options={viewerOptions}
        />
        <Stack.Screen
          name={ROUTE_NAME.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC}
          component={mediaScreens.MEDIA_VIEWER_WITHIN_ANIMATION_SPEC}
          options={viewerOptions}
        />
        <Stack.Screen
          name={ROUTE_NAME.SELECT_LOCATION_ON_MAP}
          component={mapScreens.SELECT_LOCATION_ON_MAP}
        />
        <Stack.Screen name={ROUTE_NAME.MEDIA_VIEW_ALL} component={mediaScreens.MEDIA_VIEW_ALL} />
        <Stack.Screen
          name={ROUTE_NAME.CHOOSE_LOCATION_FOR_PLAN}
          component={planScreens.CHOOSE_LOCATION_FOR_PLAN}
        />
        <Stack.Screen
          name={ROUTE_NAME.REVIEW_LOCATION_WITHOUT_BACKGROUND_POST}
          component={postScreens.REVIEW_LOCATION_WITHOUT_BACKGROUND_POST}
        />
      </Stack.Group>
      <Stack.Screen
        name={ROUTE_NAME.CROP_SINGLE_IMAGE}
        component={mediaScreens.CROP_SINGLE_IMAGE}
        options={cropOptions}
      />
      <Stack.Screen
        name={ROUTE_NAME.LOCATION_FILTER}
        component={tabHomeScreens.LOCATION_FILTER}
        options={OverlayConfig}
      />
      <Stack.Screen name={ROUTE_NAME.POLICY} component={tabProfileScreens.POLICY} />
    </Stack.Navigator>
  );
}
