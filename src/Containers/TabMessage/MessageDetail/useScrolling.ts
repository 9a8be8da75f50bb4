import { useEffect, useRef, type RefObject } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { IS_IOS } from '@/Constants/platform';
import { lifecycle } from '@/Device/lifecycle';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useDebounced } from '@/HOOK/useDebounced';
import { useHandlers } from '@/HOOK/useHandlers';
import type { MessageRecord } from '@/State/Message';
import { Size } from '@/Themes';

import { getLastMessageWithoutOwner } from './messageRules';
import type { ScrollButtonHandle } from './types';
import type { useShownMessages } from './useShownMessages';

type Failure = { index: number; averageItemLength: number };
type Options = ReturnType<typeof useShownMessages> & {
  pendingMessagesToShow: MessageRecord[];
  currentUserId?: number;
  scrollFloatingButtonRef: RefObject<ScrollButtonHandle | null>;
};

const NEAR = Size.width20;
/** The way to a row beyond this many would rush past them, and all of them would have to be drawn. */
const FAR = 20;
/** Rows before the goal of a far jump: more than a screen of them. */
const LEAD = 30;
/** Rows that follow at a time when the reader goes on from there to newer ones. */
const NEWER = 30;
/** Milliseconds without a movement after which the list is at rest. */
const REST_MS = 120;
/** Milliseconds after which a jump is given up, from when its list is drawn. */
const PATIENCE = 1500;
const isLater = (one?: MessageRecord, other?: MessageRecord) =>
  (one?.createdAt ?? '') > (other?.createdAt ?? '');

/** Where the reader is in the upside-down list: its start, with the newest message, is at the bottom. */
export const useScrolling = (options: Options) => {
  const { pendingMessagesToShow, messagesToShow, currentUserId, scrollFloatingButtonRef } = options;
  const listRef = useRef<FlatList<MessageRecord>>(null);
  /** The message that a jump leads to, and when that is given up. */
  const goal = useRef<{ id: string; until?: number }>(undefined);
  const hasFailed = useRef(false);
  /** The last list that knows its height. Before that, the middle of the screen would be its end. */
  const laidOut = useRef<number>(undefined);
  const data = useDataToRef(options);

  /** The reader of a cut list has come near its beginning. Added before it rests, Android would jump. */
  const goOn = useDebounced((y: number) => {
    const { isCut, goOnFrom, messagesToShow: shown, pendingMessagesToShow: all } = data.current;
    const first = Math.max(0, all.length - shown.length - NEWER);
    if (isCut && y < Size.screenHeight && !goal.current && all[first]) goOnFrom(all[first], first === 0);
  }, REST_MS);

  const handlers = useHandlers({
    ON_LIST_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      const { isNearOnTop, setNearOnTop, isCut, messagesToShow: shown } = data.current;
      if (isCut) {
        scrollFloatingButtonRef.current?.setVisible(true);
        return goOn(y);
      }
      const isNear = y <= NEAR;
      scrollFloatingButtonRef.current?.setVisible(!isNear);
      if (isNear) scrollFloatingButtonRef.current?.setMessage();
      if (isNearOnTop !== isNear) setNearOnTop(isNear, shown[0]);
    },
    SCROLL_TO_TOP(animated = false) {
      const { setNearOnTop, isCut, beginAnew, messagesToShow: shown } = data.current;
      goal.current = undefined;
      if (isCut) {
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
      goal.current = { id };
      // How high the rows on a longer way are can only be guessed.
      const index = shown.findIndex((message) => message.id === id);
      if (index >= 0 && index <= LEAD) handlers.approach();
      else handlers.beginNear(id);
      return true;
    },
    beginNear(id: string) {
      const { pendingMessagesToShow: all, beginAnew } = data.current;
      const first = all.findIndex((message) => message.id === id) - LEAD;
      beginAnew(first > 0 ? all[first] : undefined);
    },
    ON_LIST_LAYOUT() {
      laidOut.current = data.current.listKey;
      if (goal.current) handlers.approach();
    },
    approach() {
      if (!goal.current || laidOut.current !== data.current.listKey) return;
      const { id, until = Date.now() + PATIENCE } = goal.current;
      goal.current.until = until;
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
      if (index > LEAD) return handlers.beginNear(id);
      // Its row is about to be drawn; a list that has just begun anew draws it by itself.
      if (!data.current.isCut)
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
