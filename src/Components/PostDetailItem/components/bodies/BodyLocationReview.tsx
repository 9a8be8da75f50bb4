/*
 * Renders the body of a review from top to bottom: the writer's points and check-in mark, the
 * text, the media and a card that opens the reviewed place. The points are read straight from the
 * location, while the score from everybody is left to ReviewedPlace. The same location goes whole
 * to the detail screen.
 */
import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { checkIsMainLocationFromKeyId } from '@/State/Location';
import type { MediaRecord, PostBackground, PostLocation } from '@/State/Post';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import type { OnPressMedia } from '@/Components/PostDetailItem/types';
import { ContentPost } from './ContentPost';
import { MediaBlock } from './MediaBlock';
import { ReviewedPlace } from './ReviewedPlace';
import { useStyles } from './styles';

type BodyLocationReviewProps = {
  location: PostLocation;
  content?: string;
  medias: MediaRecord[];
  backgroundPost?: PostBackground;
  showMedia?: boolean;
  onPressMedia?: OnPressMedia;
};

/** A review: the writer's own rating, their words and pictures, and the place itself. */
export const BodyLocationReview = withMemo((props: BodyLocationReviewProps) => {
  const { location, content, medias, backgroundPost, showMedia = true, onPressMedia } = props;
  const { styles, dynamicColors } = useStyles();
  // A background needs a colour here and no media; even when showMedia is false the media count
  // still rules it out. With this set, ContentPost also limits the text to 3 lines.
  const hideBackground = medias.length > 0 || !backgroundPost?.color;
  // Both conditions must hold for the card: a blocked place, or one whose keys fail the check,
  // leaves the rating and the text without a link to it.
  const isOpenPlace = !!checkIsMainLocationFromKeyId(location) && !location.blocked;

  return (
    <>
      <View style={styles.rating}>
        <KivIcon name="star" size={Size.font14} color={Colors.sunglow} />
        <KivText type={TEXT_TYPE.TITLE_1}>{location.point}</KivText>
        {location.hasCheckIn && (
          <>
            <KivIcon
              name="flag"
              size={Size.font14}
              color={dynamicColors.azureRadiance}
              style={styles.checkIn}
            />
            <KivText>{t('common.checked.in')}</KivText>
          </>
        )}
      </View>
      <ContentPost content={content} backgroundPost={backgroundPost} hideBackground={hideBackground} />
      {showMedia && <MediaBlock medias={medias} onPressMedia={onPressMedia} />}
      {isOpenPlace && (
        <ButtonPreventDoubleClick
          style={styles.place}
          accessibilityLabel={location.name ?? undefined}
          onPress={() => push(ROUTE_NAME.LOCATION_DETAIL, { data: location })}
        >
          <ReviewedPlace place={location} />
        </ButtonPreventDoubleClick>
      )}
    </>
  );
});
