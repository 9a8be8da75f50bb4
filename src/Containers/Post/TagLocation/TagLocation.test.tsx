/*
 * Runs the hook by itself, with a mocked request and fake timers, and follows the filter from
 * opening to choosing. The order matters, since each step builds on the search that the former one
 * left.
 */
import { act, renderHook } from '@testing-library/react-native';

import { goBack } from '@/Navigation/service';

import type { Props } from '.';
import { useTagLocationLogic } from './TagLocation.logic';

jest.mock('@/HOOK/useAskingUser', () => ({ useAskingUser: () => 1 }));
jest.mock('@/Navigation/service', () => ({ goBack: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * With a total of 31 below, 30 < 31 leaves one more page, at offset 30.
 */
const places = Array.from({ length: 30 }, (_, id) => ({ id: id + 1, locationType: 'FOOD', name: `${id}` }));

test('text and kind are searched together; one place is handed back', () => {
  const getLocationSearch = jest.fn();
  const onSelect = jest.fn();
  let isFocused = true;
  const props = {
    locationSearch: places,
    totalLocationSearch: 31,
    getLocationSearch,
    navigation: { isFocused: () => isFocused },
    route: { params: { locationSelected: {}, onSelect } },
  } as unknown as Props;
  jest.mocked(goBack).mockImplementation(() => {
    isFocused = false;
  });
  const { result } = renderHook(() => useTagLocationLogic(props));
  // Besides returning the latest filter it calls the callback, so no request is left open before
  // the next step.
  const getAsked = () => {
    const [{ filter, callback }] = getLocationSearch.mock.lastCall;
    act(() => callback());
    return filter;
  };
  const { handlers } = result.current;
  const page = { offset: 0, limit: 30 };
  expect(getAsked()).toEqual(page);

  act(() => ['b', 'bú', 'bún'].forEach(handlers.ON_CHANGE_TEXT_SEARCH));
  act(() => handlers.ON_SELECT_CATEGORY('FOOD'));
  const food = { placeSearch: { q: 'bún' }, where: { tableName: 'food' } };
  expect(getAsked()).toEqual({ ...page, ...food });
  // The pause after typing ends here, with a search equal to the chip's. The three requests are
  // therefore the opening, the chip and the next page.
  act(() => jest.advanceTimersByTime(300));
  act(() => result.current.pages.ON_LOAD_MORE());
  expect(getLocationSearch).toHaveBeenCalledTimes(3);
  expect(getAsked()).toEqual({ ...page, ...food, offset: 30 });

  act(() => handlers.ON_SELECT_CATEGORY('ALL'));
  // toEqual passes over undefined keys, so the where that ALL leaves undefined is not listed.
  expect(getAsked()).toEqual({ ...page, placeSearch: food.placeSearch });

  for (const place of places.slice(0, 2)) handlers.ON_SELECT(place as never);
  expect(onSelect.mock.calls).toEqual([[places[0]]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});
