import { NOTIFICATION_MESSAGE_TYPE, type NoticeTexts } from '@/Config/noticeTexts';
import { NOTIFICATION_TYPE } from '@/Config/notifications';
import type { POST_TYPE } from '@/Config/posts';
import type { ServerNotification } from '@/Services/documents';

type Count = 'singular' | 'many';

/** The type of the post has the first word. */
const wordingOf = (side: NoticeTexts['other'], count: Count, postType?: POST_TYPE) =>
  (postType && side?.post?.[postType]?.[count]) || side?.[count];

/**
 * The text key of a notice's sentence. It depends on whether the post or comment is the receiver's own, on
 * the post's type and on whether several users acted. A kind that this app does not know has none: "".
 */
export const getNoticeText = (notice: ServerNotification, participants: number): string => {
  const { notificationType, userId, comment, targetPost } = notice;
  const texts = NOTIFICATION_MESSAGE_TYPE[notificationType];
  if (!texts) return '';
  const { owner, other } = texts;
  const postType = targetPost?.postType;
  const ownsComment = userId === comment?.userId;
  const count = participants > 0 ? 'many' : 'singular';

  if (notificationType === NOTIFICATION_TYPE.USER_REPLY_COMMENT)
    return (ownsComment ? owner : other)?.[count] ?? '';

  // Not every kind has words for several users or for others' posts: what it has serves there too.
  const ownText = wordingOf(owner, count, postType) ?? owner.singular;
  const isOwner = ownsComment || userId === targetPost?.creatorId;
  return isOwner ? ownText : (wordingOf(other, count, postType) ?? ownText);
};

/** What the notice is about, in the words of the post or comment. */
export const getNoticeContent = (notice: ServerNotification): string => {
  const { notificationType, targetPost, comment, childComment, content } = notice;
  switch (notificationType) {
    case NOTIFICATION_TYPE.USER_REACT_POST:
    case NOTIFICATION_TYPE.USER_LIKE_POST:
    case NOTIFICATION_TYPE.USER_SHARE_POST:
    case NOTIFICATION_TYPE.USER_MENTIONED_IN_POST:
      return targetPost?.content ?? '';
    case NOTIFICATION_TYPE.USER_REPLY_COMMENT:
    case NOTIFICATION_TYPE.USER_LIKE_REPLY_COMMENT:
    case NOTIFICATION_TYPE.USER_REACT_REPLY_COMMENT:
      return childComment?.content ?? '';
    case NOTIFICATION_TYPE.USER_LIKE_COMMENT:
    case NOTIFICATION_TYPE.USER_REACT_COMMENT:
    case NOTIFICATION_TYPE.USER_COMMENT_POST:
      return comment?.content ?? '';
    case NOTIFICATION_TYPE.USER_MENTIONED_IN_COMMENT:
      return childComment?.content || comment?.content || '';
    case NOTIFICATION_TYPE.POST_UNBLOCKED:
      return content ?? '';
    default:
      return '';
  }
};
