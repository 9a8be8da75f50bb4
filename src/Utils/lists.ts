/** Helpers that take anything in place of a list and treat what is no list as an empty one. */
type Given<T> = readonly T[] | null | undefined;

/**
 * Gives a new array even for what is no list, so callers may change the result.
 */
export const mapV2 = <T, R>(list: Given<T>, change: (item: T, index: number, list: T[]) => R): R[] =>
  Array.isArray(list) ? list.map(change) : [];

/**
 * With a type guard as the test, the result has the narrower type.
 */
export function filterV2<T, S extends T>(
  list: Given<T>,
  passes: (item: T, index: number, list: T[]) => item is S,
): S[];
export function filterV2<T>(list: Given<T>, passes: (item: T, index: number, list: T[]) => unknown): T[];
export function filterV2<T>(list: Given<T>, passes: (item: T, index: number, list: T[]) => unknown): T[] {
  return Array.isArray(list) ? list.filter(passes) : [];
}

export { mapV2 as map, filterV2 as filter };

/**
 * The wrapper hands on the item alone, so a function with optional further parameters does not
 * receive the index.
 */
export const find = <T>(list: Given<T>, passes: (item: T) => unknown): T | undefined =>
  Array.isArray(list) ? list.find((item) => passes(item)) : undefined;

export const findIndex = <T>(list: Given<T>, passes: (item: T) => unknown): number =>
  Array.isArray(list) ? list.findIndex((item) => passes(item)) : -1;

export const forOf = <T>(list: Given<T>, visit: (item: T) => void): void => {
  // The check is more than a null guard: a string would be visited letter by letter, and a plain
  // object would throw.
  if (Array.isArray(list)) for (const item of list) visit(item);
};
