import { MAX_LENGTH_TEXT } from '@/Config/postLimits';
import { getLocale } from '@/Locales';
import { formatNumberCurrency } from './numbers';

/** "1 Picture", "1,200 Pictures"; Vietnamese has no plural ending. */
export const isPlural = (given?: number | null, unit = '', pluralUnit = '') => {
  const count = given ?? 0;
  if (count === 1) return `${count} ${unit}`;
  const ending = getLocale() === 'vi' ? '' : 's';
  return `${formatNumberCurrency(count)} ${pluralUnit || unit + ending}`;
};

const CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyz';

/** Six random characters: good to tell things apart, not to keep anything secret. */
export const generateString = () =>
  Array.from({ length: 6 }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('');

export const getUpCaseFirstChar = <T>(text: T) =>
  typeof text === 'string' ? text.charAt(0).toUpperCase() + text.slice(1) : text;

/** "Top Food": the other letters stay as they are, so that "ATM" remains one. */
export const capitalizeWords = (text: string) =>
  text.replace(/(?:^|[\s/-])["(]*\S/g, (beginning) => beginning.toUpperCase());

export const getUpCaseFirstCharOfEveryWord = <T>(text: T) =>
  typeof text === 'string'
    ? text.replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    : text;

/** While the user types, the blank at the end stays: the next word follows it. */
export const trimText = ({ text, isTyping = false }: { text?: string | null; isTyping?: boolean }) => {
  const singleSpaced = (text ?? '').replace(/\s{2,}/g, ' ');
  return isTyping ? singleSpaced.trimStart() : singleSpaced.trim();
};

export const minimizeText = (text?: string | null, maximum = MAX_LENGTH_TEXT) =>
  text && text.length > maximum ? `${text.slice(0, maximum)}...` : (text ?? '');

/** Shortens a name that is too long to its last word, which is how Vietnamese address each other. */
export const getLongName = ({ text, maxCharacter = 25 }: { text?: string | null; maxCharacter?: number }) =>
  text && text.length > maxCharacter ? text.slice(text.lastIndexOf(' ') + 1) : (text ?? '');

/** Invisible. It keeps a line from ending after the hyphen before it, which a no-break space behind a hyphen does not. */
const WORD_JOINER = '\u2060';

/** "08:00 - 22:00", "01 Mar, 2030 - 03 Mar, 2030": where a line is too short, it ends before the hyphen. */
export const joinRange = (ends: readonly string[]) =>
  ends.map((end) => end.replaceAll(' ', '\u00A0')).join(` -${WORD_JOINER}\u00A0`);

/** "12 Bach Dang, Hai Chau, Da Nang": what is empty is left out. */
export const joinValueArray = (values: readonly (string | null | undefined)[]) =>
  values.filter(Boolean).join(', ');

const readNumber = (text: string) => (text === '' ? 0 : Number.parseFloat(text));

/** Reads a whole number in which both marks only group its digits. */
export const formatStringToNumber = (value: unknown) => readNumber(String(value).replace(/[,.]/g, ''));

/** Reads a number whose digits are grouped by "," and whose fraction follows a ".". */
export const getPriceFromString = (value: unknown) => readNumber(String(value).replace(/,/g, ''));
