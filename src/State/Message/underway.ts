import { TIMEOUT_SEND_MESSAGE } from '@/Config/endpoints';

/** Until when a message of this device is no failure, by its hash; without end while it waits for its turn. */
const deadlines = new Map<string, number>();

/** To be called when a message gets its place in the queue. False when it has one already. */
export const queueUp = (hash: string) => {
  if (isQueued(hash)) return false;
  deadlines.set(hash, Infinity);
  return true;
};

export const isQueued = (hash?: string) => deadlines.get(hash ?? '') === Infinity;

/** From now on the server's copy is awaited. */
export const awaitCopy = (hash: string) => deadlines.set(hash, Date.now() + TIMEOUT_SEND_MESSAGE);

export const giveUp = (hash: string) => deadlines.delete(hash);

/** The hashes of all messages that are still on their way, however long ago they were written. */
export const getUnderway = () => {
  const now = Date.now();
  for (const [hash, deadline] of deadlines) if (deadline < now) deadlines.delete(hash);
  return [...deadlines.keys()];
};

/** The line has ended: what went into it without an answer may never have arrived. */
export const forgetAwaited = () => {
  for (const [hash, deadline] of deadlines) if (deadline !== Infinity) deadlines.delete(hash);
};

export const forgetUnderway = () => deadlines.clear();
