/*
 * Checks how the list hands rows their neighbours, when it can be pulled, and when it asks for the
 * next page. The first two tests go through the rendered list, the last one drives `useEnd` alone
 * so that it can set the content height itself. Fake timers stand behind all of them, because
 * reports of the end are delayed.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';

import { lifecycle } from '@/Device/lifecycle';
import { network } from '@/Device/network';

import { KivList } from '.';
import { useEnd } from './useEnd';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const people = [{ id: 1 }, { id: 2 }, { id: 3 }];
/**
 * JSON writes a missing neighbour in an array as null, so the first row reads
 * `[null,{"id":1},{"id":2}]`.
 */
const draw = ({ item, prevItem, nextItem }: { item: object; prevItem?: object; nextItem?: object }) => (
  <Text>{JSON.stringify([prevItem, item, nextItem])}</Text>
);

test('a row knows its neighbours, and a burst of reports asks for one page', () => {
  const onEndReached = jest.fn();
  render(<KivList testID="list" data={people} renderItem={draw} onEndReached={onEndReached} />);
  expect(screen.getByText('[{"id":1},{"id":2},{"id":3}]')).toBeTruthy();
  expect(screen.getByText('[null,{"id":1},{"id":2}]')).toBeTruthy();

  // Each report comes 90 ms after the one before, within the quiet spell of 100 ms, and so
  // restarts the wait. The last 10 ms below complete it for the third report alone.
  for (const distanceFromEnd of [3, 2, 1]) {
    fireEvent(screen.getByTestId('list'), 'onEndReached', { distanceFromEnd });
    act(() => jest.advanceTimersByTime(90));
  }
  expect(onEndReached).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(10));
  expect(onEndReached.mock.calls).toEqual([[{ distanceFromEnd: 1 }]]);
});

test('a list can be pulled unless the internet is lost', () => {
  let report: Parameters<typeof network.onChange>[0] = () => undefined;
  jest.spyOn(network, 'onChange').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  jest.spyOn(lifecycle, 'state').mockReturnValue('active');
  const onRefresh = jest.fn();
  render(<KivList data={people} renderItem={draw} onRefresh={onRefresh} />);
  const pull = () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh?.();
  act(() => report({ isConnected: false, isInternetReachable: false }));
  pull();
  expect(onRefresh).not.toHaveBeenCalled();
  // Connected but not reachable still allows a pull; only the lost connection above blocks it.
  act(() => report({ isConnected: true, isInternetReachable: false }));
  pull();
  expect(onRefresh).toHaveBeenCalledTimes(1);
});

test('where all rows fit on the screen the next page is asked for as soon as one is there', () => {
  const onEndReached = jest.fn();
  const { result, rerender } = renderHook(useEnd, { initialProps: { onEndReached, isLoading: true } });
  // 300 ms leave room for two waits in a row: 100 ms for measuring the new rows, then 100 ms for
  // the report itself.
  const pass = (isLoading: boolean, height: number) => {
    rerender({ onEndReached, isLoading });
    result.current.onContentSizeChange(390, height);
    act(() => jest.advanceTimersByTime(300));
    return onEndReached.mock.calls.length;
  };
  result.current.onContentSizeChange(390, 700);
  result.current.onEndReached({ distanceFromEnd: 0 });
  // A list that is still empty ends on the screen too.
  expect(pass(true, 700)).toBe(1);
  expect(pass(false, 700)).toBe(2);
  // The end was reported at a height of 700; at 1100 the sizes differ, so nothing is asked for
  // until the list reports again.
  expect([pass(true, 700), pass(false, 1100)]).toEqual([2, 2]);
});
