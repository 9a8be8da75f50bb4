/*
 * Checks how `useOncePerTarget` shares a run, by keeping each `end` function and calling it by
 * hand.
 */
import { renderHook } from '@testing-library/react-native';
import { act } from 'react';

import { useOncePerTarget } from './useOncePerTarget';

test('each target is busy by itself, and everybody who asked for it hears how it ended', () => {
  const { result } = renderHook(useOncePerTarget);
  const ends: ((error?: unknown) => void)[] = [];
  const heard: unknown[] = [];
  // Each call makes a new object, so targets must match by content.
  const ask = (id: number) =>
    act(() =>
      result.current.run(
        { id },
        (error) => heard.push([id, error]),
        (end) => ends.push(end),
      ),
    );
  ask(1);
  ask(2);
  ask(1);
  // Three requests, two starts: the third joined the first.
  expect(ends).toHaveLength(2);
  act(() => ends[0]!('refused'));
  expect([heard, result.current.isBusy]).toEqual([
    [
      [1, 'refused'],
      [1, 'refused'],
    ],
    true,
  ]);
  // Target 1 has ended, so it starts again.
  ask(1);
  expect(ends).toHaveLength(3);
  act(() => ends.slice(1).forEach((end) => end()));
  expect([heard.length, result.current.isBusy]).toEqual([4, false]);
});
