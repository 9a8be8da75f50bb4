import type { Off } from '../types';

type NetworkState = {
  isConnected: boolean;
  /** `null` while it is not known yet. */
  isInternetReachable: boolean | null;
};

export type Network = {
  /** Also reports the present state, right after the call. */
  onChange(changed: (state: NetworkState) => void): Off;
  /** Whether the address answers a HEAD request in time. */
  probe(url: string, timeoutMs: number): Promise<boolean>;
};
