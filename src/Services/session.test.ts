import { describeDevice } from './describeDevice';
import { owedLogout } from './owedLogout';
import { AuthServiceApi } from './rest';
import { session } from './session';
import { signIns } from './signIns';

jest.mock('@/Device/notifications', () => ({
  notifications: { getToken: async () => 'phone', turnOff: () => new Promise(() => {}) },
}));

afterEach(() => signIns.end());

test.each([
  ['at once when nobody has left', undefined, 0, undefined],
  ['after a log-out that is still on its way', 3000, 3000, 'ended'],
  ['without one that hangs, which is called off', 60_000, 4000, 'called off'],
])('a sign-in begins %s', async (_name, takes, begins, heard) => {
  jest.useFakeTimers();
  const ends: string[] = [];
  globalThis.fetch = async (_url, options) => {
    await new Promise<void>((resolve, reject) => {
      const end = (word: string, finish: () => void) => () => {
        ends.push(word);
        finish();
      };
      setTimeout(end('ended', resolve), takes);
      options!.signal!.addEventListener('abort', end('called off', reject));
    });
    return new Response('{}');
  };
  if (takes) void session.leave((controller) => AuthServiceApi.logout({ deviceToken: 'phone' }, controller));

  const start = Date.now();
  let began: number | undefined;
  const signIn = describeDevice().then((device) => {
    began = Date.now() - start;
    return device;
  });
  await jest.advanceTimersByTimeAsync(5000);
  expect(await signIn).toMatchObject({ deviceToken: 'phone' });
  expect([began, ends[0]]).toEqual([begins, heard]);
  jest.useRealTimers();
});

test('a push service that does not answer holds up a sign-in only once', async () => {
  jest.useFakeTimers();
  globalThis.fetch = async () => new Response('{}');
  void owedLogout.add();
  const began = jest.fn();
  void describeDevice().then(began);
  await jest.advanceTimersByTimeAsync(3900);
  expect(began).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(200);
  expect(began).toHaveBeenCalled();
  jest.useRealTimers();
});
