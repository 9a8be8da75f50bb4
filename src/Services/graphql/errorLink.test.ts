import { ApolloClient, ApolloLink, gql, InMemoryCache } from '@apollo/client';
import { of } from 'rxjs';

import { setAppFlashHost } from '@/Utils/flashMessage';
import { setStoreHandle } from '@/Utils/storeHandle';

import { AuthService } from '../logout';
import { connectSession, setRenewal } from '../session';
import { errorLink } from './errorLink';
import { headerLink } from './headerLink';

jest.mock('@/Device/notifications', () => ({ notifications: {} }));
const mockNavigate = jest.fn();
jest.mock('@/Navigation/service', () => ({
  ROUTE_NAME: jest.requireActual('@/Navigation/service/routeNames').ROUTE_NAME,
  getCurrentRoute: () => ({ name: 'HOME' }),
  navigate: (...given: unknown[]) => mockNavigate(...given),
}));

const profile = { token: 'old', currentUserId: 1 };
const banners: unknown[] = [];
const sent: string[] = [];
const logout = jest.fn();

setStoreHandle({ getState: () => ({ profile }), dispatch: () => undefined });
connectSession({
  getTokens: () => ({ ...profile, refreshToken: 'R' }),
  getLanguage: () => 'en',
  saveTokens: () => undefined,
  signOut: () => undefined,
});
setAppFlashHost((banner) => banners.push(banner.message));

/** A service that knows one token; `code` is what it says to a request that carries it. */
const createClient = (code?: string, statusCode?: number, meanwhile = () => {}) => {
  const service = new ApolloLink((operation) => {
    meanwhile();
    const { authorization } = operation.getContext().headers;
    sent.push(`${operation.operationName} ${authorization}`);
    const message = authorization === 'Bearer old' ? 'EXPIRED_ACCESS_TOKEN' : code;
    const extensions = { exception: { meta: { statusCode: message === code ? statusCode : 401 } } };
    return of(message ? { errors: [{ message, extensions }], data: null } : { data: { a: 1 } });
  });
  return new ApolloClient({
    link: ApolloLink.from([headerLink, errorLink, service]),
    cache: new InMemoryCache(),
    defaultOptions: { query: { fetchPolicy: 'network-only' } },
  });
};
const ask = (client: ApolloClient, name: string) =>
  client.query({ query: gql(`query ${name} { a }`) }).then(
    ({ data }) => data,
    (error: Error) => error.message,
  );

// The login screen is opened well after the answer: that wait must not outlive the tests.
jest.useFakeTimers();
beforeEach(() => {
  jest.clearAllTimers();
  Object.assign(profile, { token: 'old', currentUserId: 1 });
  for (const list of [banners, sent]) list.length = 0;
  logout.mockClear();
  AuthService.logout = logout;
});

test('one renewal serves all who wait, operations with silenced messages too', async () => {
  const renew = jest.fn(async () => (profile.token = 'new'));
  setRenewal(renew);
  const client = createClient();
  const answers = await Promise.all(['getThings', 'getProfile', 'getMore'].map((name) => ask(client, name)));
  expect(answers).toEqual([{ a: 1 }, { a: 1 }, { a: 1 }]);
  expect(renew).toHaveBeenCalledTimes(1);
  expect(sent.filter((request) => request.endsWith('Bearer new'))).toHaveLength(3);
  expect(banners).toEqual([]);
});

test('without a renewal every caller gets the error, and nobody is signed out here', async () => {
  setRenewal(async () => null);
  expect(await ask(createClient(), 'getThings')).toBe('EXPIRED_ACCESS_TOKEN');
  expect(logout).not.toHaveBeenCalled();
});

test('a request of the former user is not repeated as the next one', async () => {
  setRenewal(async () => {
    profile.currentUserId = 2;
    return (profile.token = 'next');
  });
  expect(await ask(createClient(), 'writeThing')).toBe('EXPIRED_ACCESS_TOKEN');
  expect(sent).toHaveLength(1);
});

test('the next user hears nothing of what the former one is refused', async () => {
  profile.token = 'good';
  const changeUser = () => void (profile.currentUserId = 2);
  expect(await ask(createClient('DUPLICATE_EMAIL', undefined, changeUser), 'getThings')).toBe(
    'DUPLICATE_EMAIL',
  );
  expect(banners).toEqual([]);
});

test.each([
  ['getThings', 'DUPLICATE_EMAIL', undefined, 1, 0],
  ['getProfile', 'DUPLICATE_EMAIL', undefined, 0, 0],
  ['createMyLocation', 'LIMIT_DISTANCE_SIZE', undefined, 0, 0],
  ['getThings', 'INVALID_TOKEN', 401, 0, 1],
  ['getThings', 'INVALID_TOKEN', undefined, 1, 1],
  ['getThings', 'ACCOUNT_HAS_BEEN_BLOCKED', 401, 0, 1],
  ['getLocationsByIdWithType', 'ACCOUNT_HAS_BEEN_BLOCKED', 401, 0, 1],
])('%s refused with %s (%s): %i banners, %i log-outs', async (name, code, status, shown, left) => {
  profile.token = 'good';
  expect(await ask(createClient(code, status), name)).toBe(code);
  expect([banners.length, logout.mock.calls.length]).toEqual([shown, left]);
});

test.each([
  ['', 1],
  ['of the next user', 0],
])(
  'the log-in screen opens after an invalid session, not over whoever has signed in: "%s"',
  async (token, opened) => {
    profile.token = 'good';
    await ask(createClient('INVALID_TOKEN', 401), 'getThings');
    mockNavigate.mockClear();
    profile.token = token;
    jest.runOnlyPendingTimers();
    expect(mockNavigate).toHaveBeenCalledTimes(opened);
  },
);
