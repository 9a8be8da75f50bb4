import { Config } from '@/Config';

import { platform } from '../platform';
import type { RemoteConfig } from './types';

/** What the app's server answers. */
type Answer = {
  values?: Record<string, string>;
  /** The newest version in each store. */
  store?: Partial<Record<typeof platform.os, { version: string; url: string }>>;
};

let answer: Answer = {};
let running: Promise<void> | undefined;

async function fetchAnswer() {
  const response = await fetch(Config.REMOTE_CONFIG_URL);
  if (response.ok) answer = ((await response.json()) as Answer | null) ?? {};
}

/** Compares "1.10.0" with "1.9" by their numbers. */
export function isNewer(version: string, than: string): boolean {
  const [a, b] = [version, than].map((text) => text.split('.').map((part) => parseInt(part, 10) || 0));
  for (let i = 0; i < Math.max(a.length, b.length); i++) {
    const difference = (a[i] ?? 0) - (b[i] ?? 0);
    if (difference) return difference > 0;
  }
  return false;
}

export const setAnswer = (next: Answer) => void (answer = next);

export const remoteConfig: RemoteConfig = {
  refresh() {
    if (!Config.REMOTE_CONFIG_URL) return Promise.resolve();
    running ??= fetchAnswer()
      .catch(() => {})
      .finally(() => (running = undefined));
    return running;
  },
  text: (key) => answer.values?.[key] ?? '',
  async storeVersion() {
    if (!answer.store) await remoteConfig.refresh();
    const store = answer.store?.[platform.os];
    return {
      isNeeded: !!store && isNewer(store.version, platform.appVersion),
      storeUrl: store?.url ?? '',
    };
  },
};
