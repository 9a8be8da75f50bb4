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
  const [{ isNearOnTop, newestShown, isCut, listKey }, setState] = useMergingState({
    isNearOnTop: true,
    newestShown: undefined as string | undefined,
    /** After a far jump the list begins close to its goal, and many newer messages are missing. */
    isCut: false,
    /** The key of the list component: a new one makes the list begin somewhere else. */
    listKey: 0,
  });
  const [handlers] = useState(() => ({
    setNearOnTop: (isNear: boolean, newest?: MessageRecord) =>
      setState({ isNearOnTop: isNear, newestShown: isNear || !newest ? undefined : getMessageKey(newest) }),
    /** Lets the list begin with this message, or with the newest of all. */
    beginAnew: (newest?: MessageRecord) =>
      setState((last) => ({
        isNearOnTop: !newest,
        newestShown: newest && getMessageKey(newest),
        isCut: !!newest,
        listKey: last.listKey + 1,
      })),
    /** The reader of a cut list comes to its beginning. */
    goOnFrom: (newest: MessageRecord, isWhole: boolean) =>
      setState({ newestShown: getMessageKey(newest), isCut: !isWhole }),
  }));

  const shown = useMemo(() => {
    const isFirst = (message: MessageRecord) => getMessageKey(message) === newestShown;
    const first = newestShown ? Math.max(0, pending.findIndex(isFirst)) : 0;
    /** Whoever has read a newer message, which is not drawn, has read all that are. */
    const findPlace = (test: (message: MessageRecord) => boolean) => {
      const place = pending.findIndex(test);
      return place < 0 ? place : Math.max(0, place - first);
    };
    return {
      messagesToShow: first > 0 ? pending.slice(first) : pending,
      messageIsSeenIndex: findPlace(({ readUserIds = [] }) => readUserIds.some((id) => id !== currentUserId)),
      messageIsReceivedIndex: findPlace(({ status }) => status === MESSAGE_STATUS.RECEIVED),
    };
  }, [pending, newestShown, currentUserId]);
  return { ...handlers, ...shown, isNearOnTop, isCut, listKey };
};
