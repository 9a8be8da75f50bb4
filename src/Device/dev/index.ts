import { Config } from '@/Config';

import type { Call, Controls, Dev } from './types';

// A long session must not fill the memory.
const MAX_CALLS = 1000;

const calls: Call[] = [];
const controls: Controls = { calls };

if (Config.ENV === 'Development') Object.assign(globalThis, { dev: controls });

export const dev: Dev = {
  record(facility, operation, ...given) {
    calls.push({ facility, operation, given });
    if (calls.length > MAX_CALLS) calls.shift();
  },
  addControls(added) {
    Object.assign(controls, added);
  },
};
