/*
 * Draws one marker of a slider and moves it by drag, screen reader action or arrow key. The values
 * of all markers share one list in positions, which the drag changes on the UI thread before it
 * schedules onMove on the RN thread. Each way goes through moveMarker, so the same limits hold for
 * all of them.
 */
import type { ReactNode } from 'react';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, type SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { moveMarker, type Range } from './moveMarker';

type Props = {
  index: number;
  positions: SharedValue<number[]>;
  range: Range;
  length: number;
  size: number;
  /**
   * The value of the last render; during a drag, positions can be ahead of it.
   */
  value: number;
  label?: string;
  onMove: (values: number[]) => void;
  onRelease: (values: number[]) => void;
  children: ReactNode;
};

const TOUCH_MARGIN = 10;

export function Marker(props: Props) {
  const { index, positions, range, length, size, value, label, onMove, onRelease, children } = props;
  const { min, max, step } = range;
  const start = useSharedValue(0);
  const wasMoved = useSharedValue(false);

  const drag = Gesture.Pan()
    .minDistance(0)
    .hitSlop(TOUCH_MARGIN)
    .onBegin(() => {
      // translationX counts over the whole gesture, so targets are worked out from the value at
      // its beginning and not from the last move.
      start.set(positions.get()[index]);
      wasMoved.set(false);
    })
    .onUpdate(({ translationX }) => {
      // With a length of 200 and a range from 0 to 100, a way of 50 points adds 25.
      const target = start.get() + (translationX / length) * (max - min);
      const moved = moveMarker(positions.get(), index, target, range);
      // A way too short to reach another step ends here, so it neither calls onMove nor counts as
      // a move.
      if (moved[index] === positions.get()[index]) return;
      positions.set(moved);
      wasMoved.set(true);
      scheduleOnRN(onMove, moved);
    })
    .onFinalize(() => {
      // This also runs after a mere touch, which must not be reported as a release.
      if (wasMoved.get()) scheduleOnRN(onRelease, positions.get());
    });

  // Half the size is taken off so that the middle of the marker lies at the value, not its left
  // edge.
  const place = useAnimatedStyle(() => ({
    transform: [{ translateX: ((positions.get()[index] - min) / (max - min)) * length - size / 2 }],
  }));

  // Screen readers and keyboards move it in steps that they can get along with.
  const nudge = (direction: number) => {
    // A range from 0 to 100 with step 1 gives 5, while a step of 10 is larger and is taken itself.
    const distance = Math.max(step, (max - min) / 20);
    const moved = moveMarker(positions.get(), index, value + direction * distance, range);
    positions.set(moved);
    onMove(moved);
    // A nudge has no later end, so the release follows at once.
    onRelease(moved);
  };
  const directions: Record<string, number> = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 };
  const keys = {
    onKeyDown: ({ nativeEvent }: { nativeEvent: { key: string } }) => {
      // Other keys give undefined and move nothing.
      const direction = directions[nativeEvent.key];
      if (direction) nudge(direction);
    },
  };

  return (
    <GestureDetector gesture={drag}>
      <Animated.View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        focusable
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => nudge(nativeEvent.actionName === 'increment' ? 1 : -1)}
        {...keys}
        // Where two markers lie on each other, the one that still has room to move is on top.
        style={[
          { position: 'absolute', left: 0, zIndex: value > (min + max) / 2 ? 2 - index : 1 + index },
          place,
        ]}
      >
        {children}
      </Animated.View>
    </GestureDetector>
  );
}
