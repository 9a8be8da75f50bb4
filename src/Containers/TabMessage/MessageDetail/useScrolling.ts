import { useEffect, useRef, useState, type RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { IS_IOS } from '@/Constants/platform';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import type { MessageRecord } from '@/State/Message';
import { Size } from '@/Themes';

import { getLastMessageWithoutOwner } from './messageRules';
import type { ScrollButtonHandle } from './types';

type Failure = { index: number; averageItemLength: number; highestMeasuredFrameIndex: number };
type Options = {
  pendingMessagesToShow: MessageRecord[];
  messagesToShow: MessageRecord[];
  currentUserId?: number;
  isNearOnTop: boolean;
  setNearOnTop: (isNear: boolean, newest?: MessageRecord) => void;
  scrollFloatingButtonRef: RefObject<ScrollButtonHandle | null>;
};

const NEAR = Size.width20;
/** A jump beyond this many rows would rush past them. */
const FAR = 20;
/** Milliseconds without any further row, after which a list does not come nearer to its goal. */
const STUCK = 1500;
const isLater = (one?: MessageRecord, other?: MessageRecord) =>
  (one?.createdAt ?? '') > (other?.createdAt ?? '');

/** Where the reader is in the upside-down list: its start, with the newest message, is at the bottom. */
export const useScrolling = (options: Options) => {
  const { pendingMessagesToShow, currentUserId, scrollFloatingButtonRef } = options;
  const listRef = useRef<FlatList<MessageRecord>>(null);
  const progress = useRef({ reached: 0, at: 0 });
  /** On its way to a far row the list has to draw all that stand between. */
  const [isOnTheWay, setIsOnTheWay] = useState(false);
  const arrival = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(arrival.current), []);
  const data = useDataToRef(options);

  const centre = (index: number, animated = false) =>
    listRef.current?.scrollToIndex({ index, viewPosition: 0.5, animated });

  const handlers = useHandlers({
    ON_LIST_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const isNear = nativeEvent.contentOffset.y <= NEAR;
      const { isNearOnTop, setNearOnTop, messagesToShow } = data.current;
      scrollFloatingButtonRef.current?.setVisible(!isNear);
      if (isNear) scrollFloatingButtonRef.current?.setMessage();
      if (isNearOnTop !== isNear) setNearOnTop(isNear, messagesToShow[0]);
    },
    SCROLL_TO_TOP(animated = false) {
      if (!animated) data.current.setNearOnTop(true);
      if (data.current.messagesToShow.length > 0)
        listRef.current?.scrollToOffset({ offset: 0, animated: !!animated });
    },
    /** False when the message is not in the list. */
    showRow(messageId: string) {
      const index = data.current.messagesToShow.findIndex(({ id }) => id === messageId);
      if (index < 0) return false;
      progress.current = { reached: 0, at: Date.now() };
      centre(index, IS_IOS && index < FAR);
      return true;
    },
    ON_SCROLL_TO_INDEX_FAILED({ index, averageItemLength, highestMeasuredFrameIndex: reached }: Failure) {
      if (reached > progress.current.reached) progress.current = { reached, at: Date.now() };
      if (Date.now() - progress.current.at > STUCK) return;
      setIsOnTheWay(true);
      clearTimeout(arrival.current);
      arrival.current = setTimeout(setIsOnTheWay, STUCK, false);
      listRef.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
      lifecycle.nextFrame(() => {
        if (index < data.current.messagesToShow.length) centre(index);
      });
    },
  });

  const newestOfOthers = getLastMessageWithoutOwner(pendingMessagesToShow, currentUserId);
  const lastIncomingMessage = useRef(newestOfOthers);
  useEffect(() => {
    const isNew = isLater(newestOfOthers, lastIncomingMessage.current);
    lastIncomingMessage.current = newestOfOthers;
    if (isNew && !data.current.isNearOnTop) scrollFloatingButtonRef.current?.setMessage('common.new.message');
  }, [newestOfOthers, data, scrollFloatingButtonRef]);

  return { listRef, isOnTheWay, scrollHandlers: handlers };
};
