/*
 * Draws the inside of a place card: an icon for the kind, the name, the score and the number of
 * ratings. It neither navigates nor draws a frame; BodyLocationReview wraps it in a button that
 * does both.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { FONT_TEXT } from '@/Config/fonts';
import { getStylesHook } from '@/HOOK/getStylesHook';
import { t } from '@/Locales';
import { getIconLocation } from '@/State/Location';
import { Colors, Size, TEXT_TYPE } from '@/Themes';
import { getScore } from '@/Utils/score';

/**
 * row has flex 1 to fill the width of the frame around it, which has to lay out its children in a
 * row for that.
 */
const useStyles = getStylesHook({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 12 },
  kind: {
    width: 45,
    height: 45,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.concrete,
    dark: { _backgroundColor: Colors.tundora },
  },
  texts: { flex: 1, rowGap: 2 },
  average: { flexDirection: 'row', alignItems: 'center', columnGap: 4 },
  point: { fontFamily: FONT_TEXT.BOLD_ITALIC },
  reviews: { fontFamily: FONT_TEXT.MEDIUM_ITALIC },
});

/**
 * Asks just for the four fields that are read here, each of them optional or null, so other
 * records with these fields fit as well as a PostLocation.
 */
type Props = {
  place: {
    locationType?: string | null;
    name?: string | null;
    averagePoint?: number | null;
    totalReview?: number | null;
  };
};

/** What a review is about, with what everybody thinks of it. */
export function ReviewedPlace({ place }: Props) {
  const { styles } = useStyles();
  const icon = getIconLocation(place.locationType);
  // Compared with undefined below, so a score of 0 is still shown; without a score the star and
  // the number of ratings remain.
  const score = getScore(place);
  return (
    <View style={styles.row}>
      <View style={styles.kind}>
        <KivIcon name={icon.name} color={icon.color} size={Size.width24} />
      </View>
      <View style={styles.texts}>
        <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1}>
          {place.name}
        </KivText>
        <View style={styles.average}>
          <KivIcon name="star" size={Size.font14} color={Colors.sunglow} aria-hidden />
          {score !== undefined && (
            <KivText type={TEXT_TYPE.TAG} style={styles.point}>
              {score}
            </KivText>
          )}
          <KivText style={styles.reviews}>
            {`(${t('bookmark.people.rating', { number: place.totalReview ?? 0 })})`}
          </KivText>
        </View>
      </View>
    </View>
  );
}
