/** A member of a body or query as text; "" when it is missing or something else. */
export const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** An e-mail address in the one form that accounts keep. */
export const emailOf = (value: unknown) => text(value).trim().toLowerCase();
