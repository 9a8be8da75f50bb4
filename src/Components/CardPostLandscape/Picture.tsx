/*
 * Chooses the picture of a post and lays marks over it: a play mark for a video, an icon when
 * there are several media, and a score for a review of a main place. The first medium decides on
 * the source; without one the author's avatar is used, or the default avatar if there is none. The
 * marks are children of the image and are placed by the shared styles.
 */
import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { PlayMark } from '@/Components/Media/PlayMark';
import { ReviewPoint } from '@/Components/ReviewPoint';
import { POST_TYPE, RESOURCE_TYPE } from '@/Config/posts';
import { checkIsMainLocationFromKeyId } from '@/State/Location';
import type { PostRecord } from '@/State/Post';
import { Colors, Images, Size } from '@/Themes';

import { useStyles } from './styles';

/**
 * The first picture of a post, or else its author's, with what there is to know about it. Of shops and rides a
 * post does not tell what others think.
 */
export function Picture({ post }: { post: PostRecord }) {
  const { styles } = useStyles();
  // The average is rounded before it is shown: 86.6 becomes 87, and a missing one counts as 0.
  const { mediaContents, creator, location } = post;
  // Undefined for a post without media, which is why the lines below check it before reading its
  // fields.
  const [first] = mediaContents;
  return (
    <KivImage
      source={first ? first.urlBackground : creator.avatar || Images.avatarDefault}
      pictureBlur={first?.urlBlur}
      fallback={first ? undefined : Images.avatarDefault}
      style={styles.picture}
    >
      {post.firstMediaContent?.resourceType === RESOURCE_TYPE.VIDEO && (
        <View style={styles.play}>
          <PlayMark size={33} />
        </View>
      )}
      {mediaContents.length > 1 && (
        <View style={styles.several}>
          <KivIcon name="multiple-3" size={Size.width16} color={Colors.white} />
        </View>
      )}
      {post.postType === POST_TYPE.REVIEW && !!checkIsMainLocationFromKeyId(location) && (
        <ReviewPoint
          isShort
          averagePoint={Math.round(location.averagePoint ?? 0)}
          totalReview={location.totalReview}
          textReviewColor={Colors.white}
          containerStyle={styles.rating}
        />
      )}
    </KivImage>
  );
}
