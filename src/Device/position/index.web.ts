import { dev } from '../dev';
import { inTime } from '../inTime';
import type { DevicePosition, Position, PositionFailure, PositionPermission } from './types';

type Played = Partial<DevicePosition> & Pick<DevicePosition, 'latitude' | 'longitude'>;

let played: Played | PositionFailure | null = null;

dev.addControls({
  /** Plays in a position or a failure such as "TIMEOUT"; `null` gives the browser's own one back. */
  setPosition: (next: Played | PositionFailure | null) => (played = next),
});

const FAILURES: Record<number, PositionFailure> = { 1: 'PERMISSION_DENIED', 2: 'UNAVAILABLE', 3: 'TIMEOUT' };

const ask = (options: PositionOptions) =>
  new Promise<DevicePosition>((resolve, reject) => {
    if (!globalThis.navigator?.geolocation) return reject(new Error('UNAVAILABLE'));
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude, heading } }) =>
        // NaN while the device stands still
        resolve({ latitude, longitude, heading: heading || 0, isMock: false, isRough: false }),
      ({ code }) => reject(new Error(FAILURES[code])),
      options,
    );
  });

async function permission(): Promise<PositionPermission> {
  if (played) return played === 'PERMISSION_DENIED' ? 'blocked' : 'granted';
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  if (state === 'granted') return 'granted';
  return state === 'denied' ? 'blocked' : 'undetermined';
}

export const position: Position = {
  servicesEnabled: async () => true,
  permission,
  async requestPermission() {
    // A browser asks only when somebody wants the position.
    if (!played) await ask({}).catch(() => {});
    return permission();
  },
  allow: async () => false,
  async current({ highAccuracy = true, timeoutMs = 15000, maxAgeMs = 0 } = {}) {
    if (typeof played === 'string') throw new Error(played);
    if (played) return { heading: 0, isMock: false, isRough: false, ...played };
    const options = { enableHighAccuracy: highAccuracy, timeout: timeoutMs, maximumAge: maxAgeMs };
    return inTime(ask(options), timeoutMs);
  },
};
