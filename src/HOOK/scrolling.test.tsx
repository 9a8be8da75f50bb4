import { renderHook } from '@testing-library/react-native';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { platform } from '@/Device/platform';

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

const HEIGHT = 150;
test.each([
  ['unfolds: it goes on below what was read', [300, 450], 1500, 300],
  ['is folded from its beginning: that stays', [200, 1700], HEIGHT, 200],
  ['is folded from its middle: it begins at the top of what is seen', [-600, 900], HEIGHT, 100],
  ['is folded from its end: that stays', [-900, 600], HEIGHT, 450],
  ['is folded from its last line: it is seen as a whole', [-1400, 150], HEIGHT, 100],
])('a long text in a list that is upside down %s', (_, [top = 0, bottom = 0], height, place) => {
  const { result } = renderHook(() => useListPlace());
  const scroll = jest.fn();
  const node = { scrollTop: 3000, getBoundingClientRect: () => ({ top: 0, bottom: 800 }), scrollTo: scroll };
  result.current.listRef(node);
  // By itself such a list keeps the end of what changes.
  const now = { top: bottom - height, bottom };
  result.current.place.keepText({ top, bottom }, now, 100);
  expect(now.top + scroll.mock.lastCall[0].y - node.scrollTop).toBe(place);
});

test('on Android a text that unfolds close to the end of its list is followed too', () => {
  jest.useFakeTimers();
  jest.replaceProperty(platform, 'os', 'android');
  const { place, listRef } = renderHook(() => useListPlace()).result.current;
  let end = 100;
  const node = {
    scrollTop: 0,
    getBoundingClientRect: () => ({ top: 0, bottom: 800 }),
    scrollTo({ y }: { y: number }) {
      node.scrollTop = Math.min(y, end);
    },
  };
  listRef(node);
  place.keepText({ top: 300, bottom: 450 }, { top: -400, bottom: 450 }, 100);
  // It is drawn after the list has scrolled.
  end += 700;
  jest.advanceTimersByTime(20);
  expect(node.scrollTop).toBe(700);
  jest.useRealTimers();
  jest.restoreAllMocks();
});
