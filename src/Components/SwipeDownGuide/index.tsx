/*
 * Lays a dimming layer with an arrow and a line of text over its parent. It ignores touches, so
 * they reach what lies beneath.
 */
import Animated from 'react-native-reanimated';

import { KivIcon } from '@/Components/KivIcon';
import { KivText, type AnimatedViewStyle } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type Props = {
  description: string;
  /**
   * Applies to the whole layer, the dimming included.
   */
  animatedContainerStyle?: AnimatedViewStyle;
  /**
   * Applies to the arrow and the text only, so they can move while the dimming stays in place.
   */
  animatedContentStyle?: AnimatedViewStyle;
};

/** Dims a map under a sheet and says how to see it again. Its owner moves it with the sheet. */
export const SwipeDownGuide = withMemo(
  ({ description, animatedContainerStyle, animatedContentStyle }: Props) => {
    const { styles } = useStyles();
    return (
      <Animated.View style={[styles.overlay, animatedContainerStyle]} pointerEvents="none">
        <Animated.View style={[styles.content, animatedContentStyle]}>
          <KivIcon name="back-2-outline" size={Size.font20} color={Colors.white} style={styles.arrow} />
          <KivText type={TEXT_TYPE.TITLE_2} style={styles.bubble}>
            {description}
          </KivText>
        </Animated.View>
      </Animated.View>
    );
  },
);
