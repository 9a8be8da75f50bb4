/*
 * Opens two modals over a page, one from within the other, and closes them again, checking after
 * each press which buttons can still be reached. Fake timers let it step past the closing motions
 * without waiting.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { LayerHost, Modal } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function Page() {
  const [isMenuOpen, setMenuOpen] = useState(false);
  const [isQuestionOpen, setQuestionOpen] = useState(false);
  return (
    <LayerHost>
      <Button title="Card" onPress={() => setMenuOpen(true)} />
      <Modal isVisible={isMenuOpen} onBackdropPress={() => setMenuOpen(false)}>
        <Button title="Entry" onPress={() => setQuestionOpen(true)} />
      </Modal>
      <Modal isVisible={isQuestionOpen} onBackdropPress={() => setQuestionOpen(false)}>
        <Button title="Answer" onPress={() => setQuestionOpen(false)} />
      </Modal>
    </LayerHost>
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Hidden elements are left out of a query by role, so a button that is covered but still drawn is
 * missing from this list.
 */
const listReachable = () =>
  ['Card', 'Entry', 'Answer'].filter((name) => screen.queryByRole('button', { name }));

test('what lies under a dialog can be used as soon as that is on its way out', () => {
  render(<Page />);
  press('Card');
  expect(listReachable()).toEqual(['Entry']);
  press('Entry');
  expect(listReachable()).toEqual(['Answer']);
  press('Answer');
  expect(listReachable()).toEqual(['Entry']);
  // The first backdrop is the menu's, as its layer was put before the question's.
  fireEvent.press(screen.getAllByTestId('modal-backdrop')[0]!);
  expect(listReachable()).toEqual(['Card']);
  act(() => jest.advanceTimersByTime(1000));
  // Hidden elements are included here, so a backdrop that is merely covered would fail the test.
  expect(screen.queryByTestId('modal-backdrop', { includeHiddenElements: true })).toBeNull();
});
