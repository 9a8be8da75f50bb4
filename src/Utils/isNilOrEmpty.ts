export const isNil = (value: unknown): value is null | undefined => value === null || value === undefined;

/** Null, absent, or an empty text, list or record. Numbers and flags are never empty. */
export const isNilOrEmpty = (value: unknown): value is null | undefined | '' =>
  isNil(value) ||
  value === '' ||
  (typeof value === 'object' && !(value instanceof Date) && Object.keys(value).length === 0);
