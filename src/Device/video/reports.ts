import type { Player, PlayerStatus } from './types';

type Reports = Pick<Player, 'onStatus' | 'whenLoaded'> & {
  report(didJustFinish?: boolean): void;
  /** For good: nobody is told anything after it. */
  silence(): void;
};

/** The listeners of one player, told what `read` finds whenever `report` is called. */
export function makeReports(read: () => PlayerStatus): Reports {
  const listeners = new Set<(status: PlayerStatus) => void>();
  const onStatus: Player['onStatus'] = (listener) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  return {
    silence: () => listeners.clear(),
    onStatus,
    report(didJustFinish = false) {
      const status = { ...read(), didJustFinish };
      listeners.forEach((listener) => listener(status));
    },
    whenLoaded: () =>
      new Promise((resolve) => {
        const isDecided = (status: PlayerStatus) => status.isLoaded || status.error !== undefined;
        const now = read();
        if (isDecided(now)) {
          resolve(now);
          return;
        }
        const stop = onStatus((status) => {
          if (!isDecided(status)) return;
          stop();
          resolve(status);
        });
      }),
  };
}
