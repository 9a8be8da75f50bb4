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
    /** Of the list itself, which is made anew where it begins somewhere else. */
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
  return {
    ...handlers,
    isNearOnTop,
    isCut,
    listKey,
    messagesToShow,
    messageIsSeenIndex,
    messageIsReceivedIndex,
  };
};
