import type { ReactNode } from 'react';
import Animated from 'react-native-reanimated';

import { KivImage, type PictureInput } from '@/Components/KivImage';
import { KivText, type AnimatedViewStyle, type ViewAnimations } from '@/Components/KivText';
import { PictureShade } from '@/Components/PictureShade';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { TouchableScale } from '@/Components/TouchableScale';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { Colors, TEXT_TYPE } from '@/Themes';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';
import { jsonParse } from '@/Utils/json';

type PictureCardProps = Pick<ViewAnimations, 'entering'> & {
  /** What was never rated has no rating. */
  item: {
    name?: string | null;
    picture?: PictureInput;
    pictureBlur?: PictureInput;
    /** A record with the picture's `color`, or its JSON text. */
    metadata?: unknown;
    averagePoint?: number | null;
    totalReview?: number | null;
  };
  /** Below the name and the rating. */
  line?: string | null;
  /** Width by height. */
  aspectRatio?: number;
  style?: AnimatedViewStyle;
  onPress: () => void;
  /** Buttons that place themselves on the picture. */
  children?: ReactNode;
};

const useStyles = getStylesHook({
  card: { borderRadius: 12, overflow: 'hidden', backgroundColor: Colors.azureRadiance02 },
  fill: { width: '100%', height: '100%' },
  texts: { rowGap: 4 },
});

/** A picture with its texts on the darkened foot. */
export const PictureCard = withMemo((props: PictureCardProps) => {
  const { item, line, aspectRatio = 3 / 2, entering, style, onPress, children } = props;
  const { styles } = useStyles();
  const backgroundColor = jsonParse<{ color?: string } | null>(item.metadata)?.color;
  return (
    // The buttons of a card stand beside what opens it: within it no screen reader would find them.
    <Animated.View
      entering={entering}
      style={[styles.card, { aspectRatio }, !!backgroundColor && { backgroundColor }, style]}
    >
      <TouchableScale
        minScale={0.95}
        hitSlop={0}
        accessibilityLabel={item.name ?? undefined}
        style={styles.fill}
        onPress={onPress}
      >
        <KivImage source={item.picture} pictureBlur={item.pictureBlur} style={styles.fill} />
        <PictureShade style={styles.texts}>
          <KivText type={TEXT_TYPE.TITLE_1} color={Colors.white} numberOfLines={2}>
            {item.name}
          </KivText>
          {!isNilOrEmpty(item.totalReview) && (
            <ReviewPoint
              averagePoint={item.averagePoint}
              totalReview={item.totalReview}
              reviewTextType={TEXT_TYPE.TIPS_2}
              textReviewColor={Colors.white}
            />
          )}
          {!!line && (
            <KivText type={TEXT_TYPE.TIPS_1} color={Colors.white} numberOfLines={2}>
              {line}
            </KivText>
          )}
        </PictureShade>
      </TouchableScale>
      {children}
    </Animated.View>
  );
});
