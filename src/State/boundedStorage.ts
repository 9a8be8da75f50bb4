import type { MediaItem } from '@/Utils/mediaItem';

type Table<Entry> = Record<string, Entry>;

/** Says of members of a slice what is stored of them, for those that grow with every answer. */
export type Bounds<State> = { [Name in keyof State]?: (value: State[Name], state: State) => State[Name] };

export const applyBounds = <State extends object>(bounds: Bounds<State>, slice: State): State => {
  const bounded = Object.entries(bounds) as [keyof State, NonNullable<Bounds<State>[keyof State]>][];
  return { ...slice, ...Object.fromEntries(bounded.map(([name, keep]) => [name, keep(slice[name], slice)])) };
};

/**
 * Stores the records of a table that came or changed last, up to a number. `getFirst` names those that stay in
 * any case. Records must keep their identity while nothing changes, as `mergeRecords` leaves them.
 */
export const keepRecent = <Entry, State = unknown>(
  max: number,
  getFirst: (state: State) => (string | number | null)[] = () => [],
) => {
  let former: Table<Entry> = {};
  let newestFirst: string[] = [];
  return (table: Table<Entry>, state: State): Table<Entry> => {
    const known = new Set(newestFirst.filter((id) => id in table && table[id] === former[id]));
    const news = Object.keys(table).filter((id) => !known.has(id));
    newestFirst = [...news.reverse(), ...known];
    former = table;
    const ids = new Set([...getFirst(state).map(String), ...newestFirst]);
    const kept = [...ids].filter((id) => id in table).slice(0, max);
    return Object.fromEntries(kept.map((id) => [id, table[id]!]));
  };
};

/** As above for a table of tables, such as places by kind: up to `max` records of each. */
export const keepRecentOfEach = <Entry, State = unknown>(
  max: number,
  getFirst: (state: State, name: string) => (string | number | null)[] = () => [],
) => {
  const keepers: Table<ReturnType<typeof keepRecent<Entry, State>>> = {};
  return <Tables extends Table<Table<Entry>>>(tables: Tables, state: State): Tables =>
    Object.fromEntries(
      Object.entries(tables).map(([name, table]) => {
        const keep = (keepers[name] ??= keepRecent<Entry, State>(max, (held) => getFirst(held, name)));
        return [name, keep(table, state)];
      }),
    ) as Tables;
};

type Written = { medias?: readonly MediaItem[]; hasLostMedias?: boolean };
/** Stores the newest posts and forms that are being written. Picked files may be gone after a restart. */
export const keepWritten = <Entry extends Written>() => {
  const keepTen = keepRecent<Entry>(10);
  return (drafts: Table<Entry>, state: unknown): Table<Entry> =>
    Object.fromEntries(
      Object.entries(keepTen(drafts, state)).map(([key, draft]) => {
        const medias = draft.medias?.filter(({ uri }) => !uri);
        const isWhole = medias?.length === draft.medias?.length;
        return [key, isWhole ? draft : { ...draft, medias, hasLostMedias: true }];
      }),
    );
};

type Draft = { image?: MediaItem | null };
/** Stores the newest drafts of comments. A picked photo stays out: its file may be gone after a restart. */
export const keepDrafts = <Entry extends Draft>() => {
  const keepTwenty = keepRecent<Entry | undefined>(20);
  return (drafts: Table<Entry | undefined>, state: unknown): Table<Entry | undefined> =>
    Object.fromEntries(
      Object.entries(keepTwenty(drafts, state)).map(([key, draft]) => [
        key,
        draft?.image?.uri ? { ...draft, image: undefined } : draft,
      ]),
    );
};
