import type { Action, Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';

import { REDUCER_VERSION_KEY } from '@/Config/startup';
import { ROOT_PERSIST_KEY } from '@/Config/storageKeys';
import { lifecycle } from '@/Device/lifecycle';
import { storage } from '@/Device/storage';

/** Raise this after a change of the state's layout that older records cannot follow. */
const REDUCER_VERSION = '2.0';

const ownRecords: string[] = [];

/**
 * Throws away all stored state of another layout and starts the app anew. Reading waits for this, and
 * nothing is written before the state has been read: no old state can come back.
 */
const checkReducerVersion = async () => {
  const stored = await storage.getItem(REDUCER_VERSION_KEY);
  if (stored === REDUCER_VERSION) return;
  if (stored !== null) for (const key of [ROOT_PERSIST_KEY, ...ownRecords]) await storage.removeItem(key);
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
const unreadRecords = new Set<string>();

const checkedStorage = {
  ...storage,
  getItem: async (key: string) => {
    try {
      await (versionCheck ??= checkReducerVersion());
      return await storage.getItem(key);
    } catch (error) {
      unreadRecords.add(key);
      throw error;
    }
  },
  setItem: async (key: string, text: string) => {
    if (!unreadRecords.has(key)) await storage.setItem(key, text);
  },
};

/** No request survives the end of the app, so no loading flag does either. */
const lowerFlag = (name: string, value: unknown) =>
  value === true && /loading|refreshing/i.test(name) ? false : value;

/** A broken member is left out, so that it never takes the others, such as the tokens, with it. */
const deserialize = (text: unknown) => {
  try {
    return JSON.parse(text as string, lowerFlag);
  } catch {
    return undefined;
  }
};

type Members = Record<string, unknown>;
const isMembers = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The stored members that can stand in a slice. Where a record or a list belongs nothing else will do: its
 * screens would fail at every start.
 */
const getFitting = (stored: Members, slice: Members) =>
  Object.fromEntries(
    Object.entries(stored).filter(([name, value]) => {
      const now = slice[name];
      return Array.isArray(now) ? Array.isArray(value) : !isMembers(now) || isMembers(value);
    }),
  );

/** Members that the slice has changed while it was being restored stay as they are. */
const mergeMembers = <State extends object>(stored: Members, original: State, present: State) => {
  const [before, now] = [original as Members, present as Members];
  const { _persist, ...members } = getFitting(stored, now);
  const untouched = Object.entries(members).filter(([name]) => before[name] === now[name]);
  return { ...present, ...Object.fromEntries(untouched) };
};

/** Stored slices are laid over the present ones, so that members added since they were stored keep a value. */
const mergeSlices = <State extends object>(stored: Members, _original: State, present: State) => {
  const merged = { ...present } as Members;
  for (const [key, slice] of Object.entries(stored)) {
    const now = merged[key];
    if (slice === undefined || key === '_persist' || isMembers(now) !== isMembers(slice)) continue;
    if (!isMembers(now) || !isMembers(slice)) {
      merged[key] = slice;
      continue;
    }
    // A slice with a record of its own has the last word on what that record holds.
    const { _persist, ...members } = slice;
    merged[key] = isMembers(now._persist) ? { ...members, ...now } : { ...now, ...getFitting(members, now) };
  }
  return merged as State;
};

const common = {
  storage: checkedStorage,
  deserialize: deserialize as unknown as boolean,
  // A slow storage may take its time: state that comes late is still the user's.
  timeout: 0,
};

/** Keeps the named members of a slice in a record of its own, "persist:" followed by the key. */
export const persistSlice = <State extends object, Given extends Action>(
  key: string,
  whitelist: (keyof State & string)[],
  reducer: Reducer<State, Given>,
) => {
  ownRecords.push(`persist:${key}`);
  return persistReducer<State, Given>({ ...common, key, stateReconciler: mergeMembers, whitelist }, reducer);
};

export const persistRoot = <State extends object, Given extends Action>(
  whitelist: (keyof State & string)[],
  reducer: Reducer<State, Given>,
) =>
  persistReducer<State, Given>(
    {
      ...common,
      key: ROOT_PERSIST_KEY,
      keyPrefix: '',
      version: 2,
      migrate: async (state) => state,
      stateReconciler: mergeSlices,
      whitelist,
    },
    reducer,
  );
