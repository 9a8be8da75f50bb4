import { Pressable } from 'react-native';
import Animated, { useAnimatedStyle, withTiming, type SharedValue } from 'react-native-reanimated';

import { KivImage, type PictureInput } from '@/Components/KivImage';

import { useStyles } from './styles';

type Props = {
  level: number;
  source: PictureInput;
  /** The level of the score. */
  indexRate: SharedValue<number>;
  translateY: SharedValue<number>;
  onPress: () => void;
};

/** Grows and bounces while the score has its level. A press chooses it; screen readers move the slider. */
export const LevelPicture = ({ level, source, indexRate, translateY, onPress }: Props) => {
  const { styles } = useStyles();
  const motion = useAnimatedStyle(() => {
    const isCurrent = indexRate.get() === level;
    return {
      transform: [
        { translateY: isCurrent ? translateY.get() : withTiming(0) },
        { scale: withTiming(isCurrent ? 1.2 : 1) },
      ],
    };
  });
  return (
    <Animated.View style={motion}>
      <Pressable accessible={false} tabIndex={-1} aria-hidden onPress={onPress}>
        <KivImage source={source} resizeMode="contain" style={styles.picture} />
      </Pressable>
    </Animated.View>
  );
};
