import { replaceShown } from './changeText';
import { mentionRegEx } from './parseValue';
import type { Part, PartType, Selection, Suggestion } from './types';

const WORD = /^[^\s.,;:!?…/\\()[\]{}<>"“”«»@&]+$/;
const isLetter = (sign: string) =>
  /[\w\u0300-\u036f]/.test(sign) || sign.toLowerCase() !== sign.toUpperCase();
const startsWithCapital = ([first]: string) => first !== first.toLowerCase();

/** The most words of a name in small letters: few people type its capitals when they look for it ("nguyễn văn a"). */
const LONGEST_SMALL_NAME = 5;

/** The words of a name, also while the next one is still to come. Longer texts need capitals to be one. */
const isKeyword = (text: string) => {
  if (!text) return true;
  const words = (text.endsWith(' ') ? text.slice(0, -1) : text).split(' ');
  return (
    words.every((word) => WORD.test(word)) &&
    (words.length <= LONGEST_SMALL_NAME || words.slice(1).every(startsWithCapital))
  );
};

/** The plain text between the cursor and the mention or the beginning before it. */
const getTextBefore = (parts: readonly Part[], cursor: number) => {
  let from = 0;
  for (const { text, data } of parts) {
    const to = from + text.length;
    if (cursor > from && cursor <= to) return data ? '' : text.slice(0, cursor - from);
    from = to;
  }
  return '';
};

/** What is being typed at the cursor to find somebody or something, by the trigger before it. */
export const getMentionPartSuggestionKeywords = (
  parts: readonly Part[],
  plainText: string,
  selection: Selection,
  partTypes: readonly PartType[],
): Record<string, string | undefined> => {
  if (selection.start !== selection.end) return {};
  // The selection may be one event behind the text.
  const text = getTextBefore(parts, Math.min(selection.end, plainText.length));
  const at = Math.max(...partTypes.map(({ trigger }) => text.lastIndexOf(trigger)));
  // An e-mail address or "R&D" mentions nobody.
  if (at < 0 || (at > 0 && isLetter(text[at - 1]))) return {};
  const keyword = text.slice(at + 1);
  return isKeyword(keyword) ? { [text[at]]: keyword } : {};
};

const toName = (name: string) => name.replace(/[[\]]/g, '').replace(/\s+/g, ' ').trim();

/**
 * A mention as it is stored. `kind` is "user" or the key of a place ("where", "food" ...). Nothing when nobody
 * could read it.
 */
export const makeMention = (trigger: string, { id, name }: Suggestion, kind: string) => {
  const mention = `${trigger}[${toName(name)}](${kind.toLowerCase()}Id:${id})`;
  return mentionRegEx.exec(mention)?.[0] === mention ? mention : undefined;
};

/**
 * The stored text with the mention of the suggestion in place of what was typed to find it; nothing when no
 * keyword of that trigger stands at the cursor, or when nobody could read the mention.
 */
export const generateValueWithAddedSuggestion = (
  parts: readonly Part[],
  partType: PartType,
  plainText: string,
  selection: Selection,
  suggestion: Suggestion,
  kind: string,
): string | undefined => {
  const { trigger, isInsertSpaceAfterMention } = partType;
  const keyword = getMentionPartSuggestionKeywords(parts, plainText, selection, [partType])[trigger];
  const mention = makeMention(trigger, suggestion, kind);
  if (keyword === undefined || !mention) return undefined;

  const end = Math.min(selection.end, plainText.length);
  const blank = isInsertSpaceAfterMention && !/^\s/.test(plainText.slice(end)) ? ' ' : '';
  return replaceShown(parts, { start: end - keyword.length - trigger.length, end }, mention + blank);
};
