import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';

import type { Network } from './types';

// Back in front, iOS would take the internet for unreachable until its next check, a minute later.
AppState.addEventListener('change', (state) => {
  if (state === 'active') void NetInfo.refresh();
});

export const network: Network = {
  onChange: (changed) =>
    NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
      changed({ isConnected: isConnected ?? true, isInternetReachable }),
    ),
  async probe(url, timeoutMs) {
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), timeoutMs);
    try {
      const { ok } = await fetch(url, { method: 'HEAD', cache: 'no-store', signal: controller.signal });
      return ok;
    } catch {
      return false;
    } finally {
      clearTimeout(timer);
    }
  },
};
