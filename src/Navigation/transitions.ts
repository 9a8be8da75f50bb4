import {
  CardStyleInterpolators,
  TransitionPresets,
  type StackNavigationOptions,
} from '@react-navigation/stack';

import { platform } from '@/Device/platform';

type CardInterpolator = NonNullable<StackNavigationOptions['cardStyleInterpolator']>;

const isIOS = platform.os === 'ios';

const overScreenBeneath: StackNavigationOptions = {
  // A browser's pages change at once, but what comes over a page moves there too.
  animation: 'default',
  presentation: 'transparentModal',
  cardOverlayEnabled: isIOS,
  // That of `slidingCards` would take each pull in the upper half of a sheet for one that closes it.
  gestureResponseDistance: undefined,
};

const fade: CardInterpolator = ({ current }) => ({ cardStyle: { opacity: current.progress } });

const slideAndFade: CardInterpolator = ({ current: { progress }, layouts: { screen } }) => ({
  cardStyle: {
    opacity: progress.interpolate({ inputRange: [0, 0.5, 0.9, 1], outputRange: [0, 0.25, 0.7, 1] }),
    transform: [{ translateX: progress.interpolate({ inputRange: [0, 1], outputRange: [screen.width, 0] }) }],
  },
  overlayStyle: {
    opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [0, 0.4], extrapolate: 'clamp' }),
  },
});

/** Menus that slide in from the right over the current screen. */
export const MenuViewConfig: StackNavigationOptions = {
  ...TransitionPresets.SlideFromRightIOS,
  ...overScreenBeneath,
  cardStyleInterpolator: slideAndFade,
};

/** Statistics and pickers that fade in over the current screen. */
export const OverlayConfig: StackNavigationOptions = {
  ...TransitionPresets.ModalTransition,
  ...overScreenBeneath,
  cardStyleInterpolator: fade,
};

export const OverlayGestureDisableConfig: StackNavigationOptions = {
  ...OverlayConfig,
  gestureEnabled: false,
};

const atOnce = { animation: 'timing', config: { delay: 0, duration: 0 } } as const;

/** Comes up from below, also between sliding cards. */
export const RisingConfig: StackNavigationOptions = {
  ...TransitionPresets.ModalTransition,
  gestureResponseDistance: undefined,
};

/** Screens that appear and go at once. */
export const AnimationDisableConfig: StackNavigationOptions = {
  ...overScreenBeneath,
  cardStyleInterpolator: fade,
  transitionSpec: { open: atOnce, close: atOnce },
};

export const NoSwipeBack: StackNavigationOptions = { gestureEnabled: false };

/** For maps and pages side by side: begun anywhere, the swipe would take over whatever a finger moves to the right. */
export const SwipeBackAtEdge: StackNavigationOptions = { gestureResponseDistance: 30 };

/** Keeps a screen as high as the window. In a phone's browser it would else grow with its content. */
export const ownHeight = { flex: 1, overflow: 'hidden' } as const;

/** Cards that slide in from the right; on iOS a swipe back may start anywhere on the screen. */
export const slidingCards = (screenWidth: number): StackNavigationOptions => ({
  headerShown: false,
  cardStyle: ownHeight,
  cardStyleInterpolator: CardStyleInterpolators.forHorizontalIOS,
  ...(isIOS && { gestureResponseDistance: screenWidth }),
});

export const modalFade: StackNavigationOptions = {
  ...TransitionPresets.ModalFadeTransition,
  gestureEnabled: false,
};
