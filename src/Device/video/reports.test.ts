import { makeReports } from './reports';
import type { PlayerStatus } from './types';

const idle: PlayerStatus = {
  isLoaded: false,
  isPlaying: false,
  isBuffering: true,
  positionMs: 0,
  durationMs: 0,
  didJustFinish: false,
};

test.each([
  ['loaded', { isLoaded: true }],
  ['failed', { error: 'no such file' }],
])('waiting for a player ends when it has %s, not at an earlier report', async (_name, change) => {
  let status = idle;
  const { report, whenLoaded } = makeReports(() => status);
  const settled = jest.fn();
  const waiting = whenLoaded().then(settled);
  report();
  await Promise.resolve();
  expect(settled).not.toHaveBeenCalled();
  status = { ...idle, ...change };
  report();
  await waiting;
  expect(settled).toHaveBeenCalledWith(expect.objectContaining(change));
  await expect(whenLoaded()).resolves.toMatchObject(change);
});

test('the end is told once, and a removed listener hears nothing', () => {
  const { report, onStatus } = makeReports(() => idle);
  const ends: boolean[] = [];
  const stop = onStatus(({ didJustFinish }) => ends.push(didJustFinish));
  report(true);
  report();
  stop();
  report(true);
  expect(ends).toEqual([true, false]);
});
