import { View } from 'react-native';

import { KivIcon } from '@/Components/KivIcon';
import { KivImage } from '@/Components/KivImage';
import { KivText } from '@/Components/KivText';
import { PlayMark } from '@/Components/Media/PlayMark';
import { POST_TYPE, POST_TYPE_ICON } from '@/Config/posts';
import { t } from '@/Locales';
import type { PostLocation, PostRecord } from '@/State/Post';
import { Colors, Size, TEXT_TYPE } from '@/Themes';

import { useStyles } from './MessagePost.styles';
import { getPostThumbnail } from './postParts';

function Review({ name, totalReview, point }: PostLocation) {
  const { styles } = useStyles();
  return (
    <View style={styles.review}>
      {!!name && (
        <KivText type={TEXT_TYPE.TAG} color={Colors.white} numberOfLines={1}>
          {name}
        </KivText>
      )}
      <View style={styles.line}>
        <KivIcon name="star" size={Size.font12} color={Colors.sunglow} aria-hidden />
        {!!totalReview && (
          <KivText type={TEXT_TYPE.TITLE_2} color={Colors.white}>
            {point ?? 0}
          </KivText>
        )}
        <KivText type={TEXT_TYPE.TIPS_2} color={Colors.white} numberOfLines={1}>
          {totalReview
            ? t('bookmark.people.rating', { number: totalReview })
            : t('common.there.no.reviews.yet')}
        </KivText>
      </View>
    </View>
  );
}

type Props = { post?: PostRecord | PostRecord['sourcePost'] | null; isHidden: boolean };

export function PostPicture({ post, isHidden }: Props) {
  const { styles } = useStyles();
  if (isHidden)
    return (
      <View style={[styles.pictureBox, styles.closed]}>
        <KivIcon name="lock" size={Size.width30} color={styles.closedText.color as string} aria-hidden />
        <KivText type={TEXT_TYPE.BODY_2} style={styles.closedText}>
          {t('post.content.not.show')}
        </KivText>
      </View>
    );
  const { imageUrl, isVideo } = getPostThumbnail(post);
  return (
    <KivImage source={imageUrl} style={styles.pictureBox}>
      {isVideo && <PlayMark size={42} />}
      {post?.postType === POST_TYPE.SHARE_PLAN && (
        <View style={styles.plan}>
          <KivIcon name={POST_TYPE_ICON.SHARE_PLAN} size={Size.width18} color={Colors.white} />
        </View>
      )}
      {post?.postType === POST_TYPE.REVIEW && <Review {...post.location} />}
    </KivImage>
  );
}
