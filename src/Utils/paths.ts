/** A member of nested records and lists: "places[2].name", or its keys in a list. */
export type Path = string | readonly (string | number)[];

const toKeys = (path: Path) => (typeof path === 'string' ? path.split(/[.[\]]+/).filter(Boolean) : path);

/** One spelling for all names of a member. */
export const toName = (path: Path) => toKeys(path).join('.');

/** Nothing when a step is missing. */
export const getIn = (record: unknown, path: Path): unknown =>
  toKeys(path).reduce(
    (value, key) => (value as Record<string | number, unknown> | null | undefined)?.[key],
    record,
  );

const change = ([key, ...rest]: readonly (string | number)[], value: unknown, record: unknown): unknown => {
  const member = rest.length > 0 ? change(rest, value, getIn(record, [key])) : value;
  if (!Array.isArray(record) && (record || typeof key !== 'number'))
    return { ...(record as object), [key]: member };
  const list = Array.isArray(record) ? [...record] : [];
  list[Number(key)] = member;
  return list;
};

/**
 * A copy of a record with one member changed; what is not on the path is reused. Missing steps are made: a
 * list for a number, else a record. With fewer arguments it gives the operation that waits for the rest.
 */
export function updateIn<T extends object>(path: readonly (string | number)[], value: unknown, record: T): T;
export function updateIn(
  path: readonly (string | number)[],
  value: unknown,
): <T extends object>(record: T) => T;
export function updateIn(
  path: readonly (string | number)[],
): <T extends object>(value: unknown, record: T) => T;
export function updateIn(...given: unknown[]): unknown {
  if (given.length < 3)
    return (...rest: unknown[]) => (updateIn as (...all: unknown[]) => unknown)(...given, ...rest);
  const [path, value, record] = given;
  return change(path as (string | number)[], value, record);
}
