import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { RefreshControl, Text } from 'react-native';

import { lifecycle } from '@/Device/lifecycle';
import { network } from '@/Device/network';

import { KivList } from '.';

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
  act(() => report({ isConnected: true, isInternetReachable: false }));
  pull();
  expect(onRefresh).toHaveBeenCalledTimes(1);
});
