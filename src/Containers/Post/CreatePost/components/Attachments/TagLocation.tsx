import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { getIconLocation } from '@/State/Location';
import type { DraftLocation } from '@/State/PostDraft';
import { Colors, Images, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

export type TagLocationProps = {
  location: DraftLocation;
  /** Of the review that is being written; without it the post only says where it was. */
  rattingPoint?: number;
};

/** The place that a post is about. */
export const TagLocation = withMemo(({ location, rattingPoint = 0 }: TagLocationProps) => {
  const { styles, dynamicColors } = useStyles();
  const { name, locationType, averagePoint, totalReview } = location;
  if (rattingPoint <= 0)
    return (
      <View style={styles.place}>
        <KivText type={TEXT_TYPE.TAG}>{`${t('create.post.at')}:`}</KivText>
        <KivText type={TEXT_TYPE.TAG} color={dynamicColors.azureRadiance} style={styles.placeName}>
          {name}
        </KivText>
        <KivImage source={Images.map} style={styles.map} />
      </View>
    );
  const icon = getIconLocation(locationType);
  return (
    <View style={styles.reviewed}>
      <View style={styles.kind}>
        <KivIcon name={icon.name} size={Size.width20} color={icon.color} />
      </View>
      <View style={styles.placeName}>
        <KivText type={TEXT_TYPE.HEADING_4} style={styles.reviewedName}>
          {name}
        </KivText>
        <View style={styles.rating}>
          <KivIcon name="star" size={Size.width14} color={Colors.sunglow} aria-hidden />
          <KivText type={TEXT_TYPE.TAG} style={styles.average}>
            {averagePoint ?? 0}
          </KivText>
          <KivText type={TEXT_TYPE.TIPS_2} style={styles.reviews}>
            {`(${t('bookmark.people.rating', { number: totalReview ?? 0 })})`}
          </KivText>
        </View>
      </View>
    </View>
  );
});
