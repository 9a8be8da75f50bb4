import { isNil } from './isNilOrEmpty';

/* Clean and change copies of records; no argument is ever changed. */

type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

export const getTrimValues = <T extends object>(record?: T | null): T => {
  if (isNil(record)) return {} as T;
  const trimmed = Object.entries(record).map(([key, value]) => [
    key,
    typeof value === 'string' ? value.trim() : value,
  ]);
  return Object.fromEntries(trimmed) as T;
};

/** Null members become the empty text, for inputs; nested records stay as they are. */
export const resetNullValues = <T extends object>(record: T) =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [key, value ?? (value === null ? '' : value)]),
  ) as T;

const rebuild = (value: unknown, members: (record: Fields) => [string, unknown][]): unknown => {
  if (Array.isArray(value)) return value.map((item) => rebuild(item, members));
  if (!isObject(value) || value instanceof Date) return value;
  return Object.fromEntries(members(value).map(([key, member]) => [key, rebuild(member, members)]));
};

/** Null and unset members become the empty text at every depth. */
export const resetNullValuesWithRecursive = <T extends object>(record: T) =>
  rebuild(record, (fields) => Object.entries(fields).map(([key, value]) => [key, value ?? ''])) as T;

export const removeNilFields = <T extends object>(record: T) =>
  rebuild(record, (fields) => Object.entries(fields).filter(([, value]) => !isNil(value))) as Partial<T>;
