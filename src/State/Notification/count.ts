/** A count of notices is never below 0; what is no number, also in a push message's text, counts as missing. */
export const toCount = (given: unknown): number | undefined => {
  const isGiven = typeof given === 'number' || (typeof given === 'string' && given.trim() !== '');
  const count = isGiven ? Math.trunc(Number(given)) : NaN;
  return Number.isSafeInteger(count) ? Math.max(0, count) : undefined;
};
