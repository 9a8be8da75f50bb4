/*
 * Shows the rating of a place in one row: a star, the score if there is one, and the number of
 * reviews. The short form puts that number in brackets, the long one in a translated phrase after
 * a dot.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { Colors, Size, Styles, TEXT_TYPE } from '@/Themes';
import { getPriceShortCurrency } from '@/Utils/numbers';
import { getScore } from '@/Utils/score';

type ReviewPointProps = {
  averagePoint?: number | null;
  totalReview?: number | null;
  containerStyle?: StyleProp<ViewStyle>;
  reviewTextType?: TEXT_TYPE;
  textReviewColor?: string;
  /** Only the number of reviews, in brackets. */
  isShort?: boolean;
};

/**
 * `count` may shrink, so a long phrase is cut to its one line instead of pushing past the end of
 * the row.
 */
const useStyles = getStylesHook({
  row: { flexDirection: 'row', alignItems: 'center' },
  star: { marginRight: 4 },
  count: { flexShrink: 1 },
  dot: { ...Styles.circle(4), marginHorizontal: 4 },
});

/** What everybody thinks of a place. */
export const ReviewPoint = withMemo((props: ReviewPointProps) => {
  const { averagePoint, totalReview, containerStyle, isShort = false } = props;
  // Counts for the long form only; the brackets of the short one stay in `BODY_2`.
  const { reviewTextType = TEXT_TYPE.BODY_2 } = props;
  const { styles, dynamicColors } = useStyles();
  const color = props.textReviewColor ?? dynamicColors.black;
  // A missing total counts as 0, so the number is drawn in any case.
  const number = getPriceShortCurrency(totalReview ?? 0);
  const score = getScore({ averagePoint, totalReview });
  // Compared with `undefined` and not by truthiness, so a score of 0 would still be shown. Without
  // a score the dot goes too, as it would have nothing to part from the phrase.
  const isRated = score !== undefined;
  return (
    <View style={[styles.row, containerStyle]}>
      <KivIcon name="star" size={Size.font18} color={Colors.sunglow} style={styles.star} aria-hidden />
      {isRated && (
        <KivText type={TEXT_TYPE.BUTTON_1} color={color}>
          {score}
        </KivText>
      )}
      {isShort ? (
        <KivText type={TEXT_TYPE.BODY_2} color={color}>{` (${number})`}</KivText>
      ) : (
        <>
          {isRated && <View style={[styles.dot, { backgroundColor: color }]} />}
          <KivText type={reviewTextType} color={color} numberOfLines={1} style={styles.count}>
            {t('bookmark.people.rating', { number })}
          </KivText>
        </>
      )}
    </View>
  );
});
