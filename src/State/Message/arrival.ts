import { MESSAGE_STATUS } from '@/Config/messages';
import { MessageServiceApi } from '@/Services/rest';
import { getCurrentUserId } from '@/Utils/currentUser';

import type { ConversationRecord } from './records';

/**
 * Tells those who wrote meanwhile that their messages are here. A closed app does so for each push message on Android
 * alone: iPhones start no scripts for one.
 */
export const reportArrival = (conversations: ConversationRecord[]) => {
  for (const { conversationCode, totalUnread, lastMessage } of conversations) {
    const { id: messageId, status, userId } = lastMessage;
    if (totalUnread > 0 && status === MESSAGE_STATUS.SENT && userId !== getCurrentUserId())
      void MessageServiceApi.updateMessageStatus({ messageId, conversationCode });
  }
};
