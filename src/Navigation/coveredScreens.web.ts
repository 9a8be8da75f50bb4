import { createElement } from 'react';
import { Animated, View, type ViewProps, type ViewStyle } from 'react-native';
import { enableScreens, Screen } from 'react-native-screens';

type Props = ViewProps & { /** 0 while another screen covers this one. */ activityState?: number };

/** Nobody sees, finds or focuses what is in it. Older browsers know `visibility` only. */
const covered = { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle;

const LaidOutScreen = ({ activityState, style, ...rest }: Props) =>
  createElement(View, { ...rest, style: [style, activityState === 0 && covered] });

/**
 * In a browser the library takes covered screens out of the layout. Their lists lose their sizes, so they begin
 * at the top again and load page after page. There is no setting for that, so this takes the place of its screen.
 */
export const prepareCoveredScreens = () => {
  Object.assign(Screen, Animated.createAnimatedComponent(LaidOutScreen));
  // Else the tabs that are not in front stay within reach of the keyboard.
  enableScreens();
};
