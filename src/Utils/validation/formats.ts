import { isNil } from '../isNilOrEmpty';

// No two repeats that take the same letters stand side by side: a crafted text would freeze the screen.
const LOCAL_PART = String.raw`(?:[a-z\d-]+(?:[._][a-z\d-]+)*|".+")`;
const DOMAIN = String.raw`(?:\[\d{1,3}(?:\.\d{1,3}){3}\]|(?:[a-z\d-]+\.)+[a-z]{2,})`;
const EMAIL = new RegExp(`^${LOCAL_PART}@${DOMAIN}$`, 'i');

// Letters of all scripts, with the marks that some of them write apart.
const LETTER = /\p{L}/u;
const NAME = /^[\p{L}\p{M}\d\s'’‘-]+$/u;
const ADDRESS = /^[\p{L}\p{M}\d\s/,.'’‘-]+$/u;

/** A missing value is no text; phones may type a letter and its marks as two characters. */
export const toText = (value: unknown): string => (isNil(value) ? '' : String(value).normalize('NFC'));

const hasLetterAndFits = (pattern: RegExp) => (value: unknown) => {
  const text = toText(value);
  return LETTER.test(text) && pattern.test(text);
};

export const validateEmail = (text: unknown): boolean => EMAIL.test(toText(text));
export const validName = hasLetterAndFits(NAME);
export const isAddress = hasLetterAndFits(ADDRESS);
