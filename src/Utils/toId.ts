/** An id that came from outside, as a text or a number: a whole number above 0, or nothing. */
export const toId = (given: unknown): number | undefined => {
  const isPlain = typeof given === 'number' || (typeof given === 'string' && /^\d+$/.test(given));
  const id = Number(given);
  return isPlain && Number.isSafeInteger(id) && id > 0 ? id : undefined;
};
