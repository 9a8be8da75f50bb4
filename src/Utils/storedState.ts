/*
 * Reads the token, user id, language and count of new notifications straight from the records in
 * device storage, each call anew. All go through `readMember`.
 */
import { toLanguage } from '@/Config/language';
import { LANGUAGE_PERSIST_KEY, NOTIFICATION_PERSIST_KEY, ROOT_PERSIST_KEY } from '@/Config/storageKeys';
import { storage } from '@/Device/storage';

/** Reads a member of a stored record without the store, as a push message in the background needs it. */
const readMember = async (record: string, member: string): Promise<unknown> => {
  // Each member is JSON text inside a JSON record, hence two parses. A missing record or member
  // makes the inner parse throw, which ends as undefined like a failed read.
  try {
    return JSON.parse(JSON.parse((await storage.getItem(record)) ?? '{}')[member]);
  } catch {
    return undefined;
  }
};

type StoredProfile = { token?: string; currentUserId?: number } | undefined;
const readProfile = async () => (await readMember(ROOT_PERSIST_KEY, 'profile')) as StoredProfile;

export const getTokenFromAsyncStore = async () => (await readProfile())?.token;

export const getCurrentUserIdFromAsyncStore = async () => (await readProfile())?.currentUserId;

export const getLanguageFromAsyncStore = async () =>
  toLanguage(await readMember(`persist:${LANGUAGE_PERSIST_KEY}`, 'language'));

/**
 * A missing or unreadable count becomes NaN and then 0.
 */
export const getCountNewFromAsyncStore = async () =>
  Number(await readMember(`persist:${NOTIFICATION_PERSIST_KEY}`, 'countNew')) || 0;
