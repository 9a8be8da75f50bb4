import { useImperativeHandle, useLayoutEffect, useMemo, useRef, useState, type Ref } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useSwipeBack } from '@/Components/Sideways/useSwipeBack';
import { useDataToRef } from '@/HOOK/useDataToRef';
import { useHandlers } from '@/HOOK/useHandlers';
import { noteSwipe } from '@/HOOK/useMeantPress';
import { withMemo } from '@/HOOK/wrappers/withMemo';

import { SwipeableBody, type BodyProps } from './SwipeableBody';

export type SwipeableRow = { close: () => void };

type KivSwipeableProps = Pick<BodyProps, 'actionsWidth' | 'renderRightActions' | 'children'> & {
  ref?: Ref<SwipeableRow>;
  /** Tells what the row shows: when a list gives it something else, it is closed. */
  index: number | string;
  enabled?: boolean;
  onSwipeableWillOpen?: () => void;
};

const SPRING = { damping: 40, stiffness: 350, overshootClamping: true };
/** How far a finger must go before it is a swipe, in points. */
const BEGINNING = 10;
/** For how long a row goes on as fast as the finger has left it, in seconds. */
const TOSS = 0.05;

let lastOpened: SwipeableRow | undefined;

/**
 * A row that is swiped aside to uncover its actions. Only one in the whole app stays open. Most rows are never
 * touched, so all but the gesture comes with the first touch.
 */
export const KivSwipeable = withMemo((props: KivSwipeableProps) => {
  const { ref, index, enabled = true, actionsWidth, ...rest } = props;
  const swipeBack = useSwipeBack();
  /** How far the row has moved, from 0 to the left. */
  const shift = useSharedValue(0);
  const [isOpen, setIsOpen] = useState(false);
  const prepare = useRef<() => void>(null);
  const data = useDataToRef({ actionsWidth, onSwipeableWillOpen: props.onSwipeableWillOpen });

  const row = useHandlers({
    prepare: () => prepare.current?.(),
    note(opens: boolean) {
      setIsOpen(opens);
      if (opens && lastOpened !== row) lastOpened?.close();
      if (opens) data.current.onSwipeableWillOpen?.();
      if (opens) lastOpened = row;
      else if (lastOpened === row) lastOpened = undefined;
    },
    endSwipe(opens: boolean) {
      noteSwipe();
      row.note(opens);
    },
    open() {
      row.prepare();
      shift.set(withSpring(-data.current.actionsWidth, SPRING));
      row.note(true);
    },
    close() {
      shift.set(withSpring(0, SPRING));
      row.note(false);
    },
  });
  useImperativeHandle(ref, () => ({ close: row.close }), [row]);

  const shown = useRef(index);
  useLayoutEffect(() => {
    if (shown.current === index) return;
    shown.current = index;
    shift.set(0);
    row.note(false);
  }, [index, row, shift]);

  const pan = useMemo(() => {
    const { prepare: touch, endSwipe } = row;
    const start = isOpen ? -actionsWidth : 0;
    const gesture = Gesture.Pan()
      .enabled(enabled)
      // A closed row leaves the way to the right to whatever is around it.
      .activeOffsetX(isOpen ? [-BEGINNING, BEGINNING] : -BEGINNING)
      .onBegin(() => {
        scheduleOnRN(touch);
      })
      .onUpdate(({ translationX }) => {
        shift.set(Math.min(0, Math.max(-actionsWidth, start + translationX)));
      })
      .onEnd(({ translationX, velocityX }) => {
        const opens = start + translationX + velocityX * TOSS < -actionsWidth / 2;
        shift.set(withSpring(opens ? -actionsWidth : 0, { ...SPRING, velocity: velocityX }));
        scheduleOnRN(endSwipe, opens);
      });
    // The swipe that closes a row must not leave the screen.
    return isOpen && swipeBack ? gesture.blocksExternalGesture(swipeBack) : gesture;
  }, [actionsWidth, enabled, isOpen, row, shift, swipeBack]);

  return (
    <GestureDetector gesture={pan} touchAction="pan-y">
      <SwipeableBody
        {...rest}
        prepareRef={prepare}
        shift={shift}
        isOpen={isOpen}
        actionsWidth={actionsWidth}
        onOpen={enabled ? row.open : undefined}
        onClose={row.close}
      />
    </GestureDetector>
  );
});
