/** Each base letter with the letters of Vietnamese that are folded to it. */
const letterGroups = [
  'aàáạảãâầấậẩẫăằắặẳẵ',
  'eèéẹẻẽêềếệểễ',
  'iìíịỉĩ',
  'oòóọỏõôồốộổỗơờớợởỡ',
  'uùúụủũưừứựửữ',
  'yỳýỵỷỹ',
  'dđ',
];

const baseLetters = new Map(letterGroups.flatMap((group) => [...group].map((letter) => [letter, group[0]])));

const vietnameseLetters = letterGroups.join('');

/** What stands between the square brackets of a pattern for any letter, also a Vietnamese one. */
export const ALPHABET_STRING = `a-zA-Z${vietnameseLetters}${vietnameseLetters.toUpperCase()}`;

/** The text in small letters without Vietnamese marks, as searches compare it. */
export const formatLiteral = (text?: string | null) =>
  (text ?? '').toLowerCase().replace(/[^ -~]/g, (letter) => baseLetters.get(letter) ?? letter);

export const compareText = (needle?: string | null, haystack?: string | null) =>
  formatLiteral(haystack).includes(formatLiteral(needle));

/** The records whose text under the key contains the searched text. */
export const getSearchArray = <T extends object>(
  list: readonly T[] | null | undefined,
  key = '',
  searched = '',
) => {
  const needle = formatLiteral(searched).trim();
  const textOf = (record: T) => String((record as Record<string, unknown>)[key] ?? '');
  return (list ?? []).filter((record) => formatLiteral(textOf(record)).trim().includes(needle));
};
