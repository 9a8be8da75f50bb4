/*
 * Looks up languages in LANGUAGES_LIST: by code directly in the object, by name through entries, a
 * flat copy made once when the module loads. The lists of names and codes therefore share one
 * order.
 */
import { LANGUAGES_LIST } from '@/Config/languages';

const entries = Object.entries(LANGUAGES_LIST).map(([code, language]) => ({ code, ...language! }));

const getName = (code: string) => LANGUAGES_LIST[code]?.name ?? '';
const getNativeName = (code: string) => LANGUAGES_LIST[code]?.nativeName ?? '';

/** Languages by their codes. A code that is not listed has empty names. */
export const LanguageSevice = {
  getLanguages: (codes: string[] = []) =>
    codes.map((code) => ({ code, name: getName(code), nativeName: getNativeName(code) })),
  getName,
  getNativeName,
  getAllNames: () => entries.map(({ name }) => name),
  getAllNativeNames: () => entries.map(({ nativeName }) => nativeName),
  // Matches the whole name, own or native, in any case; the first entry wins, and an unknown name
  // gives an empty code.
  getCode: (name: string) => {
    const wanted = name.toLowerCase();
    const entry = entries.find((language) =>
      [language.name, language.nativeName].some((known) => known.toLowerCase() === wanted),
    );
    return entry?.code ?? '';
  },
  getAllCodes: () => entries.map(({ code }) => code),
  validate: (code: string) => code in LANGUAGES_LIST,
};
