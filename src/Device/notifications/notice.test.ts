import type { Notification } from 'expo-notifications';

import { fromPush, toNotice } from './notice';

const arrived = (trigger: unknown, data?: Record<string, unknown>) =>
  ({
    request: { identifier: '7', content: { title: 'Linh', subtitle: null, body: 'Hello', data }, trigger },
  }) as unknown as Notification;

test.each([
  [
    'a push on iOS',
    arrived({ type: 'push', payload: { aps: { alert: 'Hello' }, countNew: 7, message: '{"id":1}' } }),
    { data: { countNew: '7', message: '{"id":1}' }, isRemote: true },
  ],
  [
    'a push on Android',
    arrived({
      type: 'push',
      remoteMessage: { data: { countNew: '7' }, notification: { imageUrl: 'https://tavuro.test/a.jpg' } },
    }),
    { data: { countNew: '7' }, isRemote: true, image: 'https://tavuro.test/a.jpg' },
  ],
  ['a local notice', arrived(null, { data: '{}' }), { data: { data: '{}' }, isRemote: false }],
  [
    'a push that Android has shown by itself',
    {
      request: {
        ...arrived(null, {}).request,
        identifier: 'expo-notifications://foreign_notifications?tag=message%201&id=0',
      },
    } as Notification,
    { id: 'message 1', isRemote: true },
  ],
])('%s keeps its own data', (_, notification, expected) => {
  expect(toNotice(notification)).toMatchObject({ id: '7', title: 'Linh', body: 'Hello', ...expected });
});

test('a push that carries data alone has no texts, so that nothing of it is shown', () => {
  // iOS reads a number where the server has sent one.
  const notice = fromPush({ messageId: '9', data: { message: '{"id":1}', countNew: 7 as never } });
  expect(notice).toMatchObject({ id: '9', data: { message: '{"id":1}', countNew: '7' }, isRemote: true });
  expect([notice.title, notice.body]).toEqual([undefined, undefined]);
});

test('a push with words keeps them and its picture', () =>
  expect(
    fromPush({
      notification: { title: 'Linh', body: 'Hello', ios: { subtitle: 'Hue' } },
      data: { picture: 'https://tavuro.test/a.jpg' },
    }),
  ).toMatchObject({ title: 'Linh', subtitle: 'Hue', body: 'Hello', image: 'https://tavuro.test/a.jpg' }));
