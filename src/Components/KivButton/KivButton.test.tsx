import { render, screen } from '@testing-library/react-native';

import { touch } from '@/Components/testTouch';
import { TouchableScale } from '@/Components/TouchableScale';

import { KivButton } from '.';

test('a button that is still loading says so, and a press on it does not open the card beneath', () => {
  const open = jest.fn();
  const send = jest.fn();
  render(
    <TouchableScale accessibilityRole="none" onPress={open}>
      <KivButton loading onPress={send}>
        Send
      </KivButton>
    </TouchableScale>,
  );
  touch(screen.getByRole('button', { name: 'Send', busy: true, disabled: true }));
  expect(open).not.toHaveBeenCalled();
  expect(send).not.toHaveBeenCalled();
});
