/*
 * Tests the dropdown through what a user can reach: the field, the rows, the button and the
 * backdrop. Each test renders `field` with its own props, opens the list and presses rows by their
 * role and English name. The clock is fake, so time passes only through `letPass`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { LayerHost } from '@/Components/Modal';
import { setLocale } from '@/Locales';

import { KivDropdown, type KivDropdownProps } from '.';

beforeEach(() => {
  setLocale('en');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * The names are text keys; in English they read Save, Cancel and Close, which the presses look
 * for.
 */
const data = [
  { id: 'a', name: 'common.save' },
  { id: 'b', name: 'common.cancel' },
  { id: 'c', name: 'common.close' },
] as const;
const field = (props: Partial<KivDropdownProps<string>>) => (
  <LayerHost>
    <KivDropdown data={data} placeholder="Choose" {...props} />
  </LayerHost>
);
const openList = () => fireEvent.press(screen.getByRole('combobox'));
const press = (name: string, role: 'radio' | 'checkbox' | 'button') =>
  fireEvent.press(screen.getByRole(role, { name }));
/**
 * Wrapped in `act`, so that state changed by timers is rendered before the next step.
 */
const letPass = () => act(() => jest.advanceTimersByTime(1000));

// The presses collect b, a and c, and the second one on Close takes c out again: `['b', 'a']` is
// submitted, while the field reads in the order of `data`.
test('several choices are handed over in the order of the presses and named in that of the list', () => {
  const onChangeValue = jest.fn();
  render(field({ multiple: true, onChangeValue }));
  openList();
  press('Cancel', 'checkbox');
  press('Save', 'checkbox');
  press('Close', 'checkbox');
  letPass();
  press('Close', 'checkbox');
  expect(onChangeValue).not.toHaveBeenCalled();
  press('Done', 'button');
  expect(onChangeValue.mock.calls).toEqual([[['b', 'a']]]);
  letPass();
  expect(screen.getByText('Save, Cancel')).toBeTruthy();
});

// Save is chosen from the start, so the press unticks it, but only within the dialog. Opening
// again copies the given values afresh.
test('a list that is left by its backdrop changes nothing, not even its next opening', () => {
  const onChangeValue = jest.fn();
  render(field({ multiple: true, values: ['a'], onChangeValue }));
  openList();
  press('Save', 'checkbox');
  fireEvent.press(screen.getByTestId('modal-backdrop'));
  letPass();
  openList();
  expect(screen.getByRole('checkbox', { name: 'Save' })).toBeChecked();
  expect(onChangeValue).not.toHaveBeenCalled();
});

test('a single choice is handed over at once, to the newest handler', () => {
  const [older, newer] = [jest.fn(), jest.fn()];
  const { rerender } = render(field({ onChangeValue: older }));
  rerender(field({ onChangeValue: newer }));
  openList();
  press('Cancel', 'radio');
  expect(newer).toHaveBeenCalledWith(['b']);
  expect(older).not.toHaveBeenCalled();
});

// The step through `['c']` matters: an empty list clears the field only when the list given just
// before it held something.
test('an emptied list of values clears the field, a missing one leaves it alone', () => {
  const { rerender } = render(field({ values: ['b'] }));
  expect(screen.getByText('Cancel')).toBeTruthy();
  rerender(field({}));
  expect(screen.getByText('Cancel')).toBeTruthy();
  rerender(field({ values: ['c'] }));
  expect(screen.getByText('Close')).toBeTruthy();
  rerender(field({ values: [] }));
  expect(screen.getByText('Choose')).toBeTruthy();
});
