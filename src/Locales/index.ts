import { LANGUAGE } from '@/Config/language';
import { platform } from '@/Device/platform';
import { en } from './en';
import { vi } from './vi';

export type TextKey = keyof typeof en;
export type TextValues = Record<string, string | number>;

const texts: Record<LANGUAGE, Record<string, string>> = { en, vi };

/** The language that the app speaks until a stored or chosen one replaces it. */
export const DEVICE_LANGUAGE: LANGUAGE = platform.languageTag.includes('vi') ? LANGUAGE.VI : LANGUAGE.EN;

let current = DEVICE_LANGUAGE;

export const getLocale = (): LANGUAGE => current;

/** Texts already on screen change when their screens are drawn again. */
export const setLocale = (language: LANGUAGE): void => {
  current = language;
};

export const getOtherLanguage = (language: string): LANGUAGE =>
  language.toLowerCase() === LANGUAGE.EN ? LANGUAGE.VI : LANGUAGE.EN;

// Some texts close a placeholder with one brace only: "{{username} left the conversation".
const PLACEHOLDER = /\{\{(\w+)\}\}?/g;
/** What English texts count: of one thing they speak in the singular. */
const COUNTED = /(\{\{(number|count)\}\} (?:other )?(?:comment|like|location|review|user))s\b/;

/**
 * The text of a key in the current language, with the named values put in. Where a key is made of parts that
 * the type check cannot follow, write `as TextKey`: an unknown one is reported in the log and comes back as it is.
 */
export function t(key?: TextKey | null, values: TextValues = {}): string {
  if (!key) return '';
  if (key.trim().endsWith('.')) {
    console.info(`Ignore an incomplete key ${key}`);
    return '';
  }
  if (!Object.hasOwn(en, key)) {
    console.warn(`Missing key ${key}`);
    return key;
  }
  // A value may itself hold "{{" or "$&": a function puts it in unread.
  const text = texts[current][key].replace(COUNTED, (many, one: string, name: string) =>
    String(values[name]) === '1' ? one : many,
  );
  return text.replace(PLACEHOLDER, (_, name: string) => String(values[name] ?? ''));
}
