import type { BLOCK_MESSAGE_STATUS, MESSAGE_STATUS } from '@/Config/messages';
import { picture } from '@/Device/picture';
import type { ServerMessage } from '@/Services/rest';
import { getCurrentUserId } from '@/Utils/currentUser';
import { isMessageDetailScreenOnTop } from '@/Utils/navigationState';
import { GlobalDispatch } from '@/Utils/storeHandle';

import { MessageActions } from '../actions';
import { formatMessage, unsay } from '../formatters';
import { isNewsOfList } from '../readers';
import type { MessageRecord } from '../records';
import { animate, keepMessage } from './keepMessage';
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

/** What the service tells, by the names of its events. */
export const incoming = {
  messageSaved: onReceivedMessage,
  conversationRenamed: onReceivedMessage,
  participantAdded: onReceivedMessage,
  participantRemoved: onReceivedMessage,
  adminTransferred: onReceivedMessage,
  messageUpdated: (given: Given) =>
    keepMessage({ ...formatMessage(given), uploadMediaProgress: 0 }, { onlyUpdateIfExist: true }),
  // One that is not held is far back: older pages would begin before it, and leave out all between.
  messageDeleted: (given: Given) => keepMessage(unsay(formatMessage(given)), { onlyUpdateIfExist: true }),
  messageStatusUpdated: (change: InConversation & { messageId: string; status: MESSAGE_STATUS }) =>
    GlobalDispatch(MessageActions.updateMessageStatus(change)),
  readMessage(reading: InConversation & { messageId: string; userId: number }) {
    animate(reading.conversationCode);
    const isOwn = reading.userId === getCurrentUserId();
    GlobalDispatch(MessageActions.updateReadMessage({ ...reading, isOwn }));
  },
  conversationDeleted: (conversationCode: string) =>
    GlobalDispatch(MessageActions.deleteAllMessagesBy({ conversationCode })),
  changeBlockStatus: (change?: Partial<InConversation> & { blockStatus?: BLOCK_MESSAGE_STATUS }) =>
    updateBlockStatus(change?.conversationCode, change?.blockStatus),
  activeUser: ({ conversationCode, isOnline }: { conversationCode?: string[]; isOnline?: boolean }) =>
    GlobalDispatch(MessageActions.updateUserStatus({ conversationCode, isOnline })),
  startTyping: onStartTyping,
  stopTyping: onStopTyping,
};

type Push = { message: Given; onlyUpdateIfExist: boolean; fromUserAction: boolean };

/** Takes in a message that came as a push message. It counts as unread, unless the user has opened it. */
export const onReceivedMessageFromPush = ({ message: given, onlyUpdateIfExist, fromUserAction }: Push) => {
  const message = formatMessage(given);
  const isSeen = fromUserAction || isMessageDetailScreenOnTop(message.conversationCode);
  const shouldIncreaseUnread = !isSeen && message.userId !== getCurrentUserId();
  keepMessage({ ...message, isFromPush: true }, { onlyUpdateIfExist, shouldIncreaseUnread });
};
