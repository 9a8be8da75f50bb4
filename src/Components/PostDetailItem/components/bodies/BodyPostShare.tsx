/*
 * Renders the sharer's own words and then the shared post in a frame: its author, its tags and its
 * body through PostBody. A press on the frame or on the media inside leads to the same detail
 * screen. When the source is missing, has no creator id or is blocked, a notice takes the place of
 * the frame.
 */
import { ButtonPreventDoubleClick } from '@/Components/ButtonPreventDoubleClick';
import { ContentNotAvailable } from '@/Components/ContentNotAvailable';
import { POST_TYPE } from '@/Config/posts';
import { withMemo } from '@/HOOK/wrappers/withMemo';
import { push, ROUTE_NAME } from '@/Navigation/service';
import type { PostRecord } from '@/State/Post';

import { AvatarPost } from '../AvatarPost';
import { Tag } from '../Tag';
import { ContentPost } from './ContentPost';
import { PostBody } from './PostBody';
import { useStyles } from './styles';

type BodyPostShareProps = { content?: string; sourcePost?: PostRecord['sourcePost'] };

/** What somebody says to another post, and that post in a frame. */
export const BodyPostShare = withMemo(({ content, sourcePost }: BodyPostShareProps) => {
  const { styles } = useStyles();
  // Also passed on as onPressMedia, so that a press on a quoted picture opens the post rather than
  // a viewer; the place and index it is called with are ignored.
  const openSource = () => sourcePost && push(ROUTE_NAME.POST_DETAIL, { id: sourcePost.id });
  return (
    <>
      <ContentPost content={content} hideBackground />
      {sourcePost?.creator.id && !sourcePost.blocked ? (
        <ButtonPreventDoubleClick
          style={styles.quote}
          activeOpacity={1}
          accessibilityRole="none"
          onPress={openSource}
        >
          <AvatarPost creator={sourcePost.creator} date={sourcePost.createdAt} />
          <Tag
            postId={sourcePost.id}
            content={sourcePost.content}
            user={sourcePost.tagPost.user}
            location={sourcePost.location}
            showLocation={sourcePost.postType !== POST_TYPE.REVIEW}
          />
          <PostBody post={sourcePost} onPressMedia={openSource} />
        </ButtonPreventDoubleClick>
      ) : (
        <ContentNotAvailable containerStyle={styles.closed} />
      )}
    </>
  );
});
