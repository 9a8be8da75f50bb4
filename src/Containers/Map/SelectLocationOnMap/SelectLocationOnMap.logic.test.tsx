/*
 * Checks the logic hook of the point picker without a map: the tests call its handlers as the map
 * and the buttons would. Address lookups are held back until a test releases them by latitude, so
 * answers can arrive late or in the wrong order. Fake timers drive both the debounce and the
 * minute between two follow steps.
 */
import { act, renderHook } from '@testing-library/react-native';

import { goBack } from '@/Navigation/service';
import { getPositionInfo } from '@/State/effects';

import type { Props } from '.';
import { useSelectLocationOnMapLogic } from './SelectLocationOnMap.logic';

jest.mock('@/Navigation/service', () => ({ goBack: jest.fn() }));
jest.mock('@/State/effects', () => ({ getPositionInfo: jest.fn() }));

// The clock behind Date.now is faked as well, which lets a minute pass at once for the follow
// rule.
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const at = (latitude: number) => ({ latitude, longitude: 108 });
const region = (latitude: number) => ({ ...at(latitude), latitudeDelta: 0.01, longitudeDelta: 0.01 });
const GIVEN = { ...at(16), userInput: 'Nhà' };

/**
 * Renders the hook with an optional given point and returns short helpers. The latitude is the key
 * of a waiting answer, so points whose answers must be told apart need different latitudes.
 */
const start = (location?: object) => {
  // Each address comes when the test says so.
  const answers: Record<number, () => void> = {};
  jest.mocked(getPositionInfo).mockImplementation(
    ({ latitude }) =>
      new Promise((resolve) => {
        answers[latitude] = () => resolve({ street: `${latitude}` } as never);
      }),
  );
  const onSubmit = jest.fn();
  const props = {
    navigation: { isFocused: () => true },
    route: { params: { location, onSubmit } },
  } as unknown as Props;
  const { result } = renderHook(() => useSelectLocationOnMapLogic(props));
  const { handlers } = result.current;
  return {
    handlers,
    onSubmit,
    // Read through a function, because a state taken out once would stay that of the first render.
    state: () => result.current.state,
    answer: (latitude: number) =>
      act(async () => {
        // The lookup sits behind a dynamic import, so pending promises must run before the mock
        // has been called and has stored its resolver. Without this step there would be nothing to
        // call on the next line.
        await jest.advanceTimersByTimeAsync(0);
        answers[latitude]!();
      }),
    drag: (latitude: number) => act(() => handlers.ON_REGION_CHANGE(region(latitude), true)),
    pass: (ms: number) => act(() => jest.advanceTimersByTime(ms)),
    follow: (latitude: number) => act(() => handlers.ON_USER_LOCATION_CHANGE(at(latitude))),
  };
};

// Three events must leave the given point alone: the device's position, a region change not made
// by hand, and a drag that ends on the same coordinates. As no lookup starts, the typed text in it
// survives too.
test('a given point stays until it is moved by hand, then the address of the last move counts', async () => {
  const { handlers, state, drag, pass, answer, follow } = start(GIVEN);
  follow(20);
  act(() => handlers.ON_REGION_CHANGE(region(16.5), false));
  drag(16);
  pass(1000);
  expect([state().selectedLocation, state().isFinding]).toEqual([GIVEN, false]);

  // Each pause of 500 ms lets one lookup start, first for 17 and then for 18. The answer for 17
  // comes last and is dropped, since the pin has moved on.
  drag(17);
  pass(500);
  drag(18);
  pass(500);
  await answer(18);
  await answer(17);
  expect(state().selectedLocation).toEqual({ ...at(18), street: '18' });
});

// No time passes after the drag, so the debounced lookup has not begun; submitting has to start
// one itself and wait for it.
test('"done" right after a move hands back the new point with its address', async () => {
  const { handlers, onSubmit, drag, answer } = start(GIVEN);
  drag(17);
  act(() => void handlers.ON_SUBMIT());
  expect(onSubmit).not.toHaveBeenCalled();
  await answer(17);
  expect(onSubmit.mock.calls).toEqual([[{ ...at(17), street: '17' }]]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

test('the map follows the device once a minute, and no more once a result was picked', async () => {
  const { handlers, state, answer, pass, follow } = start();
  follow(10);
  follow(11);
  await answer(10);
  expect(state().selectedLocation).toEqual({ ...at(10), street: '10' });
  // Exactly one minute is enough: the step at 11 came too early, the one at 12 is accepted. Its
  // answer arrives after a result was picked and must not replace that result.
  pass(60_000);
  follow(12);
  const picked = { id: 1, name: 'Cầu Rồng', ...at(16) };
  act(() => handlers.ON_SELECT_LOCATION(picked as never));
  await answer(12);
  pass(60_000);
  follow(13);
  expect(state().selectedLocation).toEqual(picked);
});
