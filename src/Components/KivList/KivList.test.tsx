import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { network } from '@/Device/network';

import { KivList } from '.';

jest.mock('@/HOOK/useColors', () => {
  const { Colors } = jest.requireActual('@/Themes');
  return { useColors: () => Colors, useIsDarkMode: () => false };
});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const people = [{ id: 1 }, { id: 2 }, { id: 3 }];
const draw = ({ item, prevItem, nextItem }: { item: object; prevItem?: object; nextItem?: object }) => (
  <Text>{JSON.stringify([prevItem, item, nextItem])}</Text>
);

test('a row knows its neighbours, and a burst of reports asks for one page', () => {
  const onEndReached = jest.fn();
  render(<KivList testID="list" data={people} renderItem={draw} onEndReached={onEndReached} />);
  expect(screen.getByText('[{"id":1},{"id":2},{"id":3}]')).toBeTruthy();
  expect(screen.getByText('[null,{"id":1},{"id":2}]')).toBeTruthy();

  for (const distanceFromEnd of [3, 2, 1]) {
    fireEvent(screen.getByTestId('list'), 'onEndReached', { distanceFromEnd });
    act(() => jest.advanceTimersByTime(90));
  }
  expect(onEndReached).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(10));
  expect(onEndReached.mock.calls).toEqual([[{ distanceFromEnd: 1 }]]);
});

test('a list can be pulled while the internet is there', () => {
  let report: Parameters<typeof network.onChange>[0] = () => undefined;
  jest.spyOn(network, 'onChange').mockImplementation((listener) => {
    report = listener;
    return () => undefined;
  });
  const onRefresh = jest.fn();
  render(<KivList testID="list" data={people} renderItem={draw} onRefresh={onRefresh} />);
  const pull = () => screen.getByTestId('list').props.refreshControl.props.onRefresh?.();
  pull();
  expect(onRefresh).not.toHaveBeenCalled();
  act(() => report({ isConnected: true, isInternetReachable: true }));
  pull();
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
