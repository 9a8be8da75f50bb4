import assert from 'node:assert/strict';
import { spawnSync } from 'node:child_process';
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { test } from 'node:test';

const SAMPLE = `
import { scheduleOnRN } from 'react-native-worklets';

const EDGE = 20;
const stop = () => {};
let count = 0;

export const inDefault = (x: number, edge = EDGE) => {
  'worklet';
  return x > edge;
};
export const inLoop = (pages: number[]) => {
  'worklet';
  const steps = [];
  for (const page of pages) steps.push(() => page);
  return steps;
};
export const calling = () => {
  'worklet';
  stop();
};
export const changing = () => {
  'worklet';
  count += 1;
};
export const sound = (pages: number[], edge = 0, last = edge) => {
  'worklet';
  scheduleOnRN(stop);
  return pages.map((page) => page + EDGE + last);
};
`;

test('the check finds what worklets cannot do on phones', () => {
  const folder = mkdtempSync(join(tmpdir(), 'worklets-'));
  writeFileSync(join(folder, 'sample.ts'), SAMPLE);
  const { status, stderr } = spawnSync('node', ['scripts/worklets.mjs', folder], { encoding: 'utf8' });
  rmSync(folder, { recursive: true });
  assert.deepEqual(
    [...stderr.matchAll(/"(\w+)"$/gm)].map(([, name]) => name),
    ['EDGE', 'page', 'stop', 'count'],
  );
  assert.equal(status, 1);
});
