import { queueService } from './queue';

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
