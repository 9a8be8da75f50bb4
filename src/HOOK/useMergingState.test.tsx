/*
 * Checks how `useMergingState` merges patches and when it draws, with `draw` counting the renders.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useMergingState } from './useMergingState';

const start = () => {
  const draw = jest.fn();
  const { result } = renderHook(() => {
    draw();
    return useMergingState({ loading: false, count: 0, list: [1, 2] });
  });
  return { draw, merge: result.current[1], state: () => result.current[0] };
};

test('a patch sees the ones before it, drawn or not', () => {
  const { merge, state } = start();
  act(() => {
    merge({ loading: true });
    merge({ loading: false });
    // No render comes between these two, so the second must read the count of 1 from the first to
    // reach 2.
    merge(({ count }) => ({ count: count + 1 }));
    merge(({ count }) => ({ count: count + 1 }));
  });
  expect(state()).toEqual({ loading: false, count: 2, list: [1, 2] });
});

test('a patch without news does not draw again', () => {
  const { draw, merge } = start();
  // The array is a new one with equal items, which counts as no change.
  act(() => merge({ loading: false, list: [1, 2] }));
  act(() => merge(({ count }) => ({ count })));
  expect(draw).toHaveBeenCalledTimes(1);
});
