import { useEffect, useRef, type RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { IS_IOS } from '@/Constants/platform';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import type { MessageRecord } from '@/State/Message';
import { Size } from '@/Themes';

import { getLastMessageWithoutOwner } from './messageRules';
import type { ScrollButtonHandle } from './types';

type Failure = { index: number; averageItemLength: number };
type Options = {
  pendingMessagesToShow: MessageRecord[];
  messagesToShow: MessageRecord[];
  currentUserId?: number;
  isNearOnTop: boolean;
  setNearOnTop: (isNear: boolean, newest?: MessageRecord) => void;
  beginAnew: (newest?: MessageRecord) => void;
  scrollFloatingButtonRef: RefObject<ScrollButtonHandle | null>;
};

const NEAR = Size.width20;
/** The way to a row beyond this many would rush past them, and all of them would have to be drawn. */
const FAR = 20;
/** Rows before the goal of a far jump: enough for it to stand in the middle. */
const LEAD = 15;
/** Rows that follow at a time when the reader goes on from there to newer ones. */
const NEWER = 30;
/** Milliseconds after which a jump is given up. */
const PATIENCE = 1500;
const isLater = (one?: MessageRecord, other?: MessageRecord) =>
  (one?.createdAt ?? '') > (other?.createdAt ?? '');

/** Where the reader is in the upside-down list: its start, with the newest message, is at the bottom. */
export const useScrolling = (options: Options) => {
  const { pendingMessagesToShow, messagesToShow, currentUserId, scrollFloatingButtonRef } = options;
  const listRef = useRef<FlatList<MessageRecord>>(null);
  /** The message that a jump leads to, and when that ends. */
  const goal = useRef<{ id: string; until: number }>(undefined);
  /** After a far jump the list begins close to its goal, and newer messages are missing. */
  const isCut = useRef(false);
  const hasFailed = useRef(false);
  const data = useDataToRef(options);

  const handlers = useHandlers({
    ON_LIST_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      const { isNearOnTop, setNearOnTop, messagesToShow: shown, pendingMessagesToShow: all } = data.current;
      const missing = all.length - shown.length;
      isCut.current &&= missing > 0;
      if (isCut.current) {
        scrollFloatingButtonRef.current?.setVisible(true);
        if (y < Size.screenHeight && !goal.current) setNearOnTop(false, all[Math.max(0, missing - NEWER)]);
        return;
      }
      const isNear = y <= NEAR;
      scrollFloatingButtonRef.current?.setVisible(!isNear);
      if (isNear) scrollFloatingButtonRef.current?.setMessage();
      if (isNearOnTop !== isNear) setNearOnTop(isNear, shown[0]);
    },
    SCROLL_TO_TOP(animated = false) {
      const { setNearOnTop, beginAnew, messagesToShow: shown } = data.current;
      goal.current = undefined;
      if (isCut.current) {
        isCut.current = false;
        scrollFloatingButtonRef.current?.setVisible(false);
        scrollFloatingButtonRef.current?.setMessage();
        return beginAnew();
      }
      if (!animated) setNearOnTop(true);
      if (shown.length > 0) listRef.current?.scrollToOffset({ offset: 0, animated: !!animated });
    },
    /** False when the message is not there. */
    showRow(id: string) {
      const { messagesToShow: shown, pendingMessagesToShow: all } = data.current;
      if (!all.some((message) => message.id === id)) return false;
      goal.current = { id, until: Date.now() + PATIENCE };
      if (shown.some((message) => message.id === id)) handlers.approach();
      else handlers.beginNear(id);
      return true;
    },
    beginNear(id: string) {
      const { pendingMessagesToShow: all, beginAnew } = data.current;
      const first = all.findIndex((message) => message.id === id) - LEAD;
      isCut.current = first > 0;
      beginAnew(first > 0 ? all[first] : undefined);
    },
    approach() {
      const { id = '', until = 0 } = goal.current ?? {};
      const index = data.current.messagesToShow.findIndex((message) => message.id === id);
      hasFailed.current = false;
      if (index >= 0 && Date.now() < until)
        listRef.current?.scrollToIndex({ index, viewPosition: 0.5, animated: IS_IOS && index < FAR });
      if (!hasFailed.current) goal.current = undefined;
    },
    ON_SCROLL_TO_INDEX_FAILED({ index, averageItemLength }: Failure) {
      hasFailed.current = true;
      const { id } = goal.current ?? {};
      if (!id) return;
      if (index > FAR) return handlers.beginNear(id);
      // Its rows are about to be drawn.
      listRef.current?.scrollToOffset({ offset: averageItemLength * index, animated: false });
      lifecycle.nextFrame(handlers.approach);
    },
  });

  useEffect(
    () => (goal.current ? lifecycle.nextFrame(handlers.approach) : undefined),
    [messagesToShow, handlers],
  );

  const newestOfOthers = getLastMessageWithoutOwner(pendingMessagesToShow, currentUserId);
  const lastIncomingMessage = useRef(newestOfOthers);
  useEffect(() => {
    const isNew = isLater(newestOfOthers, lastIncomingMessage.current);
    lastIncomingMessage.current = newestOfOthers;
    if (isNew && !data.current.isNearOnTop) scrollFloatingButtonRef.current?.setMessage('common.new.message');
  }, [newestOfOthers, data, scrollFloatingButtonRef]);

  return { listRef, scrollHandlers: handlers };
};
