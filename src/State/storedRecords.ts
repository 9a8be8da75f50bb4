import { REDUCER_VERSION_KEY } from '@/Config/startup';
import { ROOT_PERSIST_KEY } from '@/Config/storageKeys';
import { orElse } from '@/Device/crashReporting/orElse';
import { lifecycle } from '@/Device/lifecycle';
import { storage } from '@/Device/storage';

/** Raise this after a change of the state's layout that older records cannot follow. */
const REDUCER_VERSION = '2.0';

const keys = [ROOT_PERSIST_KEY];
export const registerRecord = (key: string) => void keys.push(key);

/**
 * Throws away all stored state of another layout and starts the app anew. Reading waits for this, and
 * nothing is written before the state has been read: no old state can come back.
 */
const checkReducerVersion = async () => {
  // One that cannot be read throws nothing away, and keeps nothing from being read.
  const stored = await storage.getItem(REDUCER_VERSION_KEY).catch(orElse(null));
  if (stored === REDUCER_VERSION) return;
  if (stored !== null) for (const key of keys) await storage.removeItem(key);
  await storage.setItem(REDUCER_VERSION_KEY, REDUCER_VERSION);
  if (stored === null) return;
  void lifecycle.restart();
  await new Promise(() => undefined);
};

let versionCheck: Promise<void> | undefined;

/**
 * Records that the storage could not give. They may well be whole: the app starts without them, and writes
 * nothing over them until its next start.
 */
const unread = new Set<string>();

/** Records in which the state of a former user may still stand. */
let former = new Set<string>();

let session = 0;

/**
 * To be called when somebody has signed in or out. What was stored before belongs to nobody any more: it does
 * not come late over the new session, and does not stay on the device.
 */
export const leaveStoredState = () => {
  session += 1;
  former = new Set(keys);
  for (const key of unread) storage.removeItem(key).catch(orElse(undefined));
  unread.clear();
};

/** The device's storage as the state's records use it. */
export const records = {
  getItem: async (key: string) => {
    const asked = session;
    try {
      await (versionCheck ??= checkReducerVersion());
      const text = await storage.getItem(key);
      return asked === session ? text : null;
    } catch (error) {
      if (asked === session) unread.add(key);
      throw error;
    }
  },
  setItem: async (key: string, text: string) => {
    if (unread.has(key)) return;
    try {
      await storage.setItem(key, text);
    } catch (error) {
      if (!former.has(key)) throw error;
      // Where there is no room for the new text, the old one goes all the same.
      await storage.removeItem(key);
      await storage.setItem(key, text);
    }
    former.delete(key);
  },
  removeItem: storage.removeItem,
};
