/*
 * Maps the kind of a notice to one of the app's bundled pictures. Kinds with the same meaning
 * share a case; for reactions and likes the last emoticon type decides further, and kinds not
 * listed give an empty string.
 */
import { EMOTICON_TYPE } from '@/Config/emoticons';
import { NOTIFICATION_TYPE } from '@/Config/notifications';
import { REACTION_JSON } from '@/Constants/reactions';
import { Images } from '@/Themes/images';

import type { NotificationListItem } from './records';

/** The small picture on the creator's avatar that tells the kind of a notice; "" for none. */
export const getImageNotificationByType = ({
  notificationType,
  lastEmoticonType,
}: Pick<NotificationListItem, 'notificationType' | 'lastEmoticonType'>): number | '' => {
  switch (notificationType) {
    case NOTIFICATION_TYPE.USER_FOLLOW:
    case NOTIFICATION_TYPE.USER_ACCEPTED_FOLLOW:
      return Images.notificationPerson;
    case NOTIFICATION_TYPE.USER_REACT_POST:
    case NOTIFICATION_TYPE.USER_LIKE_POST:
    case NOTIFICATION_TYPE.USER_REACT_COMMENT:
    case NOTIFICATION_TYPE.USER_LIKE_COMMENT:
    case NOTIFICATION_TYPE.USER_REACT_REPLY_COMMENT:
    case NOTIFICATION_TYPE.USER_LIKE_REPLY_COMMENT:
      if (lastEmoticonType === EMOTICON_TYPE.LIKE) return Images.like;
      // Reached for reactions other than LIKE, which has its own picture above. A missing type, or
      // one without an entry in REACTION_JSON, falls back to the heart, so a reaction notice does
      // not lose its picture.
      return REACTION_JSON[lastEmoticonType ?? '']?.source ?? Images.reactionHeartCircle;
    case NOTIFICATION_TYPE.USER_MENTIONED_IN_COMMENT:
    case NOTIFICATION_TYPE.USER_MENTIONED_IN_POST:
    case NOTIFICATION_TYPE.USER_SHARE_POST:
      return Images.mentionPost;
    case NOTIFICATION_TYPE.USER_COMMENT_POST:
    case NOTIFICATION_TYPE.USER_REPLY_COMMENT:
      return Images.notificationComment;
    default:
      return '';
  }
};
