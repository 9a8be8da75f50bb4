/*
 * Checks that a wanted cursor position survives when `placed` is taken away before the delay is
 * over.
 */
import { renderHook } from '@testing-library/react-native';
import type { TextInput } from 'react-native';

import type { Selection } from '@/Components/mentionKit';

import { useLateCaret } from './useLateCaret';

jest.mock('@/Constants/platform', () => ({ IS_ANDROID: true }));

test('the cursor gets to its place although the field tells of another one first', () => {
  jest.useFakeTimers();
  const setSelection = jest.fn();
  const { result, rerender } = renderHook((placed: Selection | undefined) => useLateCaret(placed), {
    initialProps: undefined,
  });
  // The hook returns a callback ref, so the fake field is attached by calling it.
  result.current({ setSelection } as unknown as TextInput);
  rerender({ start: 3, end: 3 });
  rerender({ start: 5, end: 5 });
  rerender(undefined);
  jest.runAllTimers();
  // The second position cleared the timer of the first, and undefined cleared nothing: one call is
  // left.
  expect(setSelection.mock.calls).toEqual([[5, 5]]);
  jest.useRealTimers();
});
