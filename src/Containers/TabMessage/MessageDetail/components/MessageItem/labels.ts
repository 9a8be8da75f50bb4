import { t } from '@/Locales';
import type { MessageRecord } from '@/State/Message';
import { isEqualWithoutNil } from '@/Utils/comparisons';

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
