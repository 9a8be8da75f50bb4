import { LANGUAGES_WRITE_FROM_RIGHT } from '@/Config/languagesList';

import { getUpCaseFirstChar } from './textFormat';

export const capitalizeFirstLetter = (text?: string | null) => getUpCaseFirstChar(text ?? '');

export const isLanguageWriteFromRight = (code: unknown) =>
  LANGUAGES_WRITE_FROM_RIGHT.includes(String(code).toLowerCase());

const NEVER_IN_A_TEXT = 'Tavurooooooooooooooooooooooooooooo';

/** Finds a name inside a sentence, letter by letter; a missing name is found nowhere. */
export const createRegex = (text?: string | null) =>
  new RegExp((text || NEVER_IN_A_TEXT).replace(/[\\^$.*+?()[\]{}|/-]/g, '\\$&'));
