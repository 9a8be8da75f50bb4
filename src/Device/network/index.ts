import NetInfo from '@react-native-community/netinfo';

import type { Network } from './types';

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
