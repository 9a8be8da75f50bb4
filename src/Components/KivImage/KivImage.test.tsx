/*
 * Tests how a picture recovers from a failed load: by its timed tries, by the return of the line,
 * and by being given another address. Errors are fired by hand, and both clock and connection are
 * under the test's control.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { KivImage } from '.';

/**
 * Jest lifts the mock above the imports and lets its factory use outer variables only if their
 * names start with `mock`.
 */
let mockSetLine: (hasInternet: boolean) => void;
jest.mock('@/HOOK/useHasInternet', () => ({
  useHasInternet() {
    const [hasInternet, setHasInternet] = jest.requireActual('react').useState();
    mockSetLine = setHasInternet;
    return hasInternet;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const draw = (name = 'a.jpg') => (
  <KivImage source={`https://a.b/${name}`} accessibilityLabel="Hội An" testID="box" />
);
/** The address that is being loaded or shown. */
const shown = () =>
  screen
    .getByTestId('box')
    .findAll(({ type, props }) => typeof type === 'string' && !!props.source)
    .map(({ props }) => props.source[0].uri)[0];
const lose = () => fireEvent(screen.getByLabelText('Hội An'), 'error', { nativeEvent: { error: 'lost' } });
const mark = () => screen.queryByRole('img');
const pass = (time: number) => act(() => jest.advanceTimersByTime(time));

// The pauses are those of `TryAgain`. After the third loss none is left, so a minute changes
// nothing.
test('a lost picture is marked, and tried again twice and when the line is back', () => {
  render(draw());
  for (const pause of [2000, 15_000]) {
    lose();
    expect([mark()?.props.accessibilityLabel, shown()]).toEqual(['Hội An', undefined]);
    pass(pause);
    expect(shown()).toBe('https://a.b/a.jpg');
  }
  lose();
  pass(60_000);
  expect(shown()).toBeUndefined();
  // Two separate acts, so that the loss is rendered before the return; in one, only the last value
  // would be seen.
  act(() => mockSetLine(false));
  act(() => mockSetLine(true));
  expect(shown()).toBe('https://a.b/a.jpg');
});

test('a cell of a list that shows another picture begins anew', () => {
  render(draw());
  lose();
  screen.rerender(draw('b.jpg'));
  expect([mark(), shown()]).toEqual([null, 'https://a.b/b.jpg']);
});
