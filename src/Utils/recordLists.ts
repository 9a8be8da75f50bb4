import { lookup } from '@/Config/lookup';
import { findIndex } from './lists';

/* Lists of records that are told apart by one member, "id" unless said otherwise. */

type List<T> = readonly T[] | null | undefined;

const read = (record: unknown, key: string) => (record as Record<string, unknown>)[key];

/** A later element replaces an earlier one with the same key. */
export const arrayToJson = <T>(list: List<T> = [], key = 'id') => {
  const entries = () => (list ?? []).map((item) => [String(read(item, key)), item]);
  try {
    return lookup<T>(Object.fromEntries(entries())) as Record<string, T>;
  } catch {
    return {};
  }
};

/** Each key stays at the place where it first occurs and holds its last record. */
export const getUniqueListBy = <T>(list: List<T>, key = 'id'): T[] => {
  try {
    return [...new Map((list ?? []).map((item) => [read(item, key), item])).values()];
  } catch {
    return [];
  }
};

export const getMergedList = <T>(a: List<T>, b: List<T>, key = 'id'): T[] =>
  getUniqueListBy([...(a ?? []), ...(b ?? [])], key);

/** Search results of several sources name the same place twice: the first of each name and address stays. */
export const getFinalLocationSearchToShow = <T extends { name?: string | null; address?: string | null }>(
  places: List<T>,
): T[] => {
  const seen = new Set<string>();
  return (places ?? []).filter(({ name, address }) => {
    const key = JSON.stringify([name, address]);
    return !seen.has(key) && seen.add(key);
  });
};

/** A sorted copy; records without a readable date count as the oldest. */
export const getSortedListByDateTime = <T>(list: List<T>, newestFirst = true, field = 'createdAt'): T[] => {
  try {
    const time = (item: T) => new Date(read(item, field) as string).getTime() || 0;
    return [...(list ?? [])].sort((a, b) => (newestFirst ? time(b) - time(a) : time(a) - time(b)));
  } catch {
    return [];
  }
};

const merge = <T>(item: T, change: T | Partial<T>) => {
  if (Array.isArray(item)) return Object.assign([...item], change) as T;
  return typeof item === 'object' && item ? { ...item, ...change } : (change as T);
};

/** A copy in which the first element that passes is changed: records are merged, other values replaced. */
export const getFirstUpdateArray = <T>(
  list: T[],
  passes: (item: T) => unknown,
  update: (item: T) => NoInfer<T | Partial<T>>,
): T[] => {
  try {
    const place = findIndex(list, passes);
    return list.map((item, index) => (index === place ? merge(item, update(item)) : item));
  } catch {
    return list;
  }
};
