import { isNilOrEmpty } from '@/Utils/isNilOrEmpty';

/** The members that hold something. */
export const filled = <Fields extends object>(fields: Fields) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => !isNilOrEmpty(value))) as {
    [Name in keyof Fields]?: NonNullable<Fields[Name]>;
  };

/** Push messages and stored records may hold anything in a list's place. */
export const listOf = <Item>(value: readonly Item[] | null | undefined): Item[] =>
  Array.isArray(value) ? [...value] : [];
