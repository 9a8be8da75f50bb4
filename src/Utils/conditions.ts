/** Build lists and records with optional entries: `[first, ...insertIf(isOwner, second)]`. */

export const insertIf = <T>(condition: unknown, ...items: T[]): T[] => (condition ? items : []);

export const insertObjectIfV2 = <T extends object>(condition: unknown, record: T): Partial<T> =>
  condition ? record : {};

export const insertObjectIf = <T extends object, F extends object = Partial<T>>(
  condition: unknown,
  record: T,
  fallback?: F,
): T | F => (condition ? record : (fallback ?? ({} as F)));

export const insertObjectIfElse = <A, B>(condition: unknown, a: A, b: B): A | B => (condition ? a : b);
