import type { Action } from '@reduxjs/toolkit';

import type { UploadRequest } from '@/Device/upload/types';

import { ProfileActions } from './Profile/actions';
import type { RootState } from './reducers';
import { until } from './until';

type Services = Awaited<ReturnType<typeof import('../../services/server').startServices>>;
/** How the services can be made more awkward. */
export type Habits = Services['world']['habits'];
type Chat = typeof import('./Message/service').messageService;
type SignIn = (given: { email: string; password: string }) => Promise<{ ok: boolean }>;
type Built = ReturnType<typeof import('./createStore').createStore> & { chat: Chat; signIn: SignIn };

// After a change of the tools the first run compiles the whole app.
jest.setTimeout(120_000);

/** One point, which is all that the service needs to see a picture. */
const PICTURE =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==';

/** What a phone has stored: the next one that is given the same is the same phone, started again. */
type Stored = Map<string, string>;

/** Node has no browser to read and draw files: every file that is sent holds the same picture. */
const replaceDevice = (stored: Stored) => {
  jest.doMock('@/Device/storage', () => ({
    storage: {
      getItem: async (key: string) => stored.get(key) ?? null,
      setItem: async (key: string, text: string) => void stored.set(key, text),
      removeItem: async (key: string) => void stored.delete(key),
    },
  }));
  jest.doMock('@/Device/upload', () => ({
    upload: async ({ url, headers, parts }: UploadRequest) => {
      const { toAnswer, NO_ANSWER } =
        require('@/Device/upload/answer') as typeof import('@/Device/upload/answer');
      const body = new FormData();
      for (const { name, filename, type } of parts)
        body.append(name, new Blob([Buffer.from(PICTURE, 'base64')], { type }), filename);
      const response = await fetch(url, { method: 'POST', headers, body }).catch(() => undefined);
      return response ? toAnswer(response.status, await response.text()) : NO_ANSWER;
    },
  }));
  // It moves views.
  jest.doMock('@/Device/keyboard', () => ({}));
  jest.doMock('@/Device/picture', () => ({
    picture: {
      edit: async (uri: string) => ({ uri, width: 4, height: 3 }),
      size: async () => null,
      preload: async () => undefined,
    },
  }));
};

/** Each app has modules of its own: its store, its session, its storage. */
const launch = async (address: string, stored: Stored) => {
  process.env.EXPO_PUBLIC_SERVICES = address;
  replaceDevice(stored);
  let app!: Built;
  await jest.isolateModulesAsync(async () => {
    const built = (require('./createStore') as typeof import('./createStore')).createStore();
    await built.startEffects();
    await until(() => built.persistor.getState().bootstrapped);
    const { messageService } = require('./Message/service') as typeof import('./Message/service');
    const { describeDevice } =
      require('@/Services/describeDevice') as typeof import('@/Services/describeDevice');
    const { AuthServiceApi } = require('@/Services/rest') as typeof import('@/Services/rest');
    const signIn: SignIn = async (given) => {
      const reply = await AuthServiceApi.login({ ...given, ...(await describeDevice()), language: 'vi' });
      if (reply.ok) {
        const { accessToken: token, ...session } = reply.data;
        built.store.dispatch(ProfileActions.login({ token, ...session }));
      }
      return reply;
    };
    app = { ...built, chat: messageService, signIn };
  });
  return app;
};

const toPhone = ({ store, chat, persistor, signIn }: Built) => ({
  /** For what is drawn. */
  store,
  /** Not connected yet. */
  chat,
  /** As the log-in screen does it; `open` with a user needs no password. */
  signIn,
  /** Writes what is still to be stored, as when the user leaves the app. */
  leave: () => persistor.flush(),
  dispatch: store.dispatch,
  read: <Value>(selector: (state: RootState) => Value) => selector(store.getState()),
  /** Sends a request and waits for its end: gives what its callback gets, fails as it does. */
  ask: (request: Action & { payload?: object }) =>
    new Promise<unknown>((resolve, reject) => {
      const callback = (error?: unknown, answer?: unknown) => (error ? reject(error) : resolve(answer));
      store.dispatch({ ...request, payload: { ...request.payload, callback } });
    }),
});
export type Phone = ReturnType<typeof toPhone>;

/**
 * A test of the app's own store in front of the local services, with a world of its own: look into
 * `services.world`, and put something in the way with `services.world.obstruct`. `open` starts one more phone,
 * signed in as that user or as whoever `stored` names, else as a guest.
 */
export const inWorld =
  (run: (services: Services, open: (userId?: number, stored?: Stored) => Promise<Phone>) => Promise<void>) =>
  async () => {
    const { startServices } = require('../../services/server') as typeof import('../../services/server');
    const services = await startServices();
    const apps: Built[] = [];
    const open = async (userId?: number, stored: Stored = new Map()) => {
      const app = await launch(services.address, stored);
      apps.push(app);
      if (userId) {
        const { accessToken: token, ...session } = services.world.signIn(userId);
        app.store.dispatch(ProfileActions.login({ token, ...session }));
      }
      return toPhone(app);
    };
    try {
      await run(services, open);
    } finally {
      for (const { persistor, chat } of apps) {
        persistor.pause();
        chat.clearSocket();
      }
      await services.close();
    }
  };
