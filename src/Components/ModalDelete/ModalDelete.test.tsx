/*
 * Opens the confirmation from a button, answers it in different ways and lets fake time pass, to
 * check when the deletion runs and how each question is worded.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button } from 'react-native';

import { LayerHost } from '@/Components/Modal';
import { setLocale } from '@/Locales';

import { useModalConfirm } from '.';
import { MODAL_DELETE_TYPE } from './constants';

beforeEach(() => {
  setLocale('en');
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

function Owner({ type, onDelete }: { type: MODAL_DELETE_TYPE; onDelete: () => void }) {
  const { renderModalConfirm, modalConfirmHandlers } = useModalConfirm({ type, onDelete });
  return (
    <LayerHost>
      <Button title="Open" onPress={modalConfirmHandlers.ON_OPEN_MODAL_CONFIRM} />
      {renderModalConfirm()}
    </LayerHost>
  );
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const pressBeside = () => fireEvent.press(screen.getByTestId('modal-backdrop'));
const letMove = () => act(() => jest.advanceTimersByTime(1000));

test('a confirmed deletion runs once, after the dialog has gone; nothing else runs it', () => {
  const onDelete = jest.fn();
  render(<Owner type={MODAL_DELETE_TYPE.DELETE_POST} onDelete={onDelete} />);
  // Both ways of saying no are tried, each from a fresh opening, before any confirmation is made.
  for (const leave of [() => press('Cancel'), pressBeside]) {
    press('Open');
    letMove();
    leave();
    letMove();
  }
  expect(onDelete).not.toHaveBeenCalled();

  press('Open');
  letMove();
  press('Delete');
  // The press alone must not delete: `onDelete` is held until the dialog has hidden, which takes
  // the time moved on next.
  expect(onDelete).not.toHaveBeenCalled();
  letMove();
  expect(screen.queryByText('Delete')).toBeNull();
  expect(onDelete).toHaveBeenCalledTimes(1);

  // Opening again and leaving must not repeat the earlier confirmation, so the count stays at 1.
  press('Open');
  letMove();
  pressBeside();
  letMove();
  expect(onDelete).toHaveBeenCalledTimes(1);
});

// The first type is listed as dangerous and has a description; the second shares its title but has
// neither, so its button says Agree.
test.each([
  [MODAL_DELETE_TYPE.DELETE_LOCATION, 'Delete', true],
  [MODAL_DELETE_TYPE.DELETE_PERSONAL_LOCATION, 'Agree', false],
])('question %i is answered with %s', (type, label, hasDescription) => {
  render(<Owner type={type} onDelete={jest.fn()} />);
  press('Open');
  letMove();
  expect(screen.getByText(label)).toBeTruthy();
  expect(!!screen.queryByText(/will belong to Tavuro/)).toBe(hasDescription);
});
