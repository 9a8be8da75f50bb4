/*
 * Runs useMapPlaces against a test store, with mocked requests and fake timers. The requests
 * answer only when a test calls their callback, so each test decides when and with how many places
 * the map is filled. `asked` hands out the requests made so far and empties the record, so the
 * next call sees only newer ones.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startStore } from '@/State/testStore';
import { setAppFlashHost } from '@/Utils/flashMessage';

import { useMapPlaces } from './useMapPlaces';

const mockPush = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  // Wrapped in a function so that mockPush is read when push is called: jest lifts the mock above
  // the imports, where the constant has no value yet.
  push: (...given: unknown[]) => mockPush(...given),
}));

const at = (latitude: number) => ({ latitude, longitude: 108, latitudeDelta: 0.1, longitudeDelta: 0.1 });

const open = () => {
  const store = startStore({});
  const getMapLocations = jest.fn();
  const getTopLocations = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  // Built once, outside the render callback, so the hook gets the same mocks and region on each
  // render and its effect isn't set off by new identities.
  const given = { adId: 6, initRegion: at(16), getMapLocations, getTopLocations };
  const { result } = renderHook(() => useMapPlaces(given), { wrapper });
  // Reads the handlers at the time of the call. `void` drops their result, so act stays
  // synchronous.
  const run = (work: (handlers: typeof result.current.handlers) => unknown) =>
    act(() => void work(result.current.handlers));
  /** What has been asked for since the last call. */
  const asked = () =>
    getMapLocations.mock.calls.splice(0).map(([{ isRefresh, filter }]) => ({
      isRefresh,
      kind: filter.where.tableName,
      ...filter.placeSearch,
      coordinates: filter.placeSearch.coordinates.latitude,
    }));
  return { result, run, asked, getMapLocations, getTopLocations };
};

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * As long as QUIET in useMapPlaces; a shorter step would end before the delayed request.
 */
const rest = () => act(() => jest.advanceTimersByTime(1000));

test('a map that is being moved asks once, for where it has come to rest', () => {
  const { run, asked } = open();
  expect(asked()).toMatchObject([{ isRefresh: true, kind: 'where', coordinates: 16 }]);
  // No time passes between the three moves, so only the last may lead to a request.
  for (const latitude of [16.1, 16.2, 16.3])
    run((handlers) => handlers.ON_REGION_CHANGE_COMPLETE(at(latitude)));
  rest();
  expect(asked()).toMatchObject([{ isRefresh: false, coordinates: 16.3, distance: expect.any(String) }]);
});

test('a map without places says so when it was limited, not when it was only opened', () => {
  const show = jest.fn();
  const leave = setAppFlashHost(show);
  const { run, getMapLocations } = open();
  // Answers the latest request, without an error.
  const answer = (count: number) => act(() => getMapLocations.mock.lastCall[0].callback(undefined, count));
  answer(0);
  run((handlers) => handlers.ON_SELECT_LIMITS({ minAveragePoint: 90, minPrice: 0, maxPrice: 10_000_000 }));
  answer(3);
  expect(show).not.toHaveBeenCalled();
  run((handlers) => handlers.ON_SELECT_LIMITS({ minAveragePoint: 99, minPrice: 0, maxPrice: 10_000_000 }));
  answer(0);
  expect(show).toHaveBeenCalledTimes(1);
  leave();
});

test('the best places are there as they are: moving the map asks for nothing', () => {
  const { result, run, asked, getTopLocations } = open();
  // Takes the opening request off the record, so the empty list below speaks of the move alone.
  asked();
  run((handlers) => handlers.ON_CHANGE_FILTER('TOP'));
  run((handlers) => handlers.ON_REGION_CHANGE_COMPLETE(at(17)));
  rest();
  expect(asked()).toEqual([]);
  expect(getTopLocations).toHaveBeenCalledTimes(1);
  run((handlers) => handlers.ON_CHANGE_FILTER('TOP'));
  // Nothing was asked for at 17 under TOP, but the region was remembered and is used once the
  // filter is gone.
  expect(asked()).toMatchObject([{ isRefresh: true, coordinates: 17 }]);
  expect(result.current.selectedFilter).toBeUndefined();
});

test('limits that leave nothing out are none', () => {
  const { result, run, asked } = open();
  run((handlers) => handlers.ON_CHANGE_FILTER('OTHER'));
  const [, limits] = mockPush.mock.lastCall;
  expect(limits).toMatchObject({ initMinAveragePoint: 0, initMinPrice: 0, initMaxPrice: 10_000_000 });
  asked();
  const choose = (minAveragePoint: number) =>
    act(() => limits.onSelectValue({ minAveragePoint, minPrice: 0, maxPrice: 10_000_000 }));
  choose(40);
  const [limited] = asked();
  expect(limited).toMatchObject({ isRefresh: true, minAveragePoint: 40 });
  // The upper price is at its bound of 10_000_000 and limits nothing, so it isn't sent.
  expect(limited.maxPrice).toBeUndefined();
  expect([result.current.selectedFilter, result.current.filtering]).toEqual(['OTHER', true]);
  choose(0);
  expect([result.current.selectedFilter, result.current.filtering]).toEqual([undefined, false]);
});
