import { describeDevice } from './describeDevice';
import { AuthServiceApi } from './rest';
import { session } from './session';

jest.mock('@/Device/notifications', () => ({ notifications: { getToken: async () => 'phone' } }));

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
