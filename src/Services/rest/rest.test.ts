import { LineFailure } from '@/Utils/lineFailure';
import { setStoreHandle } from '@/Utils/storeHandle';
import { connectSession, setRenewal } from '../session';
import { AuthServiceApi, MessageServiceApi, removeToken, setToken } from '.';

jest.mock('@/Config/endpoints', () => ({
  AUTH_SERVICE: 'https://tavuro.test/auth',
  MESSAGES_IP: 'https://tavuro.test/messages',
  OPEN_METEO: 'https://weather.test',
}));

const profile = { currentUserId: 1 as number | null, token: '' };
let requests: { url?: string; authorization?: unknown }[];
let answer: (authorization: unknown) => { status: number; data?: unknown } | 'no network';

globalThis.fetch = async (url, options) => {
  const { Authorization: authorization } = options!.headers as Record<string, string>;
  requests.push({ url: String(url).replace(/^https:..tavuro.test.\w+/, ''), authorization });
  const given = answer(authorization);
  if (given === 'no network') throw new TypeError('Failed to fetch');
  const text = typeof given.data === 'string' ? given.data : JSON.stringify(given.data);
  const type = text?.includes('<') ? 'text/html; charset=utf-8' : 'application/json';
  return new Response(text ?? null, { status: given.status, headers: { 'content-type': type } });
};

beforeEach(() => {
  requests = [];
  answer = () => ({ status: 200, data: [] });
  Object.assign(profile, { currentUserId: 1, token: 'old' });
  setToken('old');
  setStoreHandle({ getState: () => ({ profile }), dispatch: () => undefined });
  connectSession({
    getTokens: () => ({ token: profile.token, refreshToken: 'refresh' }),
    getLanguage: () => 'en',
    saveTokens: () => undefined,
    signOut: () => undefined,
  });
});

describe('an expired token', () => {
  beforeEach(() => {
    answer = (authorization) =>
      authorization === 'Bearer new' ? { status: 200, data: [] } : { status: 401 };
  });

  const renew = jest.fn(async () => {
    profile.token = 'new';
    setToken('new');
    return 'new' as string | null;
  });
  beforeEach(() => {
    renew.mockClear();
    setRenewal(renew);
  });

  test('is renewed once for all requests that met it', async () => {
    const replies = await Promise.all([
      MessageServiceApi.getConversations({}),
      MessageServiceApi.getUnreadMessageTotal(),
      AuthServiceApi.deleteAccount({ password: 'p', deleteMessage: '', deletedKey: [] }, 'old'),
    ]);
    expect(replies.map(({ ok }) => ok)).toEqual([true, true, true]);
    expect(renew).toHaveBeenCalledTimes(1);
    expect(requests).toHaveLength(6);
  });

  test('is replaced without a renewal when another request has renewed it meanwhile', async () => {
    profile.token = 'new';
    expect((await MessageServiceApi.getConversations({})).ok).toBe(true);
    expect(renew).not.toHaveBeenCalled();
  });

  test('does not send the request of one user in the name of the next', async () => {
    answer = () => {
      Object.assign(profile, { currentUserId: 2, token: 'of user 2' });
      return { status: 401 };
    };
    expect((await MessageServiceApi.deleteMessage({ messageId: 'm1' })).ok).toBe(false);
    expect(requests).toHaveLength(1);
  });

  test.each([
    [401, undefined, 2],
    [403, 'EXPIRED_ACCESS_TOKEN', 2],
    [401, 'INVALID_PASSWORD', 1],
  ])('is told by status %i with the code %s: %i requests', async (status, message, times) => {
    answer = (authorization) =>
      authorization === 'Bearer new' ? { status: 200 } : { status, data: message && { error: { message } } };
    await AuthServiceApi.createPassword({ code: '1', newPassword: 'p' });
    expect(requests).toHaveLength(times);
  });

  test('fails the request when there is no new one', async () => {
    renew.mockResolvedValueOnce(null);
    expect(await MessageServiceApi.getConversations({})).toMatchObject({ ok: false, status: 401 });
    expect(requests).toHaveLength(1);
  });

  test('goes out with its own renewal, whose refusal starts no other one', async () => {
    const device = { deviceOs: 'web' as const, deviceOsVersion: '', appVersion: '', timeZone: '' };
    const tokens = { accessToken: 'old', refreshToken: 'refresh' };
    await AuthServiceApi.renewToken({ ...device, ...tokens, deviceToken: '', language: 'en' });
    expect(requests).toEqual([{ url: '/refresh', authorization: 'Bearer old' }]);
    expect(renew).not.toHaveBeenCalled();
  });

  test.each([['OK'], [{ accessToken: 'new' }]])('is not renewed by the answer %j', async (data) => {
    answer = () => ({ status: 200, data });
    const device = { deviceOs: 'web' as const, deviceOsVersion: '', appVersion: '', timeZone: '' };
    const asked = { ...device, accessToken: 'old', refreshToken: 'refresh', deviceToken: '', language: 'en' };
    expect(await AuthServiceApi.renewToken(asked)).toEqual({ ok: false, status: 200 });
  });
});

test.each([
  ['an empty token', () => setToken('')],
  ['a removed token', removeToken],
])('%s leaves requests without the header', async (_, signOut) => {
  signOut();
  await AuthServiceApi.logout({ deviceToken: 'd' });
  await MessageServiceApi.getUnreadMessageTotal();
  expect(requests.map(({ authorization }) => authorization)).toEqual([undefined, undefined]);
});

test('an id from outside stays one segment of the path', async () => {
  await MessageServiceApi.getMessages({ conversationCode: '../user/1?q=#' });
  expect(requests[0]?.url).toMatch(/^\/message\/..%2Fuser%2F1%3Fq%3D%23\?limit=30$/);

  for (const messageId of ['', '.', '..']) {
    expect(await MessageServiceApi.deleteMessage({ messageId })).toEqual({ ok: false });
  }
  expect(requests).toHaveLength(1);
});

const lost = { ok: false, failure: expect.any(LineFailure) };
test.each([
  ['no network', lost],
  [
    { status: 400, data: '{"error":{"message":"INVALID_CODE"}}' },
    { ok: false, status: 400, data: { error: { message: 'INVALID_CODE' } } },
  ],
  [{ status: 204 }, { ok: true, status: 204 }],
  [
    { status: 200, data: 'OK' },
    { ok: true, status: 200 },
  ],
  // The log-in page of a hotel, and the page of a proxy whose service is down.
  [{ status: 200, data: '<!doctype html>' }, lost],
  [
    { status: 502, data: '<html>' },
    { ok: false, status: 502 },
  ],
] as const)('the answer %j becomes a reply', async (given, reply) => {
  answer = () => given;
  expect(await AuthServiceApi.sendVerifyCode({ email: 'a@b.vn', language: 'vi' })).toEqual(reply);
});

test('a fault of our own is no lost line, and an answer that is needed must be there', async () => {
  const circle: Record<string, unknown> = {};
  circle.self = circle;
  const sent = await AuthServiceApi.sendVerifyCode(circle as never);
  expect(sent).toEqual({ ok: false, failure: expect.any(TypeError) });

  answer = () => ({ status: 200, data: 'OK' });
  expect(await AuthServiceApi.checkEmail({ username: 'a@b.vn' })).toEqual({ ok: false, status: 200 });
  // A new account is there, whatever is said of it.
  const account = { name: 'An', email: 'a@b.vn', password: 'matkhau1', language: 'vi' };
  expect(await AuthServiceApi.register(account)).toEqual({ ok: true, status: 200 });
});
