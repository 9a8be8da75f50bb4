import { MESSAGE_TYPE, PRE_NOTIFICATION_MESSAGE } from '@/Config/messages';
import { hasFailed, isUnsent, type MessageRecord } from '@/State/Message';
import { isEqualWithoutNil } from '@/Utils/comparisons';
import { isSameDay } from '@/Utils/dayChecks';
import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

import type { MessageItemProps } from '@/Containers/TabMessage/MessageDetail/types';

/** Tells of what somebody did, in a line of its own. */
const isNotice = (message?: MessageRecord) => !!message?.messageType?.includes(PRE_NOTIFICATION_MESSAGE);

const isOfOneDay = (a?: MessageRecord, b?: MessageRecord) =>
  !!a?.createdAt && !!b?.createdAt && isSameDay(a.createdAt, b.createdAt);

type Given = Pick<MessageItemProps, 'item' | 'prevItem' | 'nextItem'> & {
  isShowName: boolean;
  isOwnerMessage: boolean;
};

/** How a message stands among its neighbours: `prevItem` is the newer one, below it. */
export const getMessageFacts = ({ item, prevItem, nextItem, isShowName, isOwnerMessage }: Given) => {
  const { messageType, data } = item;
  const isNotification = isNotice(item);
  const isDeleted = messageType === MESSAGE_TYPE.DELETED;
  const isMessageError = hasFailed(item);
  const isSameOwnerWithPrevMessage = isEqualWithoutNil(prevItem?.userId, item.userId);
  const isSameOwnerWithNextMessage = isEqualWithoutNil(nextItem?.userId, item.userId);
  const isSameDateWithNextMessage = isOfOneDay(nextItem, item);
  const isReply = !isNilOrEmpty(data?.replyingMessage);
  const isFirstOfRun = !isSameOwnerWithNextMessage || !isSameDateWithNextMessage || isNotice(nextItem);
  return {
    isNotification,
    isDeleted,
    isMessageError,
    isReply,
    isFirstMessage: !prevItem,
    isSameOwnerWithPrevMessage,
    isSameOwnerWithNextMessage,
    isSameDateWithNextMessage,
    isHideAvatar: isSameOwnerWithPrevMessage && !isNotice(prevItem) && isOfOneDay(prevItem, item),
    isShowName: isShowName && !isOwnerMessage && !isNotification && isFirstOfRun,
    isShowShortTitle: !isNotification && (!!data?.isForward || isReply),
    hasBadge: item.emoticonStatistics?.length > 0 && !isDeleted,
    disableMedia: isUnsent(item),
    /** Whether a long press has something to offer. What is on its way cannot be taken back: others would read it. */
    canAct: !isUnsent(item) && !isNotification && !isDeleted,
  };
};

export type MessageFacts = ReturnType<typeof getMessageFacts>;
