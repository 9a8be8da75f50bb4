import { useMemo, useState } from 'react';

import { MESSAGE_STATUS } from '@/Config/messages';
import { useMergingState } from '@/HOOK/useMergingState';
import type { MessageRecord } from '@/State/Message';

import { getMessageKey } from './messageRules';

/**
 * What the list draws. While somebody reads older messages, those that come in wait: nothing moves under the
 * reader, but what is drawn stays up to date.
 */
export const useShownMessages = (pending: MessageRecord[], currentUserId?: number) => {
  const [{ isNearOnTop, newestShown }, setState] = useMergingState({
    isNearOnTop: true,
    newestShown: undefined as string | undefined,
  });
  const [{ setNearOnTop }] = useState(() => ({
    setNearOnTop: (isNear: boolean, newest?: MessageRecord) =>
      setState({ isNearOnTop: isNear, newestShown: isNear || !newest ? undefined : getMessageKey(newest) }),
  }));

  const messagesToShow = useMemo(() => {
    const first = newestShown ? pending.findIndex((message) => getMessageKey(message) === newestShown) : 0;
    return first > 0 ? pending.slice(first) : pending;
  }, [pending, newestShown]);

  const messageIsSeenIndex = useMemo(
    () => messagesToShow.findIndex(({ readUserIds = [] }) => readUserIds.some((id) => id !== currentUserId)),
    [messagesToShow, currentUserId],
  );
  const messageIsReceivedIndex = useMemo(
    () => messagesToShow.findIndex(({ status }) => status === MESSAGE_STATUS.RECEIVED),
    [messagesToShow],
  );
  return { isNearOnTop, setNearOnTop, messagesToShow, messageIsSeenIndex, messageIsReceivedIndex };
};
