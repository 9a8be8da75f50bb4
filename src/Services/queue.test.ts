import { lifecycle } from '@/Device/lifecycle';

import { queueService } from './queue';

jest.mock('@/Device/lifecycle', () => ({ lifecycle: { onState: jest.fn() } }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const events: string[] = [];
const addJob = (name: string, duration: number, fails = false) =>
  queueService.addJob(async () => {
    events.push(`${name} starts`);
    await new Promise((resolve) => setTimeout(resolve, duration));
    events.push(`${name} ends`);
    if (fails) throw new Error(name);
  });

test('jobs start after a burst and run one by one, past a failed one and with late ones', async () => {
  addJob('first', 1000, true);
  await jest.advanceTimersByTimeAsync(600);
  addJob('second', 10);
  await jest.advanceTimersByTimeAsync(600);
  expect(events).toEqual([]);

  await jest.advanceTimersByTimeAsync(100);
  expect(events).toEqual(['first starts']);
  addJob('late', 10);
  await jest.advanceTimersByTimeAsync(900);
  expect(events).toEqual(['first starts']);

  await jest.advanceTimersByTimeAsync(200);
  const inOrder = ['first starts', 'first ends', 'second starts', 'second ends', 'late starts', 'late ends'];
  expect(events).toEqual(inOrder);
});

test('what waits goes out at once when the user leaves the app: its timers stop there', async () => {
  events.length = 0;
  addJob('written', 10);
  jest.mocked(lifecycle.onState).mock.calls[0][0]('background');
  expect(events).toEqual(['written starts']);
  await jest.advanceTimersByTimeAsync(2000);
  expect(events).toEqual(['written starts', 'written ends']);
});
