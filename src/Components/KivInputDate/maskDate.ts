/**
 * Brings typed digits into the form of a date pattern such as "DD/MM/YYYY". `former` is the text before
 * the change: while the text grows, a part ended by hand gets its leading zero ("5/" becomes "05/").
 */
export const maskDate = (text: string, pattern: string, former = '') => {
  if (!/\d/.test(text)) return '';
  const sizes = pattern.split(/[^A-Za-z]+/).map((part) => part.length);
  const separators = pattern.match(/[^A-Za-z]+/g) ?? [];
  const typed = text.split(/\D+/).slice(0, sizes.length);
  const isGrowing = text.length > former.length;
  const parts = typed
    .slice(0, -1)
    .map((part, index) =>
      (part && isGrowing ? part.padStart(sizes[index], '0') : part).slice(0, sizes[index]),
    );

  // Digits that no separator follows yet run on into the next parts.
  let rest = typed[typed.length - 1];
  do {
    const size = sizes[parts.length];
    parts.push(rest.slice(0, size));
    rest = rest.slice(size);
  } while (rest && parts.length < sizes.length);

  return parts.map((part, index) => (index ? separators[index - 1] + part : part)).join('');
};
