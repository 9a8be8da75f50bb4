import { act, renderHook } from '@testing-library/react-native';

import type { MapHandle } from '@/Device/map/types';

import { useMapLogic } from './Map.logic';
import type { MapPlace, MapProps } from './types';

const mockDispatch = jest.fn();
jest.mock('@/HOOK/useAppStore', () => ({ useAppDispatch: () => mockDispatch }));
jest.mock('@/Utils/tellFailure', () => ({ tellFailure: jest.fn() }));

const place = (locationType: string, keyId: string, id: number): MapPlace => ({
  id,
  locationType,
  [keyId]: id,
  latitude: 16 + id / 100,
  longitude: 108,
});
const sight = place('WHERE', 'whereId', 12);
const restaurant = place('FOOD', 'foodId', 12);
const hotel = place('STAY', 'stayId', 3);

const open = (initialProps: MapProps) => {
  const view = { animateToRegion: jest.fn(), fitToCoordinates: jest.fn() };
  const { result, rerender } = renderHook((props: MapProps) => useMapLogic(props), { initialProps });
  act(() => result.current.assignMap(view as unknown as MapHandle));
  const run = (work: (handlers: typeof result.current.handlers) => unknown) =>
    act(() => void work(result.current.handlers));
  return { view, run, rerender, selected: () => result.current.state.locationSelected };
};
const answer = (request: number, ...given: unknown[]) =>
  act(() => mockDispatch.mock.calls[request]![0].payload.callback(...given));

beforeEach(() => mockDispatch.mockClear());

test('places of other kinds may have the same number', () => {
  const { run, selected } = open({ data: [sight, restaurant] });
  run((handlers) => handlers.ON_PRESS_LOCATION_MARKER(sight));
  run((handlers) => handlers.ON_PRESS_LOCATION_MARKER(restaurant));
  expect(selected()).toBe(restaurant);
});

test('the details of a place come only while its card is open', () => {
  const { run, selected } = open({ data: [sight, hotel], needGetLocationDetail: true });
  run((handlers) => handlers.ON_PRESS_LOCATION_MARKER(sight));
  run((handlers) => handlers.ON_PRESS_LOCATION_MARKER(hotel));
  answer(0, undefined, { ...sight, name: 'Late' });
  expect(selected()).toBe(hotel);
  answer(1, undefined, { ...hotel, name: 'Hotel' });
  expect(selected()?.name).toBe('Hotel');

  run((handlers) => handlers.ON_PRESS_LOCATION_MARKER(sight));
  run((handlers) => handlers.ON_MAP_PRESS({ latitude: 16, longitude: 108 }));
  answer(2, undefined, sight);
  expect(selected()).toBeUndefined();
});

test('the card follows its place and goes with it, and stays when other places go', () => {
  const { run, rerender, selected } = open({ data: [sight, restaurant] });
  run((handlers) => handlers.ON_PRESS_LOCATION_MARKER(sight));
  act(() => rerender({ data: [{ ...sight, id: 99, name: 'Moved', latitude: 17 }] }));
  expect(selected()).toMatchObject({ name: 'Moved', latitude: 17 });
  act(() => rerender({ data: [restaurant] }));
  expect(selected()).toBeUndefined();
});

test('the places come into view beside the buttons that lie over the map', () => {
  const getEdges = (props: MapProps) => {
    const { view, run } = open({ data: [sight, hotel], ...props });
    run((handlers) => handlers.ON_MAP_READY());
    return view.fitToCoordinates.mock.lastCall![1].edgePadding;
  };
  const plain = getEdges({ showBtnMyLocation: false });
  const covered = getEdges({ coveredTop: 100, minBottomSheetHeight: 60 });
  expect([covered.top - plain.top, covered.bottom - plain.bottom]).toEqual([100, 60]);
  expect(covered.right - plain.right).toBeGreaterThan(44);
});

test('a map shows its places also when they come late, but not once the user has moved it', () => {
  const { view, run, rerender } = open({ data: [] });
  run((handlers) => handlers.ON_MAP_READY());
  act(() => rerender({ data: [sight] }));
  // Phones would zoom all the way in to fit a single point.
  expect(view.animateToRegion).toHaveBeenCalledTimes(1);
  act(() => rerender({ data: [sight, hotel] }));
  expect(view.fitToCoordinates).not.toHaveBeenCalled();
  act(() => rerender({ data: [sight, hotel], viewKey: 'another day' }));
  expect(view.fitToCoordinates).toHaveBeenCalledTimes(1);

  const other = open({ data: [] });
  other.run((handlers) => handlers.ON_MAP_READY());
  const region = { latitude: 16, longitude: 108, latitudeDelta: 1, longitudeDelta: 1 };
  other.run((handlers) => handlers.ON_REGION_CHANGE(region, true));
  act(() => other.rerender({ data: [sight, hotel] }));
  expect(other.view.fitToCoordinates).not.toHaveBeenCalled();
});
