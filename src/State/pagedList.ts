type Filter = string | number | null | undefined;

/** The members of a slice that make up one list. */
type Names<State, Entry> = {
  list: { [Name in keyof State]: State[Name] extends Entry[] ? Name : never }[keyof State];
  /** True while a page is on its way. */
  loading?: keyof State;
  /** True instead of `loading` while the user has pulled the list. */
  refreshing?: keyof State;
  total?: keyof State;
  /** What the list shows: a search text, the id of a post. */
  filter?: keyof State;
};

/** A first page replaces the list, a further one brings only what is not there yet. */
export const addPage = <Entry extends { id?: unknown }>(
  list: Entry[] | undefined,
  page: Entry[],
  isFirst = false,
): Entry[] => {
  const held = isFirst ? [] : (list ?? []);
  const ids = new Set(held.map(({ id }) => id));
  // Users who are gone have no id to compare.
  return [...held, ...page.filter(({ id }) => id === undefined || (!ids.has(id) && ids.add(id)))];
};

/** A first page that was there before. Its records are new, as those of any first page: lists know it by them. */
export const showAgain = <Entry extends object>(page: readonly Entry[]): Entry[] =>
  page.map((entry) => ({ ...entry }));

type Request = { filter?: Filter };
type Page<Entry> = Request & { isFirst?: boolean; data: Entry[]; total?: number };

/**
 * How a list that comes in pages follows its three actions. Give the routine that fills it one key for first
 * and further pages: a refresh then ends the page that is still on its way.
 */
export const pagedList = <State extends object, Entry extends { id?: unknown }>(
  names: Names<State, Entry>,
) => {
  const set = (state: State, name: keyof State | undefined, value: unknown) => {
    if (name) state[name] = value as never;
  };
  const end = (state: State) => {
    set(state, names.loading, false);
    set(state, names.refreshing, false);
  };
  const isOther = (state: State, filter: Filter) => !!names.filter && state[names.filter] !== filter;

  return {
    /**
     * `isRefresh` is for a user who pulled the list, and for nothing else that asks for its first page. The
     * list stays as it is until the page comes, unless it shows something else.
     */
    request(state: State, { isRefresh = false, filter }: Request & { isRefresh?: boolean } = {}) {
      const isPulled = isRefresh && !!names.refreshing;
      set(state, names.loading, !isPulled);
      if (isPulled) set(state, names.refreshing, true);
      if (!isOther(state, filter)) return;
      set(state, names.filter, filter);
      set(state, names.list, []);
      set(state, names.total, 0);
    },

    /** `isFirst` is for a page that replaces the list. */
    success(state: State, { isFirst = false, filter, data, total }: Page<Entry>) {
      if (isOther(state, filter)) return;
      end(state);
      if (total !== undefined) set(state, names.total, total);
      set(state, names.list, addPage(state[names.list] as Entry[], data, isFirst));
    },

    failure(state: State, { filter }: Request = {}) {
      if (!isOther(state, filter)) end(state);
    },
  };
};
