import { useImperativeHandle, useLayoutEffect, useRef, type Ref, type RefObject } from 'react';
import ReanimatedSwipeable, {
  SwipeDirection,
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable';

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
  const { ref, index, onSwipeableWillOpen, ...rest } = props;
  const row: Row = useRef(null);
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
    if (lastOpened !== row) return;
    lastOpened = undefined;
    latest.current.onSwipeableClose?.(SwipeDirection.LEFT);
  }, [index, latest]);

  return (
    <ReanimatedSwipeable
      {...rest}
      ref={row}
      onSwipeableWillOpen={(direction) => {
        onSwipeableWillOpen?.(direction);
        if (lastOpened !== row) lastOpened?.current?.close();
        lastOpened = row;
      }}
    />
  );
});
