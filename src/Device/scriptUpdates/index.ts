import * as Updates from 'expo-updates';

import type { ScriptUpdates } from './types';

export const scriptUpdates: ScriptUpdates = {
  async check() {
    if (!Updates.isEnabled) return;
    try {
      const { isAvailable } = await Updates.checkForUpdateAsync();
      if (isAvailable) await Updates.fetchUpdateAsync();
    } catch {
      // No network or no answer: the next check finds the same update.
    }
  },
};
