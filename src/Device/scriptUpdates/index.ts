import * as Updates from 'expo-updates';

import { Config } from '@/Config';

import { crashReporting } from '../crashReporting';
import { network } from '../network';
import type { ScriptUpdates } from './types';

const PROBE_MS = 5000;

export const scriptUpdates: ScriptUpdates = {
  async check() {
    if (!Updates.isEnabled) return;
    try {
      const { isAvailable } = await Updates.checkForUpdateAsync();
      if (isAvailable) await Updates.fetchUpdateAsync();
    } catch (error) {
      // Without a line the next check finds the same update. With one it is refused, such as for its signature.
      if (await network.probe(Config.PROBE_URL, PROBE_MS)) crashReporting.recordError(error);
    }
  },
};
