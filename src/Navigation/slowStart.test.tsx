/*
 * Holds back the stored profile while the app starts, then releases it and watches what the
 * startup hook does. Before the release no profile may be requested; afterwards the request must
 * go out, and push messages must not have been turned off at any point.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { ROOT_PERSIST_KEY } from '@/Config/storageKeys';
import { notifications } from '@/Device/notifications';
import { createStore } from '@/State/createStore';
import { settle } from '@/State/testStore';
import { until } from '@/State/until';

import { useStartup } from './useSession';

/**
 * The prefix `mock` lets the hoisted factory below use these variables; it reads `mockStored` only
 * when `getItem` is called.
 */
let mockGiveStored: (text: string | null) => void;
const mockStored = new Promise<string | null>((resolve) => {
  mockGiveStored = resolve;
});
jest.mock('@/Device/storage', () => ({
  storage: {
    getItem: (key: string) => (key === 'tavuro-persist' ? mockStored : Promise.resolve(null)),
    setItem: async () => undefined,
    removeItem: async () => undefined,
  },
}));

test('who turns out to be signed in after a slow start gets their own data, and keeps their push messages', async () => {
  // The factory repeats the key as a literal. If the two differed, the stored state would be read
  // as null at once and nothing would be held back.
  expect(ROOT_PERSIST_KEY).toBe('tavuro-persist');
  const turnOff = jest.spyOn(notifications, 'turnOff').mockResolvedValue();
  const fetch = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new TypeError('No network'));
  const { store, persistor, startEffects } = createStore();
  await startEffects();
  renderHook(useStartup, {
    wrapper: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
  });
  await act(settle);
  const asksForProfile = () =>
    fetch.mock.calls.some(([, request]) => /getProfile/i.test(String(request?.body)));
  expect(asksForProfile()).toBe(false);

  const profile = { token: 'T', refreshToken: 'R', currentUserId: 7 };
  // Each slice is a JSON string of its own inside the outer JSON, hence the double encoding.
  mockGiveStored(
    JSON.stringify({ profile: JSON.stringify(profile), _persist: '{"version":2,"rehydrated":true}' }),
  );
  await act(() => until(asksForProfile));
  // Checked last, so that it covers the wait for storage as well as the time after it.
  expect(turnOff).not.toHaveBeenCalled();
  persistor.pause();
});
