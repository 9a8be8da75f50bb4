/** Invisible characters that turn round the direction of a text, and of the sentence that it is put into. */
const MARK = /[\u202A-\u202E\u2066-\u2069]/;
const MARKS = new RegExp(MARK, 'g');

const clean = <Value>(value: Value): Value => {
  if (typeof value === 'string') return value.replace(MARKS, '') as Value;
  if (typeof value !== 'object' || value === null) return value;
  let cleaned: Record<string, unknown> | undefined;
  for (const [name, member] of Object.entries(value)) {
    const cleanMember = clean(member);
    if (cleanMember === member) continue;
    cleaned ??= (Array.isArray(value) ? [...value] : { ...value }) as Record<string, unknown>;
    cleaned[name] = cleanMember;
  }
  return (cleaned ?? value) as Value;
};

/**
 * A record of the services without such marks in any of its texts. What has none stays the same record: one look at
 * all of it at once costs a phone far less than one at each text.
 */
export const withoutDirectionMarks = <Value>(value: Value): Value =>
  MARK.test(JSON.stringify(value) ?? '') ? clean(value) : value;
