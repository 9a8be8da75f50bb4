import { isNil } from './isNilOrEmpty';
import { isEqual } from './isEqual';

/** Same length and the same elements in order; nested lists are compared by the same rule. */
export const compareArray = (a?: readonly unknown[] | null, b?: readonly unknown[] | null): boolean =>
  !!a &&
  a.length === b?.length &&
  a.every((item, place) =>
    Array.isArray(item) && Array.isArray(b[place]) ? compareArray(item, b[place]) : item === b[place],
  );

/** The same values, whatever their order and number. */
export const eqValues = (a?: readonly unknown[] | null, b?: readonly unknown[] | null) => {
  const holdsAll = (list: readonly unknown[], values: readonly unknown[]) =>
    values.every((value) => list.some((item) => isEqual(item, value)));
  return holdsAll(a ?? [], b ?? []) && holdsAll(b ?? [], a ?? []);
};

/** Nothing equals nothing here: two missing values are different. */
export const isEqualWithoutNil = (a: unknown, b: unknown) => !isNil(a) && isEqual(a, b);
