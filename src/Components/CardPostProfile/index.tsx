import { View } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { KivIcon } from '@/Components/KivIcon';
import { KivText } from '@/Components/KivText';
import { Media } from '@/Components/Media';
import { MentionText } from '@/Components/MentionText';
import { POST_LIST_TYPE, POST_TYPE } from '@/Config/posts';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { t } from '@/Locales';
import { push, ROUTE_NAME } from '@/Navigation/service';
import { formatPostProfile, PostSelectors } from '@/State/Post';
import { Size, TEXT_TYPE } from '@/Themes';
import { formatDate } from '@/Utils/dates';
import { formatMentionContent } from '@/Utils/textPatterns';

import { isClosed } from './isClosed';
import { KindBadge } from './KindBadge';
import { useStyles } from './styles';

export type CardPostProfileProps = {
  id: number;
  /** As the list knows it. */
  createdAt?: string;
  /** In the grid of all posts, where a press goes on with the posts from this one on. */
  isTabAll?: boolean;
  /** Whose profile it is. */
  userId?: number;
};

/** A post as one of three tiles in a row of a profile. */
export const CardPostProfile = withMemo((props: CardPostProfileProps) => {
  const { id, isTabAll = false, userId } = props;
  const { styles } = useStyles();
  const post = useAppSelector(PostSelectors.selectPostById(id));
  const { displayPicture, backgroundPost, ...card } = formatPostProfile(post);
  const createdAt = card.createdAt ?? props.createdAt;
  // A shared post whose author is gone belongs to nobody who could show it.
  const isHidden = isClosed(post) || (post?.postType === POST_TYPE.SHARED && !post.sourcePost?.creator.id);

  const open = () =>
    isTabAll
      ? push(ROUTE_NAME.POST_LIST, { type: POST_LIST_TYPE.PROFILE_POST_ALL, createdAt, userId })
      : push(ROUTE_NAME.POST_DETAIL, { id });

  const label = isHidden ? t('post.content.not.show') : formatMentionContent(card.content);
  return (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      style={styles.tile}
      accessibilityLabel={[label, formatDate(createdAt)].filter(Boolean).join(', ')}
      onPress={open}
    >
      {isHidden ? (
        <View style={[styles.layer, styles.closed]}>
          <KivIcon name="lock" size={Size.width24} color={styles.closedText.color as string} />
          <KivText type={TEXT_TYPE.TIPS_2} style={styles.closedText}>
            {t('post.content.not.show')}
          </KivText>
        </View>
      ) : (
        <Media
          url={displayPicture.picture}
          urlBlur={displayPicture.pictureBlur}
          resourceType={displayPicture.type}
          mediaStyle={styles.picture}
        >
          {!!displayPicture.content && (
            <View style={styles.layer} pointerEvents="none">
              <MentionText
                content={displayPicture.content}
                numberOfLines={3}
                disablePress
                hideShowMore
                containerStyle={styles.text}
                textStyleProps={[styles.words, !!backgroundPost?.color && { color: backgroundPost.color }]}
                textMentionStyleProps={styles.mention}
                colorMentionUser={backgroundPost?.colorMentionUser ?? undefined}
                colorMentionLocation={backgroundPost?.colorMentionLocation ?? undefined}
              />
            </View>
          )}
        </Media>
      )}
      <KindBadge {...card} />
    </ButtonPreventDoubleClick>
  );
});
