import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button } from 'react-native';

import { LayerHost } from '@/Components/Modal';

import { QuestionModal } from '.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const onApprove = jest.fn();
beforeEach(() => onApprove.mockClear());

/** `isObedient` says whether the owner hides the dialog when it is asked to. */
function Owner({ isObedient }: { isObedient: boolean }) {
  const [visible, setVisible] = useState(true);
  const hide = () => setVisible(false);
  return (
    <LayerHost>
      <Button title="Show again" onPress={() => setVisible(true)} />
      <Button title="Hide" onPress={hide} />
      <QuestionModal
        visible={visible}
        questionText="Sure?"
        onApprove={onApprove}
        onReject={hide}
        onCloseModal={isObedient ? hide : () => undefined}
      />
    </LayerHost>
  );
}

const press = (name: string) => fireEvent.press(screen.getByText(name));
const letHide = () => act(() => jest.advanceTimersByTime(1000));

test('a confirmation runs once, after the dialog has gone', () => {
  render(<Owner isObedient />);
  press('OK');
  expect(onApprove).not.toHaveBeenCalled();
  letHide();
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(onApprove).toHaveBeenCalledTimes(1);

  press('Show again');
  press('Cancel');
  letHide();
  expect(onApprove).toHaveBeenCalledTimes(1);
});

test('a cancel drops the confirmation of a dialog that its owner has kept open', () => {
  render(<Owner isObedient={false} />);
  press('OK');
  press('Cancel');
  letHide();
  expect(screen.queryByText('Sure?')).toBeNull();
  expect(onApprove).not.toHaveBeenCalled();
});
