import { notifications } from '.';
import type { Notice } from './types';

type Controls = { push(push: object): void; tap(id: string): void; notices(): Notice[] };
const { dev } = globalThis as unknown as { dev: Controls };

const page = { visibilityState: 'visible', title: 'Tavuro' };
beforeAll(() => void Object.assign(globalThis, { document: page }));

test('an open app gets a push itself, a covered one finds it among the notices and opens it by a press', async () => {
  const seen: string[] = [];
  const note = (where: string) => (notice: Notice) => void seen.push(`${where} ${notice.data.id}`);
  notifications.onBackground(async (notice) => note('background')(notice));
  notifications.onOpened(note('opened'));
  const stop = notifications.onMessage(note('message'));

  dev.push({ notification: { title: 'A' }, data: { id: '1' } });
  page.visibilityState = 'hidden';
  dev.push({ notification: { title: 'B' }, data: { id: '2' } });
  dev.push({ data: { id: '3' } });
  const [shown, ...others] = await notifications.delivered();
  expect(others).toEqual([]);
  dev.tap(shown.id);
  page.visibilityState = 'visible';
  stop();
  dev.push({ data: { id: '4' } });

  expect(seen).toEqual(['message 1', 'background 2', 'background 3', 'opened 2']);
  expect(dev.notices()).toEqual([]);
});

test('the badge stands before the title and goes with the last notice', async () => {
  await notifications.setBadge(3);
  await notifications.setBadge(12);
  expect(page.title).toBe('(12) Tavuro');
  await notifications.setBadge(0);
  expect(page.title).toBe('Tavuro');
});
