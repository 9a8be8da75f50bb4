import type { BLOCK_MESSAGE_STATUS, MESSAGE_STATUS } from '@/Config/messages';
import { SOCKET_EVENT } from '@/Config/socketEvents';
import { picture } from '@/Device/picture';
import type { ServerMessage } from '@/Services/rest';
import { getCurrentUserId } from '@/Utils/currentUser';
import { isMessageDetailScreenOnTop } from '@/Utils/navigationState';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { formatMessage, takeBack } from '../formatters';
import { isNewsOfList } from '../readers';
import type { MessageRecord } from '../records';
import { animate, keepMessage, readMessages } from './keepMessage';
import { onStartTyping, onStopTyping } from './typers';

type Given = ServerMessage | string;
type InConversation = { conversationCode: string };

/** The rows begin with the blurred pictures. */
const preloadPictures = ({ attachments = [], data }: MessageRecord) => {
  const uris = [...attachments, ...(data?.replyingMessage?.attachments ?? [])].flatMap(
    ({ urlBlur }) => urlBlur || [],
  );
  if (uris.length) void picture.preload(uris);
};

const onReceivedMessage = (given: Given) => {
  const message = formatMessage(given);
  preloadPictures(message);
  if (isNewsOfList(message)) GlobalDispatch(MessageActions.getConversationsRequest({}));
  keepMessage({ ...message, uploadMediaProgress: 0 });
};

export const updateBlockStatus = (conversationCode?: string, blockMessage?: BLOCK_MESSAGE_STATUS | null) => {
  if (!conversationCode || blockMessage === undefined || blockMessage === null) return;
  GlobalDispatch(MessageActions.updateBlockMessageStatus({ conversationCode, blockMessage }));
};

/** What is done about each event that the service tells of. */
export const incoming = {
  [SOCKET_EVENT.ON_NEW_MESSAGE]: onReceivedMessage,
  [SOCKET_EVENT.ON_RENAME_CONVERSATION]: onReceivedMessage,
  [SOCKET_EVENT.ON_PARTICIPANT_ADDED]: onReceivedMessage,
  [SOCKET_EVENT.ON_PARTICIPANT_REMOVED]: onReceivedMessage,
  [SOCKET_EVENT.ON_ADMIN_TRANSFERRED]: onReceivedMessage,
  [SOCKET_EVENT.ON_MESSAGE_UPDATED]: (given: Given) =>
    keepMessage({ ...formatMessage(given), uploadMediaProgress: 0 }, { onlyUpdateIfExist: true }),
  // One that is not held is far back: older pages would begin before it, and leave out all between.
  [SOCKET_EVENT.ON_MESSAGE_DELETED]: (given: Given) =>
    keepMessage(takeBack(formatMessage(given)), { onlyUpdateIfExist: true }),
  [SOCKET_EVENT.ON_MESSAGE_STATUS]: (
    change: InConversation & { messageId: string; status: MESSAGE_STATUS },
  ) => GlobalDispatch(MessageActions.updateMessageStatus(change)),
  [SOCKET_EVENT.READ_MESSAGE](reading: InConversation & { messageId: string; userId: number }) {
    animate(reading.conversationCode);
    const isOwn = reading.userId === getCurrentUserId();
    // While another phone of the user shows a conversation, its messages are not pushed to this one.
    if (isOwn && !readMessages(reading.conversationCode).some(({ id }) => id === reading.messageId))
      GlobalDispatch(MessageActions.getConversationsRequest({}));
    GlobalDispatch(MessageActions.updateReadMessage({ ...reading, isOwn }));
  },
  [SOCKET_EVENT.ON_CONVERSATION_DELETED]: (conversationCode: string) =>
    GlobalDispatch(MessageActions.deleteAllMessagesBy({ conversationCode })),
  [SOCKET_EVENT.ON_BLOCK_STATE_CHANGE](
    change?: Partial<InConversation> & { blockStatus?: BLOCK_MESSAGE_STATUS },
  ) {
    updateBlockStatus(change?.conversationCode, change?.blockStatus);
    // It also decides whether one sees that the other is there.
    GlobalDispatch(MessageActions.getConversationsRequest({}));
  },
  [SOCKET_EVENT.USER_STATUS]: ({
    conversationCode,
    isOnline,
  }: {
    conversationCode?: string[];
    isOnline?: boolean;
  }) => GlobalDispatch(MessageActions.updateUserStatus({ conversationCode, isOnline })),
  [SOCKET_EVENT.START_TYPING]: onStartTyping,
  [SOCKET_EVENT.STOP_TYPING]: onStopTyping,
};

type Push = { message: Given; onlyUpdateIfExist: boolean; fromUserAction: boolean };

/** Takes in a message that came as a push message. It counts as unread, unless the user has opened it. */
export const onReceivedMessageFromPush = ({ message: given, onlyUpdateIfExist, fromUserAction }: Push) => {
  const message = formatMessage(given);
  const isSeen = fromUserAction || isMessageDetailScreenOnTop(message.conversationCode);
  const shouldIncreaseUnread = !isSeen && message.userId !== getCurrentUserId();
  keepMessage({ ...message, isFromPush: true }, { onlyUpdateIfExist, shouldIncreaseUnread });
};
