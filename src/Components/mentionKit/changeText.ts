import type { Part, Selection } from './types';

const toStored = ({ text, data }: Part) => (data ? `${data.trigger}[${data.name}](${data.id})` : text);

/** Puts a text in place of a stretch of the shown one. A mention that loses letters becomes plain text. */
export const replaceShown = (parts: readonly Part[], { start, end }: Selection, text: string) => {
  let before = '';
  let after = '';
  let from = 0;
  for (const part of parts) {
    const to = from + part.text.length;
    if (to <= start) before += toStored(part);
    else if (from >= end) after += toStored(part);
    else {
      before += part.text.slice(0, Math.max(0, start - from));
      after += part.text.slice(Math.max(0, end - from));
    }
    from = to;
  }
  return before + text + after;
};

const countCommon = (one: string, other: string, fromEnd = false) => {
  const shortest = Math.min(one.length, other.length);
  const at = (text: string, index: number) => (fromEnd ? text.at(-1 - index) : text[index]);
  let count = 0;
  while (count < shortest && at(one, count) === at(other, count)) count += 1;
  return count;
};

/**
 * The stretch of the old text that was replaced. Where equal letters meet there are several readings ("aa"
 * that became "a" lost either one): the one that leaves all mentions whole is taken.
 */
const findReplaced = (parts: readonly Part[], oldText: string, newText: string): Selection => {
  const head = countCommon(oldText, newText);
  const tail = countCommon(oldText, newText, true);
  const overlap = Math.max(0, head + tail - Math.min(oldText.length, newText.length));
  const length = oldText.length - head - tail + overlap;

  let from = 0;
  const mentions = parts.flatMap(({ text, data }) => {
    const start = from;
    from += text.length;
    return data ? [{ start, end: from }] : [];
  });
  const sparesMentions = (start: number) =>
    mentions.every((mention) => start >= mention.end || start + length <= mention.start);

  let start = head;
  while (start > head - overlap && !sparesMentions(start)) start -= 1;
  return sparesMentions(start) ? { start, end: start + length } : { start: head, end: head + length };
};

/**
 * The stored text after an edit of the shown one: mentions that the edit left whole stay mentions. `selection`
 * is the one before the edit: it tells which of two equal names was selected and replaced.
 * Markup that somebody types or pastes becomes a mention.
 */
export const generateValueFromPartsAndChangedText = (
  parts: readonly Part[],
  oldText: string,
  newText: string,
  selection?: Selection,
) => {
  const isSelected = selection && selection.start < selection.end;
  const fits =
    isSelected &&
    newText.length >= selection.start + oldText.length - selection.end &&
    newText.startsWith(oldText.slice(0, selection.start)) &&
    newText.endsWith(oldText.slice(selection.end));
  const replaced = fits ? selection : findReplaced(parts, oldText, newText);
  const kept = oldText.length - replaced.end;
  return replaceShown(parts, replaced, newText.slice(replaced.start, newText.length - kept));
};
