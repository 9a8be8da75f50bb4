/** Invisible characters that turn round the direction of a text, and of the sentence that it is put into. */
const MARKS = /[\u202A-\u202E\u2066-\u2069]/g;

/** A record of the services without such marks in any of its texts. What has none stays the same record. */
export const withoutDirectionMarks = <Value>(value: Value): Value => {
  if (typeof value === 'string') return value.replace(MARKS, '') as Value;
  if (typeof value !== 'object' || value === null) return value;
  let cleaned: Record<string, unknown> | undefined;
  for (const [name, member] of Object.entries(value)) {
    const clean = withoutDirectionMarks(member);
    if (clean === member) continue;
    cleaned ??= (Array.isArray(value) ? [...value] : { ...value }) as Record<string, unknown>;
    cleaned[name] = clean;
  }
  return (cleaned ?? value) as Value;
};
