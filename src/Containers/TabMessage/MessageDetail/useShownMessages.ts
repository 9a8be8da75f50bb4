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
  const [{ isNearOnTop, newestShown, listKey }, setState] = useMergingState({
    isNearOnTop: true,
    newestShown: undefined as string | undefined,
    /** Of the list itself, which is made anew where it begins somewhere else. */
    listKey: 0,
  });
  const [handlers] = useState(() => {
    const setNearOnTop = (isNear: boolean, newest?: MessageRecord) =>
      setState({ isNearOnTop: isNear, newestShown: isNear || !newest ? undefined : getMessageKey(newest) });
    return {
      setNearOnTop,
      /** With this message as the newest; without one, with the newest of all. */
      beginAnew(newest?: MessageRecord) {
        setNearOnTop(!newest, newest);
        setState((last) => ({ listKey: last.listKey + 1 }));
      },
    };
  });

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
  return { ...handlers, isNearOnTop, listKey, messagesToShow, messageIsSeenIndex, messageIsReceivedIndex };
};
