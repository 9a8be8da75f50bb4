import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useListCollapse } from './useListCollapse';
import { useListPlace } from './useListPlace';
import { useScrollToggleTabBarBottom } from './useScrollToggleTabBarBottom';

const mockSetParams = jest.fn();
jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ setParams: mockSetParams }) }));

const scrollTo = (y: number) =>
  ({ nativeEvent: { contentOffset: { x: 0, y } } }) as NativeSyntheticEvent<NativeScrollEvent>;

test('a view above a list stays away until a quick swipe up or the threshold', () => {
  const { result } = renderHook(() => useListCollapse({ expandThreshold: 100 }));
  const { isCollapse, onScroll } = result.current;
  const collapsed = [0, 150, 140, 60, 400, 300, 290].map((y) => {
    onScroll(scrollTo(y));
    return isCollapse.get();
  });
  expect(collapsed).toEqual([false, true, true, false, true, false, false]);
});

test('the threshold follows a view whose height is measured later', () => {
  const { result, rerender } = renderHook(useListCollapse, { initialProps: { expandThreshold: 100 } });
  rerender({ expandThreshold: 300 });
  result.current.onScroll(scrollTo(200));
  expect(result.current.isCollapse.get()).toBe(false);
});

test('the tab bar goes on the way down and returns on the way up and at a bounce', () => {
  const { result } = renderHook(() => useScrollToggleTabBarBottom());
  const { ON_SCROLL } = result.current.toggleTabBarBottomHandlers;
  [50, 60, 40, 70, -10].forEach((y) => ON_SCROLL(scrollTo(y)));
  expect(mockSetParams.mock.calls.map(([{ tabBarVisible }]) => tabBarVisible)).toEqual([
    false,
    true,
    false,
    true,
  ]);
});

test('bars over the room at the head of a list stay until it is out of sight', () => {
  mockSetParams.mockClear();
  const { result } = renderHook(() => useScrollToggleTabBarBottom({ headRoom: 100 }));
  const { ON_SCROLL } = result.current.toggleTabBarBottomHandlers;
  [20, 99].forEach((y) => ON_SCROLL(scrollTo(y)));
  expect(mockSetParams).not.toHaveBeenCalled();
  ON_SCROLL(scrollTo(130));
  expect(mockSetParams).toHaveBeenLastCalledWith({ tabBarVisible: false });
});

test('a list that goes to its top by itself shows its bars', () => {
  const { result } = renderHook(() => ({ list: useListPlace(), bars: useScrollToggleTabBarBottom() }));
  const { list, bars } = result.current;
  list.listRef({
    scrollTop: 900,
    getBoundingClientRect: () => ({ top: 0, bottom: 800 }),
    scrollTo: jest.fn(),
  });
  const { ON_SCROLL } = bars.toggleTabBarBottomHandlers;
  ON_SCROLL(scrollTo(900));
  expect(mockSetParams).toHaveBeenLastCalledWith({ tabBarVisible: false });
  list.place.showStart(-50);
  ON_SCROLL(scrollTo(0));
  expect(mockSetParams).toHaveBeenLastCalledWith({ tabBarVisible: true });
});
