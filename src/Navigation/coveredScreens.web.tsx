import { Animated, View, type ViewProps, type ViewStyle } from 'react-native';
import { enableScreens, Screen } from 'react-native-screens';

type Props = ViewProps & { /** 0: another screen covers this one. */ activityState?: number };

/** Nobody sees, finds or focuses what is in it. Older browsers know `visibility` only. */
const covered = { visibility: 'hidden', contentVisibility: 'hidden' } as ViewStyle;

const LaidOutScreen = ({ activityState, style, ...rest }: Props) => (
  <View {...rest} style={[style, activityState === 0 && covered]} />
);

// In a browser the library takes covered screens out of the layout. Their lists lose their sizes, so they begin
// at the top again and load page after page. It has no setting for that: hence this in the place of its own.
Object.assign(Screen, Animated.createAnimatedComponent(LaidOutScreen));
// Else the tabs that are not in front stay within reach of the keyboard.
enableScreens();
