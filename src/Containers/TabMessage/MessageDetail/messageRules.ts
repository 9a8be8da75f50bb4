import { MESSAGE_STATUS, MESSAGE_TYPE } from '@/Config/messages';
import type { MessageRecord } from '@/State/Message';
import { Size } from '@/Themes';

/* Lists of messages begin with the newest. */

const HIDDEN: (string | undefined)[] = [MESSAGE_TYPE.REACTION, MESSAGE_TYPE.MENTION];

/**
 * Reactions and mentions show at the messages themselves. Who has read up to one of them stands at the next older
 * message.
 */
export const getMessagesToShow = (messages: readonly MessageRecord[]) => {
  let readers: number[] = [];
  return messages.flatMap((message) => {
    const { messageType, readUserIds = [] } = message;
    if (HIDDEN.includes(messageType)) {
      readers = [...readers, ...readUserIds];
      return [];
    }
    if (readers.length === 0) return message;
    const withReaders = { ...message, readUserIds: [...readers, ...readUserIds] };
    readers = [];
    return withReaders;
  });
};

/** The same for a message of this device and its copy from the server. */
export const getMessageKey = ({ hash, id }: MessageRecord, index = 0) => hash || id || String(index);

const ON_SERVER: string[] = [MESSAGE_STATUS.SENT, MESSAGE_STATUS.RECEIVED];

/** The oldest one that the server is known to have: older pages come before it. */
export const getLastSuccessMessageId = (messages: readonly MessageRecord[]) =>
  messages.findLast(({ status }) => ON_SERVER.includes(status))?.id;

export const getLastMessageWithoutOwner = (messages: readonly MessageRecord[], currentUserId?: number) =>
  messages.find(({ userId }) => userId !== currentUserId);

const ENDINGS: (string | undefined)[] = [MESSAGE_TYPE.LEAVE_GROUP, MESSAGE_TYPE.REMOVE_USER];

/** The newest message of others: whoever sees it has read all. Not the notice that the user is out of the group. */
export const getMessageToRead = (messages: readonly MessageRecord[], currentUserId: number) =>
  messages.find(
    ({ userId, messageType, data }) =>
      !!userId &&
      userId !== currentUserId &&
      !(ENDINGS.includes(messageType) && data?.users?.[0]?.id === currentUserId),
  );

const PICTURE_RATIO = 1624 / 750;

/** The picture behind the messages covers the screen and keeps its proportions. */
export const getBackgroundImageSize = ({ screenWidth, screenHeight } = Size) => {
  const height = Math.max(screenHeight, screenWidth * PICTURE_RATIO);
  return { width: height / PICTURE_RATIO, height };
};
