/*
 * Draws one review from the post with the given id. The post is read from the store and handed to
 * the logic hook, which returns the handlers, the gesture and the ref for the card. Those go on to
 * the parts below, so the parts themselves need no access to the post's record.
 */
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { KeepBelow } from '@/Components/KeepBelow';
import { MentionText } from '@/Components/MentionText';
import { AvatarPost } from '@/Components/PostDetailItem/components/AvatarPost';
import { useAppSelector } from '@/HOOK/useAppStore';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { PostSelectors } from '@/State/Post';

import { Medias } from './components/Medias';
import { Rating } from './components/Rating';
import { SocialInfo } from './components/SocialInfo';
import { usePostReviewItemLogic } from './PostReviewItem.logic';
import { useStyles } from './styles';

type PostReviewItemProps = { postId: number; containerStyle?: StyleProp<ViewStyle> };

/** A review among those of its place: what the writer says, not the place again. */
export const PostReviewItem = withMemo(({ postId, containerStyle }: PostReviewItemProps) => {
  const { styles } = useStyles();
  const dataPost = useAppSelector(PostSelectors.selectPostById(postId));
  // This and the hooks above it run before the early return, because their order must not change
  // between renders; the logic therefore has to accept a null post.
  const { itemRef, panGesture, handlers } = usePostReviewItemLogic(dataPost);

  // A post that is absent from the store or blocked leaves a notice in its place, in the same
  // container style, so the list keeps its spacing. Below this point the record is known to exist.
  if (!dataPost || dataPost.blocked)
    return (
      <View style={[styles.item, containerStyle]}>
        <ContentNotAvailable />
      </View>
    );
  const { creator, createdAt, content, location, mediaContents, social } = dataPost;
  // `collapsable` is off because Android may otherwise flatten a plain view away, and `itemRef`
  // would have no native view to point at. The whole card is one button that opens the post,
  // without fading when touched; the buttons inside it have presses of their own.
  return (
    <View ref={itemRef} collapsable={false} style={[styles.item, containerStyle]}>
      <ButtonPreventDoubleClick
        ignoreHitSlop
        activeOpacity={1}
        accessibilityRole="none"
        onPress={handlers.ON_PRESS}
      >
        <AvatarPost creator={creator} date={createdAt} containerStyle={styles.writer} />
        <Rating point={location.point} checkedIn={location.hasCheckIn} />
        {!!content && (
          <View style={styles.content}>
            <MentionText content={content} numberOfLines={3} />
          </View>
        )}
        <Medias medias={mediaContents} />
        <KeepBelow of={postId}>
          <SocialInfo
            postId={postId}
            totalReaction={social.totalLike}
            totalComment={social.totalComment}
            reactionList={social.reactions}
            emoticonReacted={dataPost.likes[0]?.emoticonType}
            panGesture={panGesture}
            onLike={handlers.ON_LIKE}
            onLongPressLike={handlers.ON_REACTION}
            onPressReactions={handlers.ON_SHOW_REACTION_STATISTIC}
          />
        </KeepBelow>
      </ButtonPreventDoubleClick>
    </View>
  );
});
