/*
 * Drives the action sheet through its hook as a screen would: open it, press an entry by its
 * label, and let fake time pass. The tests check when and how often a choice is reported, and
 * which labels take the colour of danger.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

import { LayerHost } from '@/Components/Modal';
import { setLocale } from '@/Locales';
import { Colors } from '@/Themes';

import { ACTION_TYPE, OPTIONS_DEFAULT, useModalActionSheet, type ActionOption } from '.';

beforeEach(() => {
  setLocale('en');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

/**
 * Filled anew by each render of `Owner`, so a test can call the hook's opener without a button on
 * the screen.
 */
let open: () => void;
const onPress = jest.fn();
function Owner({ options, danger }: { options?: ActionOption[]; danger?: number }) {
  const sheet = useModalActionSheet({ options, destructiveButtonIndex: danger, onPress });
  open = sheet.modalActionSheetHandlers.ON_OPEN_MODAL_ACTION_SHEET;
  return <LayerHost>{sheet.renderModalActionSheet()}</LayerHost>;
}

/**
 * The timers are fake, so motions end only when time is moved on, inside `act` because that sets
 * state.
 */
const letMove = () => act(() => jest.advanceTimersByTime(1000));
const show = () => {
  act(() => open());
  letMove();
};
const press = (name: string) => fireEvent.press(screen.getByText(name));

test('a choice is reported once, after the sheet has gone; the closing entry reports nothing', () => {
  render(<Owner />);
  show();
  press('Edit');
  expect(onPress).not.toHaveBeenCalled();
  letMove();
  show();
  press('Close');
  letMove();
  // Comparing the whole list of calls proves both the count and the argument: Edit came once,
  // Close not at all.
  expect(onPress.mock.calls).toEqual([[ACTION_TYPE.EDIT]]);
});

const MESSAGE_MENU: ActionOption[] = [
  { type: ACTION_TYPE.SAVE_ALL, label: 'common.save.all' },
  { type: ACTION_TYPE.REPLY, label: 'common.reply' },
  { type: ACTION_TYPE.FORWARD, label: 'common.forward' },
  ...OPTIONS_DEFAULT.slice(1),
];
// By default the marked place is 3 - 2 = 1, Delete. In the full message menu Delete is at 3;
// without its first entry Delete moves to 2 and place 3 is the closing entry, so nothing is
// marked.
test.each([
  [undefined, undefined, ['Delete']],
  [MESSAGE_MENU, 3, ['Delete']],
  [MESSAGE_MENU.slice(1), 3, []],
])('marks what is dangerous', (options, danger, marked) => {
  render(<Owner options={options} danger={danger} />);
  show();
  const isMarked = ({ props }: { props: { style?: object } }) =>
    StyleSheet.flatten(props.style as { color?: string })?.color === Colors.sunsetOrange;
  expect(
    screen
      .getAllByText(/./)
      .filter(isMarked)
      .map(({ props }) => props.children),
  ).toEqual(marked);
});
