import type { Storage } from './types';

const STORE = 'values';

let database: Promise<IDBDatabase> | undefined;

function open(): Promise<IDBDatabase> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.open('tavuro', 1);
    request.onupgradeneeded = () => request.result.createObjectStore(STORE);
    request.onerror = () => reject(request.error);
    request.onsuccess = () => {
      // The browser may close it, when the user clears the site's data for instance.
      request.result.onclose = () => (database = undefined);
      resolve(request.result);
    };
  });
}

function opened(): Promise<IDBDatabase> {
  if (!database) {
    database = open();
    database.catch(() => (database = undefined));
  }
  return database;
}

async function read(key: string): Promise<string | undefined> {
  const request = (await opened()).transaction(STORE).objectStore(STORE).get(key);
  return new Promise((resolve, reject) => {
    // A long text may arrive after its transaction has ended.
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function change(ask: (store: IDBObjectStore) => void): Promise<void> {
  const transaction = (await opened()).transaction(STORE, 'readwrite');
  ask(transaction.objectStore(STORE));
  // A page that is being left does not live to see the answer, after which it would happen by itself.
  transaction.commit();
  return new Promise((resolve, reject) => {
    transaction.oncomplete = () => resolve();
    transaction.onabort = () => reject(transaction.error);
  });
}

/** Tests outside a browser, and private windows of some browsers, have no database: the values end with the page. */
function inMemory(): Storage {
  const values = new Map<string, string>();
  return {
    getItem: async (key) => values.get(key) ?? null,
    setItem: async (key, text) => void values.set(key, text),
    removeItem: async (key) => void values.delete(key),
  };
}

const inDatabase: Storage = {
  getItem: async (key) => (await read(key)) ?? null,
  setItem: (key, text) => change((store) => store.put(text, key)),
  removeItem: (key) => change((store) => store.delete(key)),
};

export const storage: Storage = globalThis.indexedDB ? inDatabase : inMemory();
