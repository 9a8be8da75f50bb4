import { createContext, useCallback, useLayoutEffect, useState, type Ref } from 'react';

import { platform } from '@/Device/platform';
import { mergeRefs } from '@/Utils/layout';

/** The native scroll view of a list. Unlike the list itself it answers at once, before a frame is drawn. */
type ScrollNode = {
  scrollTop: number;
  getBoundingClientRect(): { top: number; bottom: number };
  scrollTo(place: { y: number; animated: boolean }): void;
};

type Frame = Pick<DOMRect, 'top' | 'bottom'>;

/** Where a view stands on the screen, at once: other ways to measure come a frame late. In tests there is none. */
export const getFrame = (view: unknown) =>
  (view as { getBoundingClientRect?(): DOMRect } | null)?.getBoundingClientRect?.();

/** A reader who is this close to the top, in points, wants to see new rows at once. */
const TOP = 10;

/** Where the app itself has scrolled a list to; cleared by the scroll event that this causes. */
let corrected: number | undefined;

/** Whether a scroll event comes from the app itself: bars that follow the reader's scrolling ignore it. */
export const takeCorrection = (offset: number) => {
  if (corrected === undefined || Math.abs(corrected - offset) >= 1) return false;
  corrected = undefined;
  return true;
};

const makePlace = () => {
  let node: ScrollNode | undefined;
  const jumpTo = (y: number) => {
    corrected = y;
    const jump = () => node?.scrollTo({ y, animated: false });
    jump();
    // Android scrolls before it draws what has just grown, and then no further than to the former end.
    if (platform.os === 'android') requestAnimationFrame(jump);
  };
  return {
    attach(list: unknown) {
      const view = (list as { getNativeScrollRef?(): unknown } | null)?.getNativeScrollRef?.() ?? list;
      // In tests views cannot be measured.
      node = view && 'scrollTop' in (view as object) ? (view as ScrollNode) : undefined;
    },
    isAtTop: () => !node || node.scrollTop <= TOP,
    /** Scrolls by as much as something at `y` of the screen has grown: what stands below it does not move. */
    follow(growth: number, y: number) {
      if (node && y < node.getBoundingClientRect().bottom) jumpTo(Math.max(0, node.scrollTop + growth));
    },
    /**
     * For a list that is upside down, when a text in it has unfolded or was folded: it begins where it did. One that
     * was folded from further down, its beginning being above `top`, ends where it did, or comes into view again.
     */
    keepText(former: Frame, now: Frame, top: number) {
      if (!node) return;
      const height = now.bottom - now.top;
      const isFoldedBelow = former.top < top && height < former.bottom - former.top;
      const isEndSeen = former.bottom <= node.getBoundingClientRect().bottom;
      const place = isFoldedBelow ? Math.max(top, isEndSeen ? former.bottom - height : top) : former.top;
      jumpTo(Math.max(0, node.scrollTop + place - now.top));
    },
    /** Goes to the top if the rows begin out of sight, at `y` of the screen. */
    showStart(y: number) {
      if (node && y < node.getBoundingClientRect().top) jumpTo(0);
    },
  };
};

export type ListPlace = ReturnType<typeof makePlace>;

export const ListPlaceContext = createContext<ListPlace | undefined>(undefined);

/** Keeps what is read in a list where it is: `listRef` goes to the list, `place` to the context around it. */
export const useListPlace = <List>(ref?: Ref<List>, pages?: { ON_PLACE: (place: ListPlace) => void }) => {
  const [place] = useState(makePlace);
  const listRef = useCallback((list: List | null) => mergeRefs(place.attach, ref)?.(list), [place, ref]);
  const onPlace = pages?.ON_PLACE;
  useLayoutEffect(() => onPlace?.(place), [onPlace, place]);
  return { place, listRef };
};
