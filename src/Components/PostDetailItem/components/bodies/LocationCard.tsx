/*
 * Draws a pressable card for a reviewed place, with the icon of its kind, its name, the average
 * points and the number of ratings. The fields come straight from the location record, and the
 * whole record goes to the detail screen on a press.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { getIconLocation } from '@/State/Location';
import type { PostLocation } from '@/State/Post';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

/** The place that a review is about, with what everybody thinks of it. */
export function LocationCard({ location }: { location: PostLocation }) {
  const { styles } = useStyles();
  // A null name is turned into undefined for the accessibility label, and a missing totalReview is
  // shown as 0. averagePoint appears as it is stored, whereas ReviewedPlace shows what getScore
  // makes of the place.
  const { locationType, name, averagePoint, totalReview } = location;
  const icon = getIconLocation(locationType);
  return (
    <ButtonPreventDoubleClick
      style={styles.place}
      accessibilityLabel={name ?? undefined}
      onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: location })}
    >
      <View style={styles.placeKind}>
        <KivIcon name={icon.name} color={icon.color} size={Size.width24} />
      </View>
      <View style={styles.placeTexts}>
        <KivText type={TEXT_TYPE.HEADING_4} numberOfLines={1}>
          {name}
        </KivText>
        <View style={styles.average}>
          <KivIcon name="star" size={Size.font14} color={Colors.sunglow} />
          <KivText type={TEXT_TYPE.TAG} style={styles.averagePoint}>
            {averagePoint}
          </KivText>
          <KivText style={styles.reviews}>
            {`(${t('bookmark.people.rating', { number: totalReview ?? 0 })})`}
          </KivText>
        </View>
      </View>
    </ButtonPreventDoubleClick>
  );
}
