import { getRandomBytes } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import * as SQLite from 'expo-sqlite';

import { crashReporting } from '../crashReporting';
import { makeQueue } from '../makeQueue';
import type { Storage } from './types';

const FILE = 'storage.db';
const KEY_NAME = 'storageKey';

let database: Promise<SQLite.SQLiteDatabase> | undefined;

async function encryptionKey(): Promise<string> {
  const stored = await SecureStore.getItemAsync(KEY_NAME);
  if (stored) return stored;
  const key = Array.from(getRandomBytes(32), (byte) => byte.toString(16).padStart(2, '0')).join('');
  // A push message may wake the app while the phone is locked; the key never leaves this device.
  await SecureStore.setItemAsync(KEY_NAME, key, {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return key;
}

async function openWith(key: string): Promise<SQLite.SQLiteDatabase> {
  // Android may start the scripts anew in the same process, as for a push message. The connection of the former
  // ones is closed by then, and opening the file again would give it back.
  const opened = await SQLite.openDatabaseAsync(FILE, { useNewConnection: true });
  try {
    // The key must come before anything else; the first statement that reads shows whether it fits.
    await opened.execAsync(`PRAGMA key = "x'${key}'"`);
    await opened.execAsync(
      'PRAGMA busy_timeout = 5000; PRAGMA journal_mode = WAL; CREATE TABLE IF NOT EXISTS entries (name TEXT PRIMARY KEY NOT NULL, value TEXT NOT NULL)',
    );
    return opened;
  } catch (error) {
    await opened.closeAsync().catch(() => {});
    throw error;
  }
}

async function open(): Promise<SQLite.SQLiteDatabase> {
  const key = await encryptionKey();
  try {
    return await openWith(key);
  } catch (error) {
    // "file is not a database": its key was lost, by a move to another phone for instance. Nobody can read it
    // any more. Every other failure (a full disk, a lock) passes and must not cost the user's data.
    if (!/not a database/i.test(String(error))) throw error;
    crashReporting.recordError(error);
    await SQLite.deleteDatabaseAsync(FILE);
    return openWith(key);
  }
}

function opened(): Promise<SQLite.SQLiteDatabase> {
  if (!database) {
    database = open();
    database.catch(() => (database = undefined));
  }
  return database;
}

/** Android ends the app when two statements run side by side on one connection. */
const inTurn = makeQueue();
const run = <T>(statement: (entries: SQLite.SQLiteDatabase) => Promise<T>) =>
  inTurn(async () => statement(await opened()));

export const storage: Storage = {
  async getItem(key) {
    const entry = await run((entries) =>
      entries.getFirstAsync<{ value: string }>('SELECT value FROM entries WHERE name = ?', key),
    );
    return entry?.value ?? null;
  },
  async setItem(key, text) {
    await run((entries) => entries.runAsync('INSERT OR REPLACE INTO entries VALUES (?, ?)', key, text));
  },
  async removeItem(key) {
    await run((entries) => entries.runAsync('DELETE FROM entries WHERE name = ?', key));
  },
};
