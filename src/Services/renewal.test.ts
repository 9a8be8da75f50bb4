import { setAppFlashHost } from '@/Utils/flashMessage';

import { startRenewal } from './renewal';
import { AuthServiceApi, setToken } from './rest';
import { connectSession, session } from './session';

jest.mock('./rest', () => ({ AuthServiceApi: { renewToken: jest.fn() }, setToken: jest.fn() }));
jest.mock('@/Device/notifications', () => ({ notifications: { getToken: async () => 'push' } }));

const newTokens = { accessToken: 'new', refreshToken: 'R2' };
const renewToken = jest.mocked(AuthServiceApi.renewToken);
const signOut = jest.fn();
let tokens: { token: string; refreshToken: string };

setAppFlashHost(() => undefined);
startRenewal();
connectSession({
  getTokens: () => tokens,
  getLanguage: () => 'en',
  saveTokens: ({ accessToken, refreshToken }) => (tokens = { token: accessToken, refreshToken }),
  signOut,
});

beforeEach(() => {
  tokens = { token: 'old', refreshToken: 'R1' };
  jest.clearAllMocks();
});

test.each([
  ['no answer', undefined, 0],
  ['a fault of the service', 503, 0],
  ['too many requests', 429, 0],
  ['a refusal', 401, 1],
])('%s: status %s, %i log-outs', async (_name, status, logOuts) => {
  renewToken.mockResolvedValue({ ok: false, status });
  expect(await session.renew()).toBeNull();
  expect(signOut).toHaveBeenCalledTimes(logOuts);
});

test('a session without a refresh token ends as one that is refused; a guest has none to end', async () => {
  tokens = { token: 'old', refreshToken: '' };
  expect(await session.renew()).toBeNull();
  expect(signOut).toHaveBeenCalledTimes(1);
  tokens = { token: '', refreshToken: '' };
  await session.renew();
  expect([signOut, renewToken].map(({ mock }) => mock.calls.length)).toEqual([1, 0]);
});

test('new tokens reach all clients, unless somebody else has signed in meanwhile', async () => {
  renewToken.mockResolvedValue({ ok: true, status: 200, data: newTokens });
  expect(await session.renew()).toBe('new');
  expect(tokens).toEqual({ token: 'new', refreshToken: 'R2' });
  expect(setToken).toHaveBeenCalledWith('new');

  const next = { token: 'next', refreshToken: 'of the next user' };
  const renewal = session.renew();
  tokens = next;
  expect(await renewal).toBeNull();
  expect(tokens).toBe(next);
});
