import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import { orElse } from '@/Device/crashReporting/orElse';
import type { Notice } from '@/Device/notifications/types';
import { MessageServiceApi } from '@/Services/rest';
import { formatMessage, isNewsOfList, loadMessageService, MessageActions } from '@/State/Message';
import { removeDeliveredNotisByMessageId } from '@/State/Notification';
import { getCurrentUserId } from '@/Utils/currentUser';
import { jsonParse } from '@/Utils/json';
import { getUserToken } from '@/Utils/tokens';

import { store } from './store';

/** Hands a chat message that came by push to the chat, and tells the service that it has arrived. */
export const handleChatNotice = async ({ data }: Notice, fromUserAction = false) => {
  if (!data.message || !getUserToken()) return;
  const message = formatMessage(data.message);
  const { id: messageId, conversationCode, messageType, status, userId } = message;
  const isDeleted = messageType === MESSAGE_TYPE.DELETED;
  if (isDeleted) await removeDeliveredNotisByMessageId(messageId).catch(orElse(undefined));
  else {
    if (status !== MESSAGE_STATUS.RECEIVED && userId !== getCurrentUserId())
      void MessageServiceApi.updateMessageStatus({ messageId, conversationCode });
    if (conversationCode && isNewsOfList(message)) store.dispatch(MessageActions.getConversationsRequest({}));
  }
  // Without a line there may be no code to load: the message comes with the next page.
  const chat = await loadMessageService().catch(() => undefined);
  // Also for the conversation in front: it gets push messages while it has left its room.
  if (getUserToken())
    chat?.onReceivedMessageFromPush({
      message: data.message,
      fromUserAction,
      onlyUpdateIfExist: isDeleted || !!jsonParse(data.otherData)?.reactionData?.reactionStatus,
    });
};
