/*
 * Checks with fake timers when useHold calls its callback: after a full rest, but not after an
 * early end or an unmount.
 */
import { renderHook } from '@testing-library/react-native';
import type { GestureResponderEvent } from 'react-native';

import { useHold } from './useHold';

/**
 * The handlers never read the event, so an empty one will do.
 */
const event = {} as GestureResponderEvent;

test('a finger that rests begins, one that taps or is taken away by the list does not', () => {
  jest.useFakeTimers();
  const begin = jest.fn();
  const { result, unmount } = renderHook(() => useHold(begin));
  const touch = (end?: 'onResponderRelease' | 'onResponderTerminate') => {
    result.current.onResponderGrant?.(event);
    if (end) result.current[end]?.(event);
    jest.runAllTimers();
    // Emptying the record makes each touch count its own calls alone.
    return begin.mock.calls.splice(0).length;
  };
  expect([touch('onResponderRelease'), touch('onResponderTerminate'), touch()]).toEqual([0, 0, 1]);
  // This hold is still running at the unmount, which must clear its timer.
  result.current.onResponderGrant?.(event);
  unmount();
  jest.runAllTimers();
  expect(begin).not.toHaveBeenCalled();
});
