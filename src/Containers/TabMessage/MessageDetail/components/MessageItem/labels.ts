import { MESSAGE_STATUS } from '@/Config/messages';
import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { Colors, Size } from '@/Themes';
import { isEqualWithoutNil } from '@/Utils/comparisons';

const getStatusGlyph = (status: MESSAGE_STATUS | undefined, isReceived: boolean) => {
  switch (status) {
    case MESSAGE_STATUS.FAILURE:
    case MESSAGE_STATUS.UPLOAD_MEDIA_FAILURE:
      return 'info-1-outline';
    case MESSAGE_STATUS.SENT:
    case MESSAGE_STATUS.RECEIVED:
      return isReceived ? 'received-1' : 'sent';
    default:
      return 'send-loading';
  }
};

/** How far the user's own message has come. */
export const getStatusIcon = (status: MESSAGE_STATUS | undefined, isReceived: boolean) => ({
  name: getStatusGlyph(status, isReceived),
  color: Colors.gray,
  size: Size.font14,
});

type Reply = { message: Pick<MessageRecord, 'userId' | 'ownerMessage' | 'data'> };

/** Who has answered whom, above a reply. */
export const getTextReplyActionAtTop = ({ message }: Reply, currentUserId?: number | null): string => {
  const { userId, ownerMessage, data } = message;
  const { userId: repliedId, userName } = data?.replyingMessage ?? {};
  const isMe = (id: unknown) => isEqualWithoutNil(currentUserId, id);

  const subject = isMe(userId) ? t('common.you') : (ownerMessage?.name ?? t('common.someone'));
  const getObject = () => {
    if (isEqualWithoutNil(userId, repliedId))
      return t(isMe(repliedId) ? 'common.yourself' : 'common.their.message');
    return isMe(repliedId) ? t('common.you').toLowerCase() : (userName ?? t('common.someone').toLowerCase());
  };
  return `${subject} ${t('common.replied.to').toLowerCase()} ${getObject()}`;
};
