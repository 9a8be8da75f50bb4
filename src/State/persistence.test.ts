import type { Storage } from '@/Device/storage/types';
import { getCurrentUserIdFromAsyncStore, getTokenFromAsyncStore } from '@/Utils/storedState';

const mockValues = new Map<string, string>();
const mockStorage: Storage = {
  getItem: async (key) => mockValues.get(key) ?? null,
  setItem: async (key, text) => void mockValues.set(key, text),
  removeItem: async (key) => void mockValues.delete(key),
};
const mockRestart = jest.fn();
jest.mock('@/Device/storage', () => ({
  get storage() {
    return mockStorage;
  },
}));
jest.mock('./effects', () => ({ startEffects: () => undefined }));
jest.mock('@/Device/lifecycle', () => ({ lifecycle: { restart: () => mockRestart() } }));

const settle = (ms = 50) => new Promise((resolve) => setTimeout(resolve, ms));

/** Starts the app's store as after a new launch. */
const launch = async () => {
  let built: ReturnType<typeof import('./createStore').createStore>;
  jest.isolateModules(() => {
    built = require('./createStore').createStore();
  });
  await settle();
  return built!;
};
const end = async ({ persistor }: Awaited<ReturnType<typeof launch>>) => {
  await persistor.flush();
  persistor.pause();
};
const record = (slices: object, more = {}) =>
  JSON.stringify({
    ...Object.fromEntries(Object.entries(slices).map(([key, slice]) => [key, JSON.stringify(slice)])),
    _persist: '{"version":2,"rehydrated":true}',
    ...more,
  });

beforeEach(() => {
  mockValues.clear();
  mockRestart.mockClear();
});

test('a session survives a launch without its loading flags, and can be read without the store', async () => {
  const first = await launch();
  first.store.dispatch({
    type: 'Profile/login',
    payload: { token: 'T', refreshToken: 'R', currentUser: { id: 7, name: 'Linh' }, isSetPassword: true },
  });
  first.store.dispatch({ type: 'Profile/updateProfileRequest', payload: { data: { avatar: {} } } });
  first.store.dispatch({ type: 'Cache/getPreviewLinkRequest', payload: { url: 'https://tavuro.test' } });
  first.store.dispatch({ type: 'Setting/updateColorScheme', payload: { colorSchemeName: null } });
  await end(first);

  expect([await getTokenFromAsyncStore(), await getCurrentUserIdFromAsyncStore()]).toEqual(['T', 7]);

  const { profile, setting, cache } = (await launch()).store.getState();
  expect(profile).toMatchObject({ token: 'T', currentUserId: 7, loadingUpdateAvatar: false });
  expect(Object.values(cache.jsonPreviewLink)).toEqual([{ loading: false }]);
  expect(setting.userColorScheme).toBeNull();
});

test.each([
  ['a broken slice', record({ profile: { token: 'T' } }, { cache: '{"broken' }), 'T'],
  ['a slice of another kind', record({ profile: { token: 'T' }, cache: [] }), 'T'],
  ['a member of another kind', record({ profile: { token: 'T' }, cache: { jsonPreviewLink: null } }), 'T'],
  ['a record that is no JSON', 'rubbish', ''],
])('%s takes nothing else with it', async (_name, stored, token) => {
  mockValues.set('tavuro-persist', stored);
  const { store, persistor } = await launch();
  expect(persistor.getState().bootstrapped).toBe(true);
  expect(store.getState().profile.token).toBe(token);
  expect(store.getState().cache.jsonPreviewLink).toEqual({});
});

test('state of an older layout is purged and the app restarted, a first installation is not', async () => {
  await end(await launch());
  expect(mockRestart).not.toHaveBeenCalled();
  expect(mockValues.get('reducerVersion')).toBe('2.0');

  mockValues.set('reducerVersion', '1.0');
  mockValues.set('tavuro-persist', record({ profile: { token: 'old' } }));
  mockValues.set('persist:settingPersist', '{}');
  const { store } = await launch();
  store.dispatch({ type: 'startup/setShowOnboarding', payload: false });
  await settle();
  expect(mockRestart).toHaveBeenCalledTimes(1);
  expect([...mockValues]).toEqual([['reducerVersion', '2.0']]);
});

test('what cannot be read is not written over, and is there again at the next launch', async () => {
  const stored = record({ profile: { token: 'T' } });
  mockValues.set('tavuro-persist', stored);
  const getItem = jest.spyOn(mockStorage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const first = await launch();
  first.store.dispatch({ type: 'startup/setShowOnboarding', payload: false });
  await end(first);
  getItem.mockRestore();
  expect([...mockValues]).toEqual([['tavuro-persist', stored]]);
  expect((await launch()).store.getState().profile.token).toBe('T');
});
