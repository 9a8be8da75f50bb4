import { useEffect, useRef } from 'react';
import type { FlatList, NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

import { COMMENT_STATUS } from '@/Config/community';
import { useHandlers } from '@/HOOK/useHandlers';
import type { CommentRecord } from '@/State/CommentStore';
import { Size } from '@/Themes';
import { measureInFrame } from '@/Utils/measureInFrame';

type Place = Pick<CommentRecord, 'id' | 'commentId'>;
export const getRowKey = ({ id, commentId }: Place) => `${commentId}/${id}`;

/** Milliseconds until a new row has its place, and until the keyboard has come up. */
const LAID_OUT = 100;
const KEYBOARD_SHOWN = 500;
/** Milliseconds until the list has surely scrolled to a row: from then on the reader may have gone elsewhere. */
const SCROLLED = 1000;

/** Brings single comments and replies into view: each row reports its view. */
export const useReveal = () => {
  const listRef = useRef<FlatList<CommentRecord>>(null);
  const frameRef = useRef<View>(null);
  const rows = useRef(new Map<string, View>());
  const offset = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  /** The user sees what they have just written. */
  const hasShownNew = useRef(false);
  /** When that was shown, by its temporary id. */
  const shownAt = useRef(new Map<number, number>());
  useEffect(() => () => clearTimeout(timer.current), []);

  const handlers = useHandlers({
    ON_SCROLL({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      offset.current = nativeEvent.contentOffset.y;
    },
    later(work: () => void, pause: number) {
      clearTimeout(timer.current);
      timer.current = setTimeout(work, pause);
    },
    /** Scrolls by what `getWay` makes of the row's place in the list, and of the room below it. */
    scroll(place: Place, getWay: (top: number, below: number) => number) {
      const row = rows.current.get(getRowKey(place));
      if (!row || !frameRef.current) return false;
      measureInFrame(frameRef.current, ([, , , frameHeight, , frameTop]) =>
        measureInFrame(row, ([, , , height, , y]) => {
          const way = getWay(y - frameTop, frameTop + frameHeight - y - height);
          if (way) listRef.current?.scrollToOffset({ offset: Math.max(0, offset.current + way) });
        }),
      );
      return true;
    },
    /** Puts the comment that somebody came for below the upper edge. */
    showTarget: (place: Place): boolean => handlers.scroll(place, (top) => top - Size.width200),
    /** Scrolls only as far as it must. */
    show: (place: Place): boolean =>
      handlers.scroll(place, (top, below) => Math.min(top, Math.max(-below, Math.min(0, top)))),
    showAboveKeyboard: (place: Place) => handlers.later(() => handlers.show(place), KEYBOARD_SHOWN),
    hasScrolled: () => offset.current > 0,
    showEnd(pause: number) {
      if (hasShownNew.current) hasShownNew.current = false;
      // The list itself may still have the last row where it stood before others came above it.
      else
        handlers.later(() => {
          // Its type calls the scroll view an element.
          const scrollView = listRef.current?.getScrollResponder() as unknown as
            | ScrollView
            | null
            | undefined;
          scrollView?.scrollToEnd();
        }, pause);
    },
    /** A quick answer gives a reply another row before the list has reached the first one, or had it at all. */
    followReply(formerId: number, id: number) {
      const now = Date.now();
      if (now - (shownAt.current.get(formerId) ?? now) > SCROLLED) return;
      handlers.later(() => {
        const key = [...rows.current.keys()].find((each) => each.endsWith(`/${id}`));
        if (key) handlers.show({ id, commentId: parseInt(key, 10) });
      }, LAID_OUT);
    },
    /** For the effect of a row. */
    onRow(item: CommentRecord, view: View | null) {
      const key = getRowKey(item);
      if (!view) return undefined;
      rows.current.set(key, view);
      if (item.status === COMMENT_STATUS.POSTING)
        // A quick answer has given a comment another id by then, and goes to the end.
        handlers.later(() => {
          const isShown = handlers.show(item);
          if (isShown) shownAt.current.set(item.id, Date.now());
          hasShownNew.current = isShown && item.id === item.commentId;
        }, LAID_OUT);
      return () => {
        rows.current.delete(key);
      };
    },
  });
  return { listRef, frameRef, reveal: handlers };
};
