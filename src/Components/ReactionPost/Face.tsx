import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import type { EMOTICON_TYPE } from '@/Config/emoticons';
import { REACTION_LIST } from '@/Constants/reactions';
import { getPressedState } from '@/Device/pressedState';
import { t } from '@/Locales';
import { Size, TEXT_TYPE } from '@/Themes';

import { ICON_SIZE, SPACING } from './ReactionPost.config';
import { useStyles } from './styles';
import type { ActivatedIndex } from './types';

type Props = {
  index: number;
  activatedIndex: ActivatedIndex;
  isGiven: boolean;
  onPress: (kind: EMOTICON_TYPE) => void;
};

const QUICK = { duration: 150 };
/** The room between two faces belongs to both. */
const BETWEEN = { top: 6, bottom: 6, left: SPACING / 2, right: SPACING / 2 };

/** One reaction. Under the finger it grows and tells its name, and its neighbours make room. */
export function Face({ index, activatedIndex, isGiven, onPress }: Props) {
  const { styles } = useStyles();
  const { id, source, name } = REACTION_LIST[index]!;

  const faceStyle = useAnimatedStyle(() => {
    const active = activatedIndex.get();
    const isActive = active === index;
    const growth = active === null ? 1 : isActive ? 2 : 0.9;
    return {
      height: withTiming(growth * ICON_SIZE, QUICK),
      transform: [{ translateY: withTiming(isActive ? -Size.width30 : 0, QUICK) }],
    };
  });
  const nameStyle = useAnimatedStyle(() => {
    const isActive = activatedIndex.get() === index;
    return {
      opacity: isActive ? withTiming(1, QUICK) : 0,
      transform: [{ scale: withTiming(isActive ? 1 : 0, QUICK) }],
    };
  });

  return (
    <Animated.View style={[styles.containerReactionItem, faceStyle]}>
      <ButtonPreventDoubleClick
        hitSlop={BETWEEN}
        style={styles.reactionButton}
        accessibilityLabel={t(name)}
        {...getPressedState(isGiven)}
        onPress={() => onPress(id)}
      >
        <KivImage source={source} resizeMode="contain" style={styles.reactionItem} />
      </ButtonPreventDoubleClick>
      <Animated.View style={[styles.containerText, nameStyle]} pointerEvents="none" aria-hidden>
        <Animated.View style={styles.wrapperText}>
          <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1} style={styles.text}>
            {t(name)}
          </KivText>
        </Animated.View>
      </Animated.View>
    </Animated.View>
  );
}
