import { useImperativeHandle, useLayoutEffect, useRef, useState, type Ref, type RefObject } from 'react';
import ReanimatedSwipeable, {
  SwipeDirection,
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';

import { useSwipeBack } from '@/Components/Sideways/useSwipeBack';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { withMemo } from '@/HOOK/wrappers/withMemo';

type KivSwipeableProps = Omit<SwipeableProps, 'ref'> & {
  ref?: Ref<SwipeableMethods>;
  /** Tells what the row shows: when a list gives it something else, it is closed. */
  index: number | string;
};

type Row = RefObject<SwipeableMethods | null>;
let lastOpened: Row | undefined;

/** A row that is swiped aside to uncover its actions. Only one in the whole app stays open. */
export const KivSwipeable = withMemo((props: KivSwipeableProps) => {
  const { ref, index, onSwipeableWillOpen, onSwipeableWillClose, ...rest } = props;
  const row: Row = useRef(null);
  const swipeBack = useSwipeBack();
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(ref, () => ({
    close: () => row.current?.close(),
    openLeft: () => row.current?.openLeft(),
    openRight: () => row.current?.openRight(),
    reset: () => row.current?.reset(),
  }));

  const latest = useDataToRef(props);
  const shown = useRef(index);
  useLayoutEffect(() => {
    if (shown.current === index) return;
    shown.current = index;
    row.current?.reset();
    setIsOpen(false);
    if (lastOpened !== row) return;
    lastOpened = undefined;
    latest.current.onSwipeableClose?.(SwipeDirection.LEFT);
  }, [index, latest]);

  return (
    <ReanimatedSwipeable
      {...rest}
      ref={row}
      // The swipe that closes a row must not leave the screen.
      blocksExternalGesture={isOpen && swipeBack ? swipeBack : undefined}
      onSwipeableWillOpen={(direction) => {
        setIsOpen(true);
        onSwipeableWillOpen?.(direction);
        if (lastOpened !== row) lastOpened?.current?.close();
        lastOpened = row;
      }}
      onSwipeableWillClose={(direction) => {
        setIsOpen(false);
        onSwipeableWillClose?.(direction);
      }}
    />
  );
});
