import type { Notification } from 'expo-notifications';

import { toNotice } from './notice';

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
