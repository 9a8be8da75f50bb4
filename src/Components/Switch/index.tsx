import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { type CSSTransitionProperties } from 'react-native-reanimated';

import { HIT_SLOP, LAYOUT_ANIMATION_TYPE } from '@/Constants/press';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors } from '@/Themes';
import { setLayoutAnimation } from '@/Utils/layout';

import { useStyles } from './styles';

type SwitchProps = {
  active?: boolean;
  /** Gets the value that the switch should take; it moves when that comes back as `active`. */
  onChangeValue?: (active: boolean) => void;
  activeColor?: string;
  inactiveColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  lineStyle?: StyleProp<ViewStyle>;
  circleStyle?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
};

/** The switch itself is low: together they are as high as a fingertip. */
const TOUCH_MARGIN = { ...HIT_SLOP, top: 13, bottom: 13 };

/** The animated layout of the screen leaves these alone, and a browser has none. */
const GLIDE: CSSTransitionProperties = {
  transitionProperty: ['transform', 'backgroundColor', 'borderColor'],
  transitionDuration: 200,
};

export const Switch = withMemo((props: SwitchProps) => {
  const { styles, dynamicColors } = useStyles();
  const { active = false, containerStyle, lineStyle, circleStyle, accessibilityLabel } = props;
  const { activeColor = Colors.azureRadiance, inactiveColor = dynamicColors.gray } = props;
  const data = useDataToRef(props);
  const color = active ? activeColor : inactiveColor;

  const press = () => {
    setLayoutAnimation(LAYOUT_ANIMATION_TYPE.EASE_IN_EASE_OUT);
    data.current.onChangeValue?.(!data.current.active);
  };

  return (
    <Pressable
      hitSlop={TOUCH_MARGIN}
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={active}
      onPress={press}
      style={[containerStyle, styles.container]}
    >
      <Animated.View style={[styles.line, GLIDE, { backgroundColor: color }, lineStyle]} />
      <Animated.View
        style={[styles.circle, GLIDE, active && styles.circleOn, { borderColor: color }, circleStyle]}
      />
    </Pressable>
  );
});
