/*
 * Draws one post as a pressable card with the writer, tags, body, numbers and actions from top to
 * bottom. A missing post leaves a bare notice, and a blocked one a notice with the menu button,
 * unless alwaysShowDetail asks for the full card. Handlers and state come from one logic hook and
 * are handed down to the parts. The menu is mounted beside the content and not inside the
 * pressable, so it serves the blocked notice as well as the card.
 */
import { View } from 'react-native';
import Animated, { type CSSAnimationKeyframes } from 'react-native-reanimated';

import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { KeepBelow } from '@/Components/KeepBelow';
import { lazyDialog } from '@/Components/lazyPart';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { POST_TYPE } from '@/Config/posts';
import type { PostRecord } from '@/State/Post';

import { Avatar, BodyPostShare, SocialAction, SocialInformation, Tag } from './components';
import { MoreButton } from './components/AvatarPost/MoreButton';
import { PostBody } from './components/bodies/PostBody';
import { usePostDetailItemLogic } from './PostDetailItem.logic';
import { useStyles } from './styles';
import type { PostDetailItemProps } from './types';

/**
 * The import sits in a function, so the menu's code can be loaded on demand; the card renders it
 * only once isMenuNeeded is set.
 */
const PostMenu = lazyDialog(() => import('./PostMenu'));

/**
 * Only the first frame is given, so the card ends in its own style: it moves in from 25 to the
 * right while fading in. The backwards fill applies this frame during the delay of 200 ms too;
 * without it the card would show in place and then jump. It stands still after 200 + 300 = 500 ms.
 */
const FROM_RIGHT: CSSAnimationKeyframes = { from: { opacity: 0, transform: [{ translateX: 25 }] } };
/** While an `entering` animation runs, what is added to a card meanwhile takes no presses on phones. */
const ENTERING = {
  animationName: FROM_RIGHT,
  animationDuration: 300,
  animationDelay: 200,
  animationFillMode: 'backwards',
} as const;

type Props = PostDetailItemProps & { dataPost: PostRecord | null; isDeleting?: boolean };

export const PostDetailItemView = withMemo((props: Props) => {
  const {
    dataPost,
    isDeleting,
    containerStyle,
    showMore = true,
    showMedia = true,
    alwaysShowDetail = false,
  } = props;
  const { showReactionInfo = true, showReactionAction = true, showLabelAction = true } = props;
  const { styles } = useStyles();
  // Has to stay above the return for a missing post, because React needs the same hooks in the
  // same order on each render.
  const { handlers, itemRef, panGesture, emotionIcon, ...menu } = usePostDetailItemLogic(props);

  if (!dataPost)
    return (
      <View style={[styles.card, containerStyle]}>
        <ContentNotAvailable containerStyle={styles.notice} />
      </View>
    );

  const { creator, postType, content, location, social } = dataPost;
  // A review passes no location to the tags and offers the bookmark only if it is in the public
  // community. The other types have both switched on.
  const isReview = postType === POST_TYPE.REVIEW;
  // Building this element mounts nothing yet, so a blocked post costs no hidden card. The role
  // none keeps the whole card from being announced as one button around the buttons in it, and an
  // activeOpacity of 1 keeps it from dimming under a press.
  const card = (
    <ButtonPreventDoubleClick
      ignoreHitSlop
      activeOpacity={1}
      accessibilityRole="none"
      onPress={handlers.ON_PRESS}
    >
      <Avatar
        creator={creator}
        date={dataPost.createdAt}
        onMore={showMore ? handlers.ON_MORE : undefined}
        loading={menu.isAskingFollow}
      />
      <Tag
        user={dataPost.tagPost.user}
        location={location}
        postId={dataPost.id}
        content={content}
        showLocation={!isReview}
      />
      {postType === POST_TYPE.SHARED ? (
        <BodyPostShare content={content} sourcePost={dataPost.sourcePost} />
      ) : (
        <PostBody
          post={dataPost}
          showMedia={showMedia}
          videoRef={props.videoRef}
          onPressMedia={handlers.ON_PRESS_IMAGE}
        />
      )}
      <KeepBelow of={dataPost.id}>
        {showReactionInfo && (
          <SocialInformation
            social={social}
            onPressReactions={handlers.ON_SHOW_REACTION_STATISTIC}
            onPressShare={handlers.ON_SHOW_SHARE_STATISTIC}
            onPressComment={handlers.ON_PRESS}
          />
        )}
      </KeepBelow>
      {showReactionAction && (
        <SocialAction
          dataPost={dataPost}
          emotionIcon={emotionIcon}
          isBookMark={dataPost.bookmarked}
          showLabel={showLabelAction}
          showIconBookmark={!!dataPost.isPublicCommunity || !isReview}
          panGesture={panGesture}
          onLike={handlers.ON_LIKE}
          onLongPressLike={handlers.ON_REACTION}
        />
      )}
    </ButtonPreventDoubleClick>
  );
  // Uses the same ON_MORE as the full card, so the menu of a blocked post can still be opened.
  const notice = (
    <>
      <View style={styles.blockedMore}>
        <MoreButton loading={menu.isAskingFollow} onPress={handlers.ON_MORE} />
      </View>
      <ContentNotAvailable containerStyle={styles.notice} />
    </>
  );

  // A post that is being deleted stays mounted but takes no presses and is hidden from screen
  // readers, so it can be used again if the deletion fails. In the style list later entries win:
  // containerStyle can override the animation, and the leaving style overrides both.
  return (
    <Animated.View
      ref={itemRef}
      style={[styles.card, ENTERING, containerStyle, isDeleting && styles.leaving]}
      pointerEvents={isDeleting ? 'none' : 'auto'}
      aria-hidden={isDeleting}
    >
      {dataPost.blocked && !alwaysShowDetail ? notice : card}
      {menu.isMenuNeeded && (
        <PostMenu
          // A list may give this card another post while a question about the former one is open.
          key={dataPost.id}
          isVisible={menu.showMore}
          onCloseModal={handlers.ON_CLOSE_MORE}
          dataPost={dataPost}
          followStatus={menu.followStatus}
          changeFollowStatus={handlers.ON_CHANGE_FOLLOW_STATUS}
          goBack={props.goBack}
        />
      )}
    </Animated.View>
  );
});
