import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import type { Notice } from '@/Device/notifications/types';
import { messageService } from '@/Services/message';
import { MessageServiceApi } from '@/Services/rest';
import { formatMessage, getConversationInfo, MessageActions } from '@/State/Message';
import { removeDeliveredNotisByMessageId } from '@/State/Notification';
import { getCurrentUserId } from '@/Utils/currentUser';
import { jsonParse } from '@/Utils/json';
import { isMessageDetailScreenOnTop } from '@/Utils/navigationState';
import { getUserToken } from '@/Utils/tokens';

import { store } from './store';

/** Hands a chat message that came by push to the chat, and tells the service that it has arrived. */
export const handleChatNotice = async ({ data }: Notice, fromUserAction = false) => {
  if (!data.message || !getUserToken()) return;
  const message = formatMessage(data.message);
  if (message.messageType === MESSAGE_TYPE.DELETED) {
    await removeDeliveredNotisByMessageId(message.id).catch(() => undefined);
    return;
  }
  const { id: messageId, conversationCode } = message;
  if (message.status !== MESSAGE_STATUS.RECEIVED && message.userId !== getCurrentUserId())
    void MessageServiceApi.updateMessageStatus({ messageId, conversationCode });
  if (conversationCode && !getConversationInfo(conversationCode))
    store.dispatch(MessageActions.getConversationsRequest({}));
  if (isMessageDetailScreenOnTop(conversationCode)) return;
  messageService.onReceivedMessageFromPush({
    message: data.message,
    fromUserAction,
    onlyUpdateIfExist: !!jsonParse(data.otherData)?.reactionData?.reactionStatus,
  });
};
