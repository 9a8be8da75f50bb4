import { MESSAGE_STATUS } from '@/Config/messages';
import type { Storage } from '@/Device/storage/types';
import { getCurrentUserIdFromAsyncStore, getTokenFromAsyncStore } from '@/Utils/storedState';

import { until } from './until';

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

type App = ReturnType<typeof import('./createStore').createStore>;
const running = new Set<App>();

/** The app's store as a new launch makes it: what is stored is still on its way. */
const start = () => {
  let built: App;
  jest.isolateModules(() => {
    built = require('./createStore').createStore();
  });
  running.add(built!);
  return built!;
};
const untilRestored = ({ persistor }: App) => until(() => persistor.getState().bootstrapped);
const launch = async () => {
  const app = start();
  await untilRestored(app);
  return app;
};
const end = async (app: App) => {
  running.delete(app);
  await app.persistor.flush();
  app.persistor.pause();
};
// What one leaves behind must not write into the next test.
afterEach(() => Promise.all([...running].map(end)));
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

test('a session survives a launch without what was on its way, and can be read without the store', async () => {
  const first = await launch();
  first.store.dispatch({
    type: 'Profile/login',
    payload: { token: 'T', refreshToken: 'R', currentUser: { id: 7, name: 'Linh' }, isSetPassword: true },
  });
  first.store.dispatch({ type: 'Profile/updateProfileRequest', payload: { data: { avatar: {} } } });
  first.store.dispatch({ type: 'Follow/followUser', payload: { followingId: 8, userId: 7 } });
  first.store.dispatch({ type: 'Cache/getPreviewLinkRequest', payload: { url: 'https://tavuro.test' } });
  first.store.dispatch({ type: 'Cache/updateMessageKeyboardHeight', payload: { keyboardHeight: 291 } });
  first.store.dispatch({ type: 'Setting/updateColorScheme', payload: { colorSchemeName: null } });
  await end(first);

  expect([await getTokenFromAsyncStore(), await getCurrentUserIdFromAsyncStore()]).toEqual(['T', 7]);

  const { profile, setting, cache } = (await launch()).store.getState();
  expect(profile).toMatchObject({
    token: 'T',
    currentUserId: 7,
    loadingUpdateAvatar: false,
    earlyFollows: {},
  });
  expect(Object.values(cache.jsonPreviewLink)).toEqual([{ loading: false }]);
  expect(cache.messageKeyboardHeight).toBe(291);
  expect(setting.userColorScheme).toBeNull();
});

test('unfinished comments survive a launch, without photos whose files may be gone, and go with their writer', async () => {
  const first = await launch();
  first.store.dispatch(login(1, 'T'));
  const [picked, kept] = [{ uri: 'file:///photo.jpg' }, { id: 5, url: 'https://tavuro.test/5' }];
  const keep = (postId: number, image: object) =>
    first.store.dispatch({
      type: 'CommentStore/keepDraft',
      payload: { postId, draft: { content: 'Đẹp', image } },
    });
  keep(1, picked);
  keep(2, kept);
  const draft = { price: '12.000', currencyId: '1', content: 'Rẻ', image: null };
  first.store.dispatch({ type: 'Goods/keepCommentDraft', payload: { goodsId: 3, draft } });
  await end(first);

  const second = await launch();
  const { commentStore, goods } = second.store.getState();
  expect(commentStore.draftJson).toEqual({ 1: { content: 'Đẹp' }, 2: { content: 'Đẹp', image: kept } });
  expect(goods.commentDraftJson).toEqual({ 3: draft });
  second.store.dispatch({ type: 'Profile/logout' });
  await end(second);
  expect([...mockValues.values()].join()).not.toMatch(/Đẹp|Rẻ/);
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
  const { store, persistor } = start();
  store.dispatch({ type: 'startup/setShowOnboarding', payload: false });
  await until(() => mockRestart.mock.calls.length > 0);
  await persistor.flush();
  expect(mockRestart).toHaveBeenCalledTimes(1);
  expect([...mockValues]).toEqual([['reducerVersion', '2.0']]);
});

test('what cannot be read is not written over, and is there again at the next launch', async () => {
  const stored = record({ profile: { token: 'T' } });
  mockValues.set('tavuro-persist', stored);
  const read = mockStorage.getItem;
  let locked = 'tavuro-persist';
  const getItem = jest
    .spyOn(mockStorage, 'getItem')
    .mockImplementation(async (key) => (key === locked ? Promise.reject(new Error('locked')) : read(key)));
  const first = await launch();
  first.store.dispatch({ type: 'startup/setShowOnboarding', payload: false });
  await end(first);
  expect(mockValues.get('tavuro-persist')).toBe(stored);

  // The layout's version alone takes nothing else with it.
  locked = 'reducerVersion';
  expect((await launch()).store.getState().profile.token).toBe('T');
  getItem.mockRestore();
});

const login = (id: number, token: string) => ({
  type: 'Profile/login',
  payload: { token, refreshToken: `refresh ${token}`, currentUser: { id }, isSetPassword: true },
});
const device = () => [...mockValues.values()].join();

test.each([
  ['the same user finds all again', 1, 'Đẹp'],
  ['somebody else finds nothing of it', 2, undefined],
])('when the record that names the user was lost, %s', async (_name, next, found) => {
  const first = await launch();
  first.store.dispatch(login(1, 'T'));
  first.store.dispatch({ type: 'TextDraft/keepText', payload: { key: 'review', text: 'Đẹp' } });
  await end(first);
  mockValues.delete('tavuro-persist');

  const second = await launch();
  second.store.dispatch(login(next, 'T2'));
  expect(second.store.getState().textDraft.textJson.review).toBe(found);
  await end(second);
  expect(device().includes('Đẹp')).toBe(!!found);
});

test.each([
  ['has room again once the old state is gone', () => true],
  ['has no room at all', () => false],
])('log-out takes the tokens off a full storage that %s', async (_name, hasRoom) => {
  const { store, persistor } = await launch();
  store.dispatch(login(1, 'secret'));
  await until(() => device().includes('secret'));
  const setItem = jest.spyOn(mockStorage, 'setItem').mockImplementation(async (key, text) => {
    if (mockValues.has(key) || !hasRoom()) throw new Error('full');
    mockValues.set(key, text);
  });
  const reported = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  store.dispatch({ type: 'Profile/logout' });
  await until(() => !device().includes('secret'));
  await persistor.flush();
  expect(mockValues.has('tavuro-persist')).toBe(hasRoom());
  setItem.mockRestore();
  reported.mockRestore();
});

test.each([
  ['comes late', start, async (answer: Promise<void>) => answer],
  ['cannot be read', launch, async () => Promise.reject(new Error('locked'))],
])('stored state that %s gives way to whoever has signed in meanwhile', async (_name, open, delay) => {
  mockValues.set('tavuro-persist', record({ profile: { token: 'former', currentUserId: 1 } }));
  mockValues.set('persist:messagePersist', record({ unreadTotal: 5 }));
  let answer!: () => void;
  const storageAnswers = new Promise<void>((resolve) => (answer = resolve));
  const getItem = jest.spyOn(mockStorage, 'getItem').mockImplementation(async (key) => {
    if (key !== 'reducerVersion') await delay(storageAnswers);
    return mockValues.get(key) ?? null;
  });
  const first = await open();
  first.store.dispatch(login(2, 'new'));
  answer();
  await untilRestored(first);
  expect(first.store.getState().profile).toMatchObject({ token: 'new', currentUserId: 2 });
  await end(first);
  getItem.mockRestore();
  const { profile, message } = (await launch()).store.getState();
  expect([profile.token, profile.currentUserId, message.unreadTotal]).toEqual(['new', 2, 0]);
  expect(device()).not.toContain('former');
});

test('what was chosen before a slow storage answered stays, and the rest of the stored state comes', async () => {
  mockValues.set(
    'persist:settingPersist',
    record({ userColorScheme: 'dark', locationDetailSwipeGuideVisible: false }),
  );
  mockValues.set('tavuro-persist', record({ startup: { showOnboarding: false, renderedFirstTime: false } }));
  let answer!: () => void;
  const storageAnswers = new Promise<void>((resolve) => (answer = resolve));
  const getItem = jest.spyOn(mockStorage, 'getItem').mockImplementation(async (key) => {
    await storageAnswers;
    return mockValues.get(key) ?? null;
  });
  const app = start();
  const { store } = app;
  store.dispatch({ type: 'Setting/updateColorScheme', payload: { colorSchemeName: null } });
  store.dispatch({ type: 'startup/setRenderedFirstTime', payload: true });
  answer();
  await untilRestored(app);
  getItem.mockRestore();
  const { setting, startup } = store.getState();
  expect(setting).toMatchObject({ userColorScheme: null, locationDetailSwipeGuideVisible: false });
  expect(startup).toMatchObject({ showOnboarding: false, renderedFirstTime: true });
});

test('a stored feed that is no list does not hold up the start', async () => {
  mockValues.set(
    'persist:communityPersist',
    record({ reviewPostList: { id: 1 }, sharePlanPostList: [{ id: 2 }] }),
  );
  const { store, persistor } = await launch();
  expect(persistor.getState().bootstrapped).toBe(true);
  expect(store.getState().community).toMatchObject({ reviewPostList: [], sharePlanPostList: [{ id: 2 }] });
});

test('of thousands of users met in lists the user and the newest are stored', async () => {
  const first = await launch();
  first.store.dispatch(login(9_999_999, 'T'));
  for (let page = 0; page < 20; page += 1) {
    const users = Array.from({ length: 100 }, (_, place) => ({ id: 5000 - page * 100 - place, name: 'Nam' }));
    first.store.dispatch({ type: 'Profile/addUsers', payload: { users } });
    await first.persistor.flush();
  }
  await end(first);
  const users = Object.keys((await launch()).store.getState().profile.objectUsers).map(Number);
  expect([users.length, users[0], users.at(-1)]).toEqual([300, 3001, 9_999_999]);
});

test('what is being written remembers that its picked files are gone', async () => {
  const first = await launch();
  const medias = [{ id: 1, url: 'https://a.b/kept.jpg' }, { uri: 'file:///picked.jpg' }];
  first.store.dispatch({ type: 'PostDraft/keepDraft', payload: { key: 'a', draft: { medias } } });
  first.store.dispatch({ type: 'TextDraft/keepForm', payload: { key: 'a', draft: { medias } } });
  await end(first);
  const { postDraft, textDraft } = (await launch()).store.getState();
  const lost = { medias: [medias[0]], hasLostMedias: true };
  expect([postDraft.draftJson.a, textDraft.formJson.a]).toEqual([lost, lost]);
});

test('suggestions never outlive their places, of which only the newest are stored', async () => {
  const first = await launch();
  for (let id = 1; id <= 30; id += 1) {
    const places = Array.from({ length: 10 }, (_, place) => ({ id: 1000 - id * 10 + place, name: 'Quán' }));
    const data = {
      locationList: places,
      locationJson: Object.fromEntries(places.map((one) => [one.id, one])),
    };
    const payload = { type: 'FOOD', id, data };
    first.store.dispatch({ type: 'Location/getTopSuggestionLocationSuccess', payload });
  }
  await end(first);
  const { location, locationStore } = (await launch()).store.getState();
  const suggested = Object.values<{ id: number }[]>(location.topSuggestionLocationJson.FOOD).flat();
  expect(suggested).toHaveLength(100);
  expect(suggested.every(({ id }) => id in locationStore.locationJson.FOOD)).toBe(true);
});

test('the posts of a reader who pages on are written seldom, those that the next launch opens with soon', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'], advanceTimers: true });
  const { store, persistor } = await launch();
  const read = (id: number) =>
    store.dispatch({
      type: 'Post/importDataPostJson',
      payload: { data: { [id]: { id, content: `No. ${id}` } } },
    });
  const isStoredAfter = async (seconds: number, id: number) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return !!mockValues.get('persist:postPersist')?.includes(`No. ${id}`);
  };
  read(1);
  const payload = { firstPage: true, data: [{ id: 1 }] };
  store.dispatch({ type: 'Community/getExperiencePostListSuccess', payload });
  expect(await isStoredAfter(1, 1)).toBe(true);
  await jest.advanceTimersByTimeAsync(20_000);

  read(2);
  expect([await isStoredAfter(5, 2), await isStoredAfter(6, 2)]).toEqual([false, true]);
  read(3);
  // As the app does when it is left.
  void persistor.flush();
  expect(await isStoredAfter(0, 3)).toBe(true);
  jest.useRealTimers();
});

test('what others write in the chat is stored seldom, what the user has written within a second', async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'], advanceTimers: true });
  const { store } = await launch();
  const say = (id: string, status: string) =>
    store.dispatch({
      type: 'Message/updateOrSaveMessage',
      payload: { targetMessage: { id, hash: id, status, conversationCode: 'pair-1-2', message: id } },
    });
  const isStoredAfter = async (seconds: number, text: string) => {
    await jest.advanceTimersByTimeAsync(seconds * 1000);
    return !!mockValues.get('persist:messagePersist')?.includes(text);
  };
  await jest.advanceTimersByTimeAsync(20_000);
  say('theirs', MESSAGE_STATUS.SENT);
  expect([await isStoredAfter(2, 'theirs'), await isStoredAfter(8, 'theirs')]).toEqual([false, true]);
  say('mine', MESSAGE_STATUS.IN_QUEUE);
  expect(await isStoredAfter(1, 'mine')).toBe(true);
  store.dispatch({
    type: 'Message/backupInputRequest',
    payload: { conversationCode: 'pair-1-2', backupInput: { text: 'a draft' } },
  });
  expect(await isStoredAfter(1, 'a draft')).toBe(true);

  // Many that go out one after another do not write the whole record each time.
  const write = jest.spyOn(mockStorage, 'setItem');
  for (let count = 0; count < 30; count += 1) {
    say(`${count}`, MESSAGE_STATUS.IN_QUEUE);
    await jest.advanceTimersByTimeAsync(100);
  }
  expect(write.mock.calls.length).toBeLessThan(10);
  write.mockRestore();
  jest.useRealTimers();
});
