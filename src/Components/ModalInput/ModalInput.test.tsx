/*
 * Takes one dialog through three openings, with fake timers in place of real waiting. The text has
 * to survive a press on the backdrop, but not a plain close after a submit.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { LayerHost, Modal } from '@/Components/Modal';

import { ModalInput } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the typed text is submitted without its outer blanks, and then forgotten', () => {
  const onSubmit = jest.fn();
  const dialog = (isVisible: boolean) => (
    <LayerHost>
      <ModalInput isVisible={isVisible} title="Name" onCloseModal={jest.fn()} onSubmit={onSubmit} />
    </LayerHost>
  );
  // One second outlasts the focus delay of 300 ms and the hiding, after which the component
  // decides what it keeps.
  const letMove = () => act(() => jest.advanceTimersByTime(1000));
  const { rerender } = render(dialog(true));
  letMove();
  fireEvent.changeText(screen.getByLabelText('Name'), '  Huế ');
  fireEvent.press(screen.getByText('OK'));
  expect(onSubmit).toHaveBeenLastCalledWith('Huế');

  // A press beside it is no wish to lose the text.
  act(() => screen.UNSAFE_getByType(Modal).props.onBackdropPress());
  rerender(dialog(false));
  letMove();
  rerender(dialog(true));
  letMove();
  // The text comes back with its blanks, since only submitting trims it.
  expect(screen.getByLabelText('Name').props.defaultValue).toBe('  Huế ');
  fireEvent.press(screen.getByText('OK'));
  expect(onSubmit).toHaveBeenLastCalledWith('Huế');

  // Nobody pressed beside the dialog this time, so hiding it clears the kept text.
  rerender(dialog(false));
  letMove();
  rerender(dialog(true));
  letMove();
  fireEvent.press(screen.getByText('OK'));
  expect(onSubmit).toHaveBeenLastCalledWith('');
});
