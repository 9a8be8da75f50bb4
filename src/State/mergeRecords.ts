import { isEqual } from '@/Utils/isEqual';

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Lays a newer record, or a table of them, over the one that is held, at every depth. A member that is there
 * wins, also when it is empty; one that is missing keeps what was known; lists are replaced whole. What does
 * not change stays the same object, so that nothing is drawn anew for it.
 */
export const mergeRecords = <Held>(held: Held | undefined, newer: Held): Held => {
  if (!isRecord(held) || !isRecord(newer)) return isEqual(held, newer) ? (held as Held) : newer;
  const changes = Object.entries(newer)
    .map(([key, value]) => [key, mergeRecords(held[key], value)] as const)
    .filter(([key, value]) => value !== held[key]);
  return changes.length > 0 ? { ...held, ...Object.fromEntries(changes) } : held;
};
