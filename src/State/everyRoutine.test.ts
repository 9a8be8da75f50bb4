/*
 * Sends the request of each routine that the root saga spawns, against services that answer,
 * refuse, break off or hang. `start` builds a signed-in store over one such service and counts
 * what is sent. Afterwards no flag may be up and each callback must have come once; a log-out in
 * between must leave the same state as one without any request. Routines that an answering service
 * did not bring to a success gather in `untried`, which the last test expects to be empty.
 */
import type { DocumentNode } from 'graphql';

import { uploadMedia } from '@/Services/media/upload';

import { LocationActions } from './Location';
import { MyLocationActions } from './MyLocation';
import { ContributeActions } from './Contribute';
import { answerOf, requestLike } from './plausible';
import { GoodsActions } from './Goods';
import { PostActions } from './Post';
import { ProfileActions } from './Profile';
import type { Routine } from './routine';
import { root } from './routines';
import { later, settle, startStore } from './testStore';

jest.mock('@/Services/media/upload', () => ({ uploadMedia: jest.fn() }));
// The photo library answers, fails and hangs like a service.
jest.mock('@/Device/library', () => ({
  library: {
    // Goes through the global `fetch` that `start` replaces, so asking for permission counts as
    // sent. Any response grants it, also one with status 400; only a rejection refuses.
    requestPermission: () => fetch('library').then(() => ({ granted: true, accessLevel: 'all' })),
    listAlbums: async () => [],
    queryAssets: async () => ({ assets: [], totalCount: 0 }),
  },
}));

type Spawned = { payload: { args: unknown[] } };
/**
 * Takes just the first effect of the root saga and runs nothing, so no client is needed. Its
 * payload lists the spawned effects; those whose second argument is no routine drop out below.
 */
const spawned = root(undefined as never).next().value as unknown as { payload: Spawned[] };
const types = spawned.payload.flatMap(({ payload }) => (payload.args[1] as Routine)?.request.type ?? []);

type Send = { query?: DocumentNode; mutation?: DocumentNode };
type Service = {
  graphql: (document: DocumentNode) => Promise<unknown>;
  rest: () => Promise<Response>;
  upload: () => Promise<unknown>;
};
const answers = (body: unknown, ok = true) => ({ ok, status: ok ? 200 : 400, json: () => body });

const refuse = async () => {
  throw new Error('refused');
};
const services: Record<string, Service> = {
  'is answered': {
    graphql: async (document) => ({ data: answerOf(document) }),
    rest: async () => new Response('[]'),
    upload: async () => answers([{ id: 1 }]),
  },
  'is answered with records without their lists': {
    graphql: async (document) => ({ data: answerOf(document, { hasLists: false }) }),
    rest: async () => new Response('[]'),
    upload: async () => answers([{ id: 1 }]),
  },
  'is refused': {
    graphql: refuse,
    rest: async () => new Response('{"message":"refused"}', { status: 400 }),
    upload: async () => answers({ message: 'refused' }, false),
  },
  'is cut off': {
    // Resolves, but without the member that was asked for, while the other two throw.
    graphql: async () => ({ data: {} }),
    rest: refuse,
    upload: refuse,
  },
};

/** Requests whose members their names do not tell. */
const given: Record<string, object> = {
  [LocationActions.getLocationRequest.type]: { type: 'SAVED' },
  [LocationActions.getTopSuggestionLocationRequest.type]: { type: 'WHERE' },
  [MyLocationActions.createMyLocationRequest.type]: { myCoordinate: { latitude: 16, longitude: 108 } },
  [ContributeActions.getContributeByTypeRequest.type]: { type: 'FOOD' },
  [ProfileActions.login.type]: { currentUser: { id: 1 } },
  [GoodsActions.createCommentForGoodsRequest.type]: { previewData: { id: 1, status: 'POSTING' } },
  [PostActions.createShareMyMapPostRequest.type]: { medias: [{ resourceType: 'IMAGE' }] },
};

/** Routines that did not get as far as a success. Give a new one what it needs in `given`. */
const untried: string[] = [];
/**
 * Runs on across all tests of the file, so a test compares it with the value from before its own
 * requests.
 */
let sent = 0;
const start = ({ graphql, rest, upload }: Service) => {
  const count = <Given extends unknown[], Answer>(answer: (...given: Given) => Answer) =>
    jest.fn((...given: Given) => {
      sent += 1;
      return answer(...given);
    });
  const send = count(({ query, mutation }: Send) => graphql((query ?? mutation)!));
  jest.spyOn(globalThis, 'fetch').mockImplementation(count(rest));
  jest.mocked(uploadMedia).mockImplementation(count(upload) as never);
  const store = startStore({}, { query: send, mutate: send });
  store.dispatch(
    ProfileActions.login({ token: 'T', refreshToken: 'R', currentUser: { id: 1 }, isSetPassword: true }),
  );
  return store;
};
/** The state after the log-out of a user who has done nothing. */
let emptied: unknown;
// Services hang here, so nothing but the sign-in and the log-out can shape this state.
beforeAll(async () => {
  const pending = () => new Promise<never>(() => undefined);
  const store = start({ graphql: pending, rest: pending, upload: pending });
  await settle();
  store.dispatch(ProfileActions.logout());
  await settle();
  emptied = store.getState();
});

/**
 * Routines may send one request after another, and a single turn may not reach their end.
 */
const settleAll = async () => {
  for (let turn = 0; turn < 10; turn += 1) await settle();
};

/** What still says that something is on its way. */
const findBusy = (value: unknown, path = ''): string[] => {
  // The whole path is searched, so `.voucher.sameVoucherLoadingJson.7` is found by its parent's
  // name. Other members may be true, such as `shouldShowModalNotification`.
  if (value === true) return /loading|refreshing|updating|deleting/i.test(path) ? [path] : [];
  if (typeof value !== 'object' || value === null) return [];
  // A change left in such a table still waits for answers, so its mere presence counts, whatever
  // its values.
  if (/\.early\w+$/.test(path)) return Object.keys(value).map((key) => `${path}.${key}`);
  return Object.entries(value).flatMap(([name, member]) => findBusy(member, `${path}.${name}`));
};

describe.each(types)('%s', (type) => {
  const ask = (store: ReturnType<typeof start>) => {
    const callback = jest.fn();
    store.dispatch({ type, payload: requestLike({ ...given[type], callback }) });
    return callback;
  };

  test.each(Object.keys(services))(
    '%s, also twice: no flag stays up, each callback comes once',
    async (how) => {
      const store = start(services[how]!);
      // Lets whatever the sign-in has set off finish first, or its requests would be counted as
      // the routine's.
      await settleAll();
      const before = sent;
      // The second request goes out before the first has been answered.
      const callbacks = [ask(store), ask(store)];
      await settleAll();
      const error = String(callbacks[0]!.mock.lastCall?.[0] ?? '');
      // Only an answering service must lead to a success; elsewhere an error is expected. The
      // finding is noted rather than thrown, so that the last test can list all of them together.
      if (how.startsWith('is answered') && (sent === before || error))
        untried.push(`${type} ${how}: ${error}`);
      expect(callbacks.map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
      expect(findBusy(store.getState())).toEqual([]);
    },
  );

  test('is on its way at log-out: it ends there and leaves nothing behind', async () => {
    if (type === ProfileActions.logout.type) return;
    const late = later<never>();
    const pending = () => late.promise;
    const store = start({ graphql: pending, rest: pending, upload: pending });
    const callback = ask(store);
    await settle();
    store.dispatch(ProfileActions.logout());
    await settleAll();
    // No service has answered yet, so this one call comes from the log-out itself.
    expect(callback).toHaveBeenCalledTimes(1);
    expect(store.getState()).toEqual(emptied);
    // Settles the promise only after the checks, so that they see requests still open.
    late.reject(new Error('too late'));
  });
});

// Must stay last: the tests above fill `untried` as they run.
test('each routine was tried with a request that it can send', () => {
  expect(untried).toEqual([]);
});
