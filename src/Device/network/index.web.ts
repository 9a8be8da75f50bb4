import { Config } from '@/Config';

import type { Network } from './types';

const PROBE_MS = 5000;

async function probe(url: string, timeoutMs: number): Promise<boolean> {
  try {
    const { ok } = await fetch(url, {
      method: 'HEAD',
      cache: 'no-store',
      signal: AbortSignal.timeout(timeoutMs),
    });
    return ok;
  } catch {
    return false;
  }
}

export const network: Network = {
  onChange(changed) {
    // A probe that ends after the state has changed again, or after the last listener went, tells nothing.
    let round = 0;

    const report = async () => {
      const mine = ++round;
      const isConnected = globalThis.navigator?.onLine ?? true;
      changed({ isConnected, isInternetReachable: isConnected ? null : false });
      if (!isConnected) return;
      const isInternetReachable = await probe(Config.PROBE_URL, PROBE_MS);
      if (mine === round) changed({ isConnected, isInternetReachable });
    };

    queueMicrotask(() => round >= 0 && void report());
    globalThis.addEventListener?.('online', report);
    globalThis.addEventListener?.('offline', report);
    return () => {
      round = -1;
      globalThis.removeEventListener?.('online', report);
      globalThis.removeEventListener?.('offline', report);
    };
  },
  probe,
};
