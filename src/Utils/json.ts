/**
 * Reads JSON text and never fails: what cannot be read, or reads as nothing, gives an empty record. A value
 * that is a record already (or null) comes back as it is.
 */
// oxlint-disable-next-line typescript/no-explicit-any -- the shape is known by the caller alone
export const jsonParse = <T = any>(value: unknown): T => {
  if (typeof value === 'object') return value as T;
  try {
    return JSON.parse((value as string | undefined) || '{}') || {};
  } catch {
    return {} as T;
  }
};

/** As above, for what must be a record: anything else gives an empty one, null too. */
export const readRecord = <T extends object = Record<string, unknown>>(value: unknown): T => {
  const record: unknown = jsonParse(value);
  return (typeof record === 'object' && record ? record : {}) as T;
};

/** Dotted paths to leaves: `{a: {b: 1}}` gives `{'a.b': 1}`. Empty lists and records count as leaves. */
export const flattenJSON = (record: unknown): Record<string, unknown> => {
  const leaves: [string, unknown][] = [];
  const walk = (value: unknown, path: string) => {
    const members = typeof value === 'object' && value !== null ? Object.entries(value) : [];
    if (members.length === 0) leaves.push([path, value]);
    for (const [key, member] of members) walk(member, path ? `${path}.${key}` : key);
  };
  walk(record, '');
  return Object.fromEntries(leaves);
};
