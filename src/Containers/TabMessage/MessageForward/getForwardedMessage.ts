import { MESSAGE_TYPE } from '@/Config/messages';
import { getMessageText, type MessageRecord } from '@/State/Message';

import { createMessage } from '../newMessage';

export type Shared = {
  message?: MessageRecord;
  /** Nothing can be sent of a post without its id. */
  post?: { postId?: number };
};

/** Messages that only the service can write: when they are forwarded, they become plain texts. */
const OF_SERVICE: unknown[] = [MESSAGE_TYPE.SYSTEM, MESSAGE_TYPE.TESTING];

/** A new message with what is shared; none where there is nothing to send or nobody to send it. */
export const getForwardedMessage = (conversationCode: string, { message, post }: Shared) => {
  if (!conversationCode) return undefined;
  if (!message)
    return post?.postId
      ? createMessage(conversationCode, MESSAGE_TYPE.SHARE_POST, { postId: post.postId })
      : undefined;
  const { messageType = MESSAGE_TYPE.SIMPLE, attachments, postId } = message;
  const copy = createMessage(
    conversationCode,
    OF_SERVICE.includes(messageType) ? MESSAGE_TYPE.SIMPLE : messageType,
    {
      message: getMessageText(message),
      ...(attachments?.length && { attachments }),
      ...(postId && { postId }),
    },
  );
  return copy && { ...copy, data: { isForward: true } };
};
