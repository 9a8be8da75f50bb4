/*
 * Renders the field as a picker and as a plain text field, and checks what it shows and what it
 * reports. Navigation is cut off at `push`: the tests read the params of that call and play the
 * list's screen by calling its callbacks themselves. `open` must come before `given`, which has
 * nothing to read until a list was pushed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { keyboard } from '@/Device/keyboard';
import { push } from '@/Navigation/service';

import { KivInput, type KivInputProps, type SuggestionParams } from '.';

// The rest of the service stays real, since `afterKeyboard` needs its `noteScreen`.
jest.mock('@/Navigation/service', () => ({
  ...jest.requireActual('@/Navigation/service'),
  push: jest.fn(),
}));

const opened = jest.mocked(push);
const onChangeText = jest.fn();
const suggestions = [{ value: '1', label: 'Dong' }, { value: '2', label: 'Dollar' }, { label: 'None' }];
/**
 * `props` come last, so that a test can replace even the suggestions.
 */
const picker = (props: KivInputProps) => (
  <KivInput suggestions={suggestions} useI18nKey={false} onChangeText={onChangeText} {...props} />
);

type Measured = { measureInWindow?: jest.Mock };
const open = () => {
  // The search goes from the top down, so the first hit is the outermost view that can be
  // measured. It has to answer, as the list is pushed inside the callback of the measuring.
  const [field] = screen.UNSAFE_root.findAll(({ instance }) => !!(instance as Measured)?.measureInWindow);
  (field.instance as Measured).measureInWindow?.mockImplementation((tell) => tell(10, 20, 300, 80));
  fireEvent.press(screen.getByRole('combobox'));
};
/**
 * Clearing the mock before each test makes the first call the running test's own.
 */
const given = () => opened.mock.calls[0][1] as SuggestionParams;

beforeEach(() => {
  // The fake clock drives the timers of `afterKeyboard` and the time that the blur test below
  // depends on.
  jest.useFakeTimers();
  opened.mockClear();
  onChangeText.mockClear();
});
afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

test('a picked field shows the label of its value, also when the suggestions come later', () => {
  const { rerender } = render(picker({ value: '2', suggestions: [], placeholder: 'Currency' }));
  // The bare value would say nothing to the user.
  expect([screen.queryByDisplayValue('2'), screen.getByText('Currency')]).toEqual([null, expect.anything()]);
  rerender(picker({ value: '2' }));
  expect(screen.getByText('Dollar')).toBeTruthy();
  // No suggestion has the value "7", so the former label must go rather than stay behind.
  rerender(picker({ value: '7' }));
  expect(screen.queryByText('Dollar')).toBeNull();
  rerender(picker({ value: '1' }));
  expect(screen.getByText('Dong')).toBeTruthy();
});

test('a choice is reported and shown; one without a value as the empty text', () => {
  render(picker({ value: '2' }));
  open();
  expect(given()).toMatchObject({
    selectedSuggestion: suggestions[1],
    itemPosition: { x: 10, y: 20, widthItem: 300, heightItem: 80 },
  });
  expect(screen.getByRole('combobox')).toBeExpanded();
  // The third suggestion has a label but no value, which must reach the owner as an empty text and
  // not as undefined.
  act(() => given().onSelectSuggestion(suggestions[2]));
  expect(onChangeText).toHaveBeenCalledWith('');
  expect(screen.getByText('None')).toBeTruthy();
  expect(screen.getByRole('combobox')).toBeCollapsed();
});

test('the list waits for the keyboard to go; when it stays, the field is not marked as open', () => {
  // Holds the listener that waits for the keyboard. Unsubscribing swaps it for an empty function,
  // so a later `hide()` has no effect.
  let hide = () => {};
  jest.spyOn(keyboard, 'isOpen').mockReturnValue(true);
  jest.spyOn(keyboard, 'dismiss').mockImplementation();
  jest.spyOn(keyboard, 'onHide').mockImplementation((listener) => {
    hide = listener;
    return () => {
      hide = () => {};
    };
  });
  render(picker({}));
  open();
  // After 1000 ms the wait is given up and the listener removed; the keyboard going away after
  // that must not open the list.
  act(() => jest.advanceTimersByTime(1000));
  act(() => hide());
  expect(opened).not.toHaveBeenCalled();
  expect(screen.getByRole('combobox')).toBeCollapsed();

  act(() => jest.advanceTimersByTime(1000));
  open();
  act(() => hide());
  // Covers the settling time after the keyboard has gone, which is at most 300 ms.
  act(() => jest.advanceTimersByTime(500));
  expect(opened).toHaveBeenCalledTimes(1);
});

test('a field that may not be edited opens nothing', () => {
  render(picker({ editable: false }));
  open();
  expect(opened).not.toHaveBeenCalled();
});

// A message alone is not enough: of the three cases only the one with `touched` set to true shows
// it.
test.each([
  [{ message: 'Required' }, false],
  [{ message: 'Required', touched: false }, false],
  [{ message: 'Required', touched: true }, true],
])('%j shows its message: %s', (props, isShown) => {
  render(<KivInput {...props} />);
  expect(!!screen.queryByText('Required')).toBe(isShown);
});

test('the second press of a double press does not count as leaving the field that the first one has brought', () => {
  const onBlur = jest.fn();
  render(<KivInput autoFocus placeholder="Name" onBlur={onBlur} />);
  const leave = () => fireEvent(screen.getByPlaceholderText('Name'), 'blur');
  // The first blur comes 200 ms after mounting, within the time of a double press. The second
  // comes at 200 + 400 = 600 ms, beyond it, and is reported.
  jest.advanceTimersByTime(200);
  leave();
  expect(onBlur).not.toHaveBeenCalled();
  jest.advanceTimersByTime(400);
  leave();
  expect(onBlur).toHaveBeenCalledTimes(1);
});
