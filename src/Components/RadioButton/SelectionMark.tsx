import { View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { Colors, Size } from '@/Themes';

import { useStyles } from './styles';

type Props = { selected?: boolean; shape: 'square' | 'circle' };

const scaled = (scale: number) => ({ transform: [{ scale }] });
const BOUNCE_IN: CSSAnimationKeyframes = {
  from: scaled(0),
  '55%': scaled(1.2),
  '70%': scaled(0.9),
  '85%': scaled(1.1),
  to: scaled(1),
};
// In a scrolled page of a browser an exiting animation would run in another place.
const SHOWN = { opacity: 1, animationName: BOUNCE_IN, animationDuration: 600 };
const FADED = { opacity: 0, transitionProperty: 'opacity', transitionDuration: 300 } as const;

export function SelectionMark({ selected = false, shape }: Props) {
  const { styles } = useStyles();
  return (
    <View style={[styles.outer, styles[shape]]} aria-hidden>
      <View style={[styles.inner, styles[shape], selected && styles.filled]} />
      <Animated.View style={[styles.inner, styles[shape], selected ? SHOWN : FADED]}>
        <KivIcon name="tick-outline" size={Size.font10} color={Colors.white} />
      </Animated.View>
    </View>
  );
}
