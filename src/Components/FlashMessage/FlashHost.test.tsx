import { act, fireEvent, render, screen } from '@testing-library/react-native';

import {
  addModalFlashHost,
  setAppFlashHost,
  showErrorCreatePost,
  showErrorMessage,
  showInfoMessage,
} from '@/Utils/flashMessage';

import { dropRetries } from './banners';
import { FlashHost } from './FlashHost';
import { findRise } from './useClearPlace';

jest.mock('@/HOOK/useColors', () => {
  const { Colors } = jest.requireActual('@/Themes');
  return { useColors: () => Colors, useIsDarkMode: () => false };
});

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

test('a log-out takes away what the former user could try again, also under another message', () => {
  const app = render(<FlashHost register={setAppFlashHost} />);
  raise(() => showErrorCreatePost({ message: 'Post failed', onRetry: jest.fn() }));
  raise(() => showInfoMessage({ message: 'Signed out' }));
  raise(dropRetries);
  expect(app.getByText('Signed out')).toBeTruthy();
  wait(3000);
  expect(app.queryByText('Post failed')).toBeNull();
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
