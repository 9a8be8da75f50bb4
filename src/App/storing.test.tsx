/*
 * Checks that a draft which a screen hands over only when the app goes to the background still
 * reaches storage. The replaced `AppState` records its listeners, the test calls them itself, and
 * fake timers make sure that no delayed write does the work instead of the flush in `store`.
 */
import { AppState } from 'react-native';

import { POST_DRAFT_PERSIST_KEY } from '@/Config/storageKeys';
import { lifecycle } from '@/Device/lifecycle';
import { notifications } from '@/Device/notifications';
import { storage } from '@/Device/storage';
import { PostDraftActions } from '@/State/PostDraft';
import { settle } from '@/State/testStore';
import { until } from '@/State/until';

import { persistor, store } from './store';

jest.spyOn(notifications, 'setBadge').mockResolvedValue(undefined);

jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: { currentState: 'active', addEventListener: jest.fn(() => ({ remove() {} })) },
}));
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

test('what screens put into the state as the app is left is stored, though no timer runs any more', async () => {
  await until(() => persistor.getState().bootstrapped);
  // `setTimeout` and `setInterval` stand still, as in a suspended app; `setImmediate` stays real
  // so that waiting remains possible.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const draft = { content: 'Mưa ở Huế', accessType: 'PUBLIC', medias: [], tagUser: [] } as const;
  // As the composer does, which opens long after the store has begun to listen.
  lifecycle.onState(() => void store.dispatch(PostDraftActions.keepDraft({ key: 'EXPERIENCE', draft })));
  // `store` registered its listener at import, before the one above. The draft is stored only if
  // the flush comes after that later listener has dispatched it.
  for (const [, tell] of jest.mocked(AppState.addEventListener).mock.calls) tell('background');
  await settle();
  expect(await storage.getItem(`persist:${POST_DRAFT_PERSIST_KEY}`)).toContain('Mưa ở Huế');
  jest.useRealTimers();
  persistor.pause();
});
