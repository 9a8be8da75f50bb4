import type { ScriptUpdates } from './types';

/** A browser loads the newest scripts with the page. */
export const scriptUpdates: ScriptUpdates = {
  async check() {},
};
