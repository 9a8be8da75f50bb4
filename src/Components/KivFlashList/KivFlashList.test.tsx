/*
 * Checks that the long list survives becoming shorter, when rows or events still refer to items
 * that are gone. Two tests render the app's list and feed it a scroll or a layout at an awkward
 * moment. The third works on the library's own row manager, without rendering. All sizes are made
 * up, since nothing is laid out in a test.
 */
import { ConsecutiveNumbers } from '@shopify/flash-list/dist/recyclerview/helpers/ConsecutiveNumbers';
import { RenderStackManager } from '@shopify/flash-list/dist/recyclerview/RenderStackManager';
import { act, render, screen } from '@testing-library/react-native';
import { useLayoutEffect } from 'react';
import { Text, View } from 'react-native';

import { KivFlashList } from '.';

// The window is 400 by 300 and a row 100 high, so three rows would fill it. The rest of the module
// stays real.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  measureParentSize: () => ({ x: 0, y: 0, width: 400, height: 300 }),
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 400, height: 300 }),
  measureItemLayout: () => ({ x: 0, y: 0, width: 400, height: 100 }),
}));

/**
 * Kept outside `draw`, so that each render passes the same array.
 */
const watch = [
  { viewabilityConfig: { minimumViewTime: 0, itemVisiblePercentThreshold: 70 }, onViewableItemsChanged() {} },
];
/**
 * As the footer, it runs `work` in a layout effect, within the commit that draws the new rows. A
 * call after `rerender` would come too late for that moment.
 */
const At = ({ work }: { work?: () => void }) => {
  useLayoutEffect(() => work?.());
  return null;
};
/** `work` is done when the rows are drawn, before the list has done what it puts off. */
const draw = (ids: number[], work?: () => void) => (
  <KivFlashList
    testID="list"
    data={ids.map((id) => ({ id }))}
    drawDistance={0}
    viewabilityConfigCallbackPairs={watch}
    renderItem={({ item }) => <Text>{item.id}</Text>}
    ListFooterComponent={<At work={work} />}
  />
);
const settle = () => act(() => jest.advanceTimersByTime(500));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Calls the prop directly with an offset of 0, as a scroll event would.
 */
const scroll = () => {
  const size = { width: 400, height: 300 };
  const nativeEvent = { contentOffset: { x: 0, y: 0 }, contentSize: size, layoutMeasurement: size };
  screen.getByTestId('list').props.onScroll({ nativeEvent });
};

test('a list that becomes shorter can be scrolled at once', () => {
  const { rerender } = render(draw([0, 1]));
  settle();
  rerender(draw([0], scroll));
  expect(screen.getByText('0')).toBeOnTheScreen();
});

// The handler belongs to row 1 and is taken while there are two rows. It is called once only row 0
// is left, like a layout event that arrives late.
test('a row may tell its size when the list has become shorter', () => {
  const { rerender } = render(draw([0, 1]));
  settle();
  const [, last] = screen.UNSAFE_getAllByType(View).filter(({ props }) => 'index' in props);
  const { onLayout } = last!.props;
  rerender(draw([0]));
  expect(() => onLayout({ nativeEvent: { layout: { width: 400, height: 120 } } })).not.toThrow();
});

test('the library gives up the row of an item that another row has taken over', () => {
  const stack = new RenderStackManager();
  const sync = (ids: string[], from: number, to: number) =>
    stack.sync(
      (index) => ids[index]!,
      () => 'row',
      new ConsecutiveNumbers(from, to),
      ids.length,
    );
  // Draws c, d and e at 2 to 4. In the next list the last index is 2, so a row still at 3 or 4
  // would point past its end.
  sync(['a', 'b', 'c', 'd', 'e', 'f'], 2, 4);
  sync(['a', 'd', 'e'], 0, 0);
  expect([...stack.getRenderStack().values()].filter(({ index }) => index > 2)).toEqual([]);
});
