import type { Action, Reducer } from '@reduxjs/toolkit';
import { persistReducer } from 'redux-persist';

import { ROOT_PERSIST_KEY } from '@/Config/storageKeys';
import { Images } from '@/Themes/images';

import { applyBounds, type Bounds } from './boundedStorage';
import { ProfileActions } from './Profile/actions';
import { records, registerRecord } from './storedRecords';

/**
 * No request survives the end of the app, so no loading flag and no early change does either. Numbers stand
 * for pictures of the app, of which records hold the default one: another version may number them otherwise.
 */
const renew = (name: string, value: unknown) => {
  if (value === true && /loading|refreshing/i.test(name)) return false;
  if (/^early[A-Z]/.test(name)) return undefined;
  if (typeof value === 'number' && /(^url|picture|avatar)(Blur|Tiny|Background|Optimize)?$/i.test(name))
    return Images.task_image_default;
  return value;
};

/** A broken member is left out, so that it never takes the others, such as the tokens, with it. */
const deserialize = (text: unknown) => {
  try {
    return JSON.parse(text as string, renew);
  } catch {
    return undefined;
  }
};

type Members = Record<string, unknown>;
const isMembers = (value: unknown): value is Members =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * The stored members that can stand in a state. Where a record or a list belongs nothing else will do: its
 * screens would fail at every start. The root record holds whole slices, `depth` 2.
 */
const getFitting = (stored: Members, initial: Members, depth: number): Members =>
  Object.fromEntries(
    Object.entries(stored).flatMap(([name, value]) => {
      const first = initial[name];
      const fits = Array.isArray(first) ? Array.isArray(value) : !isMembers(first) || isMembers(value);
      if (!fits || value === undefined || name === '_persist') return [];
      return [[name, depth > 1 ? getFitting(value as Members, (first ?? {}) as Members, depth - 1) : value]];
    }),
  );

/** What has changed since the app started is newer than the stored state, which a slow storage gives late. */
const restore = (stored: Members, initial: Members, present: Members, depth: number): Members => {
  // A slice with a record of its own is restored from that one: the copy in the root record may be older.
  if (depth === 1 && present._persist) return present;
  const restored = Object.entries(stored).flatMap(([name, value]) => {
    const [first, now] = [initial[name], present[name]];
    if (depth > 1) return isMembers(now) ? [[name, restore(value as Members, first as Members, now, 1)]] : [];
    return first === now ? [[name, value]] : [];
  });
  return { ...present, ...Object.fromEntries(restored) };
};

/** Milliseconds in which the changes of a record gather: a reader who pages on would have it written each time. */
export const GATHERING = 1000;
/** The same for a long record of what the server would give again. Leaving the app writes it too. */
export const CACHE_GATHERING = 10_000;

const common = {
  storage: records,
  deserialize: deserialize as unknown as boolean,
  // A slow storage may take its time: state that comes late is still the user's.
  timeout: 0,
  version: 2,
};

/** Each record says whose it is: the one that names the user may be lost alone. */
export type Owned = { owner?: number };

type Config<State> = {
  key: string;
  keyPrefix?: string;
  whitelist: (keyof State & string)[];
  depth: number;
  gathering?: number;
  /** Gives of a member what is stored of it. */
  bound: (name: keyof State, value: never, state: State) => unknown;
};

const persist = <State extends object, Given extends Action>(
  { depth, bound, gathering = GATHERING, ...config }: Config<State>,
  reducer: Reducer<State, Given>,
) => {
  let initial: Members | undefined;
  const getInitial = () => (initial ??= reducer(undefined, { type: 'getInitial' } as Given) as Members);
  const transform = {
    in: (value: unknown, name: keyof State, state: State) =>
      value === undefined || name === '_persist' ? value : bound(name, value as never, state),
    out: (value: unknown) => value,
  };
  return persistReducer<State, Given>(
    {
      ...common,
      ...config,
      whitelist: [...config.whitelist, 'owner'],
      // One member after the other is made ready, and then all are written.
      throttle: gathering / config.whitelist.length,
      transforms: [transform as never],
      migrate: async (stored) => stored && (getFitting(stored as never, getInitial(), depth) as never),
      stateReconciler: (stored: unknown, _: State, present: State) =>
        restore(stored as Members, getInitial(), present as Members, depth) as State,
    },
    reducer,
  );
};

/**
 * Keeps the named members of a slice in a record of its own, "persist:" followed by the key. Members that grow
 * without end need a bound: each change writes the whole record.
 */
export const persistSlice = <State extends object, Given extends Action>(
  key: string,
  whitelist: (keyof State & string)[],
  reducer: Reducer<State, Given>,
  bounds: Bounds<State> = {},
  gathering?: number,
) => {
  registerRecord(`persist:${key}`);
  return persist<State, Given>(
    {
      key,
      whitelist,
      depth: 1,
      gathering,
      bound: (name, value, state) => bounds[name]?.(value, state) ?? value,
    },
    (state, action) => {
      const next = reducer(state, action);
      if (ProfileActions.login.match(action)) return { ...next, owner: action.payload.currentUser.id };
      // It has emptied the slice before it comes here, and only what changes here is written.
      return ProfileActions.logout.match(action) ? { ...next } : next;
    },
  );
};

/** Keeps the named slices whole in the root record, but for the bounds of their members. */
export const persistRoot = <State extends object, Given extends Action>(
  bounds: { [Name in keyof State]?: Bounds<State[Name]> },
  reducer: Reducer<State, Given>,
) =>
  persist<State, Given>(
    {
      key: ROOT_PERSIST_KEY,
      keyPrefix: '',
      whitelist: Object.keys(bounds) as (keyof State & string)[],
      depth: 2,
      bound: (name, slice) => applyBounds<object>(bounds[name]!, slice),
    },
    reducer,
  );
