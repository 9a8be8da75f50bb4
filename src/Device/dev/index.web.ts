import { addControls } from './controls';
import type { Call, Dev } from './types';

// A long session must not fill the memory.
const MAX_CALLS = 1000;

const calls: Call[] = [];
addControls({ calls });

export const dev: Dev = {
  record(facility, operation, ...given) {
    calls.push({ facility, operation, given });
    if (calls.length > MAX_CALLS) calls.shift();
  },
  addControls,
};
