/*
 * Loads the app's entry module and checks what becomes of the launch screen and of a changed
 * window size. Importing `.` runs the start code once for all tests here, so they share one store
 * and the measures already taken; the first test therefore has to run before another one has
 * opened a window. Storage, splash screen, notifications and network are replaced, and `open`
 * plays the native side that reports a window.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import * as SplashScreen from 'expo-splash-screen';

import { lifecycle } from '@/Device/lifecycle';
import { getFrame } from '@/Themes/frame';

import '.';
import { HeadlessCheck } from './HeadlessCheck';

// Measures as the real module does, but records the calls, so that a test can tell whether
// something measured too early.
jest.mock('@/Themes/frame', () => {
  const frame = jest.requireActual<typeof import('@/Themes/frame')>('@/Themes/frame');
  return { ...frame, getFrame: jest.fn(frame.getFrame) };
});

// Jest lifts this call above the imports, so the map has to be made inside the factory: variables
// of the file do not exist yet when it runs.
jest.mock('@/Device/storage', () => {
  const kept = new Map<string, string>();
  return {
    storage: {
      getItem: async (key: string) => kept.get(key) ?? null,
      setItem: async (key: string, text: string) => void kept.set(key, text),
      removeItem: async (key: string) => void kept.delete(key),
    },
  };
});
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: jest.fn(async () => true),
  hide: jest.fn(),
}));
jest.mock('expo-notifications', () => {
  const listen = () => ({ remove: () => undefined });
  const answer = async () => ({});
  return {
    setNotificationHandler: jest.fn(),
    // Null means that no pressed notice has started the app.
    getLastNotificationResponse: () => null,
    addNotificationReceivedListener: listen,
    addNotificationResponseReceivedListener: listen,
    requestPermissionsAsync: answer,
    registerTaskAsync: answer,
    setBadgeCountAsync: answer,
    unregisterForNotificationsAsync: answer,
  };
});

beforeEach(() => {
  // Only `hide` forgets its calls. `preventAutoHideAsync` was called during the import, and the
  // first test still has to find that call.
  jest.mocked(SplashScreen.hide).mockClear();
  jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
});

/**
 * Reports a window to the safe area provider, as the native view would. The height stays at 915,
 * so windows of two tests differ in width alone.
 */
const open = (width: number) => {
  const window = { x: 0, y: 0, width, height: 915 };
  const insets = { top: 40, right: 0, bottom: 24, left: 0 };
  fireEvent(screen.UNSAFE_getByType('RNCSafeAreaProvider' as never), 'insetsChange', {
    nativeEvent: { frame: window, insets },
  });
};

test('the launch screen stays until the first screen is there', async () => {
  expect(SplashScreen.preventAutoHideAsync).toHaveBeenCalled();
  render(<HeadlessCheck />);
  // Until there is a window a measure would be wrong, and style tables keep theirs.
  expect(getFrame).not.toHaveBeenCalled();
  open(412);
  expect(getFrame()).toEqual({ width: 412, height: 915 });
  expect(SplashScreen.hide).not.toHaveBeenCalled();
  await waitFor(() => expect(SplashScreen.hide).toHaveBeenCalled());
  expect(await screen.findByText('Skip')).toBeTruthy();
});

test('a new window of another size starts the scripts anew, since style tables keep their measures', () => {
  const restart = jest.spyOn(lifecycle, 'restart').mockResolvedValue(undefined);
  const { unmount } = render(<HeadlessCheck />);
  open(412);
  expect(restart).not.toHaveBeenCalled();
  unmount();
  render(<HeadlessCheck />);
  // The measure of 412 outlives the unmounted view, so 360 no longer fits the styles built from
  // it.
  open(360);
  screen.unmount();
  expect(restart).toHaveBeenCalledTimes(1);
});

test('the launch screen does not hide that the start has failed', () => {
  // React logs errors that a boundary catches; here that is expected and would only clutter the
  // output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const { CatchJSError } = require('./CatchJSError') as typeof import('./CatchJSError');
  const Broken = () => {
    throw new Error('No start');
  };
  render(
    <CatchJSError>
      <Broken />
    </CatchJSError>,
  );
  expect(screen.getByText('Error: No start')).toBeTruthy();
  expect(SplashScreen.hide).toHaveBeenCalled();
});
