import { addPage } from './pagedList';

/** What lists keep of records that stand in a table by id. */
export type ListEntry = { id: number; indexAnimation: number; isGone?: boolean };

let lastGone = 0;
/**
 * For a record that cannot be shown, such as a place that was deleted: the service counts it, and the next page
 * begins after it. So a list keeps an entry for it, which `usePages` leaves out. Give those an id that have one.
 */
export const makeGoneEntry = () => ({ id: (lastGone -= 1), indexAnimation: 0, isGone: true });

/** Parts the records of a page into what a list keeps of them and a table by id. */
export const partRecords = <Item extends { id: number }>(records: readonly Item[]) => ({
  list: records.map(({ id }, indexAnimation): ListEntry => ({ id, indexAnimation })),
  json: Object.fromEntries(records.map((record) => [record.id, record])) as Record<number, Item>,
});

/** For selectors: a new empty list at every call would draw the screen anew each time. */
export const noEntries: readonly never[] = [];

type Key = string | number;
type Table<Value> = Partial<Record<Key, Value>>;
type NameOf<State, Value> = {
  [Name in keyof State]: State[Name] extends Table<Value> ? Name : never;
}[keyof State];

/** The members of a slice that hold many lists of one kind, each a table by the key of the list. */
type Names<State, Entry> = {
  list: NameOf<State, Entry[]>;
  /** For what else shows that a page is on its way: `usePages` knows it by itself. */
  loading?: NameOf<State, boolean>;
  /** True instead of `loading` while the user has pulled the list. */
  refreshing?: NameOf<State, boolean>;
  /** How many there are on the server. */
  total?: NameOf<State, number>;
};

/**
 * How lists that come in pages follow their three actions, where a slice holds one for each region, kind, dish
 * or place. Their routine takes the same key, so that one list's pages never end those of another.
 */
export const keyedList = <State extends object, Entry extends { id?: unknown }>(
  names: Names<State, Entry>,
) => {
  const set = (state: State, name: keyof State | undefined, key: Key, value: unknown) => {
    if (name) (state[name] as Table<unknown>)[key] = value;
  };
  const end = (state: State, key: Key) => {
    set(state, names.loading, key, false);
    set(state, names.refreshing, key, false);
  };
  const listsOf = (state: State) => state[names.list] as Table<Entry[]>;
  const addToTotal = (state: State, key: Key, by: number) => {
    const total = names.total && (state[names.total] as Table<number>)[key];
    if (total !== undefined) set(state, names.total, key, Math.max(total + by, 0));
  };

  return {
    request(state: State, key: Key, { isRefresh = false } = {}) {
      const isPulled = isRefresh && !!names.refreshing;
      set(state, names.loading, key, !isPulled);
      set(state, names.refreshing, key, isPulled);
    },

    /** `isFirst` is for a page that replaces the list. */
    success(state: State, key: Key, page: { isFirst?: boolean; data: Entry[]; total?: number }) {
      end(state, key);
      if (page.total !== undefined) set(state, names.total, key, page.total);
      set(state, names.list, key, addPage(listsOf(state)[key], page.data, page.isFirst));
    },

    failure: end,

    /** Puts a new record in front, also where nothing has been loaded yet. */
    add(state: State, key: Key, entry: Entry) {
      set(state, names.list, key, addPage([entry], listsOf(state)[key] ?? []));
      addToTotal(state, key, 1);
    },

    /** Takes a record that is gone out of every list that shows it. */
    remove(state: State, id: Entry['id']) {
      for (const [key, list] of Object.entries(listsOf(state))) {
        const rest = list!.filter((entry) => entry.id !== id);
        if (rest.length === list!.length) continue;
        set(state, names.list, key, rest);
        addToTotal(state, key, -1);
      }
    },
  };
};
