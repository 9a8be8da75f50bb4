import { View } from 'react-native';

import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { ReviewedPlace } from '@/Components/PostDetailItem/components/bodies/ReviewedPlace';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import type { DraftLocation } from '@/State/PostDraft';
import { Images, TEXT_TYPE } from '@/Themes';

import { useStyles } from './styles';

type TagLocationProps = {
  location: DraftLocation;
  /** The rating of the review that is being written. Without it the post only says where it was. */
  rattingPoint?: number;
};

/** The place that a post is about. */
export const TagLocation = withMemo(({ location, rattingPoint = 0 }: TagLocationProps) => {
  const { styles, dynamicColors } = useStyles();
  if (rattingPoint <= 0)
    return (
      <View style={styles.place}>
        <KivText type={TEXT_TYPE.TAG}>{`${t('create.post.at')}:`}</KivText>
        <KivText type={TEXT_TYPE.TAG} color={dynamicColors.azureRadiance} style={styles.placeName}>
          {location.name}
        </KivText>
        <KivImage source={Images.map} style={styles.map} />
      </View>
    );
  return (
    <View style={styles.reviewed}>
      <ReviewedPlace place={location} />
    </View>
  );
});
