import { fireEvent, render, screen } from '@testing-library/react-native';

import { TouchableScale } from '@/Components/TouchableScale';

import { KivButton } from '.';

test('a press on a button that is still loading does not open the card under it', () => {
  const open = jest.fn();
  const send = jest.fn();
  render(
    <TouchableScale accessibilityRole="none" onPress={open}>
      <KivButton loading onPress={send}>
        Send
      </KivButton>
    </TouchableScale>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Send', busy: true }));
  expect(open).not.toHaveBeenCalled();
  expect(send).not.toHaveBeenCalled();
});
