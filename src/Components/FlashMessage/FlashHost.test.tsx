import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import {
  addModalFlashHost,
  setAppFlashHost,
  showErrorCreatePost,
  showErrorMessage,
  showInfoMessage,
} from '@/Utils/flashMessage';
import { beginAttempt, endAllAttempts, endAttempts } from '@/Utils/retryOffers';

import { KeepClear } from '@/Components/KeepClear';

import { FlashHost } from './FlashHost';
import { findRise } from './useClearPlace';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
const raise = (show: () => void) => act(show);

test('a banner goes to the newest open dialog, and on to the next host when that closes', () => {
  const app = render(<FlashHost register={setAppFlashHost} />);
  const first = render(<FlashHost register={addModalFlashHost} />);
  const second = render(<FlashHost register={addModalFlashHost} />);

  raise(() => showErrorMessage({ message: 'Refused', intoModal: true }));
  expect([app, first, second].map((host) => !!host.queryByText('Refused'))).toEqual([false, false, true]);

  second.unmount();
  expect(first.getByText('Refused')).toBeTruthy();
  first.unmount();
  expect(app.getByText('Refused')).toBeTruthy();
});

/** A banner stays for a while after a newer message; what can be tried again comes back. */
const failAndPress = (press: boolean) => {
  const retry = jest.fn();
  const offerRetry = beginAttempt('post');
  raise(() => offerRetry('Post failed!', retry));
  if (press) fireEvent.press(screen.getByLabelText('Retry'));
  else raise(() => showInfoMessage({ message: 'Saved' }));
  return retry;
};

test.each([
  ['is sent again', () => beginAttempt('post')],
  ['is gone', () => endAttempts('post')],
  ['is of a user who has signed out', endAllAttempts],
])('nothing offers to try again what %s, nor does a press a moment before', (_, happen) => {
  render(<FlashHost register={setAppFlashHost} />);
  failAndPress(false);
  raise(happen);
  wait(2000);
  expect(screen.queryByText('Post failed!')).toBeNull();

  const retry = failAndPress(true);
  raise(happen);
  wait(2000);
  expect(retry).not.toHaveBeenCalled();
});

test('an attempt that fails after a newer one of the same thing has begun says so, and offers nothing', () => {
  render(<FlashHost register={setAppFlashHost} />);
  const offerRetry = beginAttempt('post');
  beginAttempt('post');
  raise(() => offerRetry('Post failed!', jest.fn()));
  expect(screen.getByText('Post failed!')).toBeTruthy();
  expect(screen.queryByLabelText('Retry')).toBeNull();
});

test('the same text shows once in all hosts, and a closing dialog does not lengthen it', () => {
  const app = render(<FlashHost register={setAppFlashHost} />);
  const dialog = render(<FlashHost register={addModalFlashHost} />);
  raise(() => showErrorMessage({ message: 'Refused' }));
  raise(() => showErrorMessage({ message: 'Refused', intoModal: true }));
  expect([app, dialog].map((host) => !!host.queryByText('Refused'))).toEqual([false, true]);

  wait(1500);
  dialog.unmount();
  wait(400);
  expect(app.getByText('Refused')).toBeTruthy();
  wait(100);
  expect(app.queryByText('Refused')).toBeNull();
});

test.each([
  ['nothing near', [{ top: 100, bottom: 150 }], 0],
  ['a button under it', [{ top: 680, bottom: 730 }], 78],
  [
    'a keyboard with a field on it',
    [
      { top: 500, bottom: 844 },
      { top: 440, bottom: 490 },
    ],
    318,
  ],
  [
    'a button, but not a panel that fills the screen',
    [
      { top: 20, bottom: 844 },
      { top: 680, bottom: 730 },
    ],
    78,
  ],
])('a banner rises above %s', (_case, areas, rise) =>
  expect(findRise({ top: 700, bottom: 750 }, areas)).toBe(rise),
);

test('on its way over a control that has just come a banner takes no presses', () => {
  const show = (menu?: ReactNode) => (
    <View>
      <FlashHost register={setAppFlashHost} />
      {menu}
    </View>
  );
  render(show());
  raise(() => showErrorCreatePost({ message: 'Post failed!' }));
  const layout = { y: 700, height: 50 };
  fireEvent(screen.getByText('Post failed!'), 'layout', { nativeEvent: { layout } });
  const isPressable = () => {
    fireEvent.press(screen.getByLabelText('Retry'));
    return !screen.queryByText('Post failed!');
  };
  wait(600);
  screen.rerender(show(<KeepClear />));
  expect(isPressable()).toBe(false);
  wait(600);
  expect(isPressable()).toBe(true);
});

test('a retry survives a newer message, dismisses its banner at once and runs a second later', () => {
  const onRetry = jest.fn();
  render(<FlashHost register={setAppFlashHost} />);
  raise(() => showErrorCreatePost({ message: 'Post failed!', onRetry }));
  raise(() => showInfoMessage({ message: 'Saved' }));
  expect(screen.queryByText('Post failed!')).toBeNull();

  wait(2000);
  fireEvent.press(screen.getByLabelText('Retry'));
  expect(screen.queryByText('Post failed!')).toBeNull();
  expect(onRetry).not.toHaveBeenCalled();
  wait(1000);
  expect(onRetry).toHaveBeenCalledTimes(1);
});
