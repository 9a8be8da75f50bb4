import { dev } from '@/Device/dev';
import type { Point } from '../types';

type Pin = Point & { id: string; press(): void };

const pins = new Set<Pin>();

dev.addControls({
  /** What the open maps show. */
  mapPins: () => [...pins].map(({ id, latitude, longitude }) => ({ id, latitude, longitude })),
  /** Presses a pin that others may cover or that lies outside the visible part. */
  pressPin: (id: string) => [...pins].findLast((pin) => pin.id === id)?.press(),
});

export function notePin(pin: Pin) {
  pins.add(pin);
  return () => void pins.delete(pin);
}
