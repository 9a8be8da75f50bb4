import { MENTION_REGEX_STRING } from '@/Utils/textPatterns';

const TARGET = 300;
const MOST_BREAKS = 6;

const getIndexOf6ThBreakLine = (text: string) => {
  let count = 0;
  for (const { index } of text.matchAll(/[\n\v\r\u2028\u2029]/g)) {
    count += 1;
    if (count === MOST_BREAKS) return index;
  }
  return -1;
};

/** Keeps together what stands around the target: a mention, or the two halves of an emoji. */
const getNearCharLimit = (text: string, target: number) => {
  for (const { index, 0: mention } of text.matchAll(new RegExp(MENTION_REGEX_STRING, 'gi'))) {
    if (index >= target) break;
    const end = index + mention.length;
    if (end >= target) return end;
  }
  return /^[\uD800-\uDBFF][\uDC00-\uDFFF]/.test(text.slice(target - 1, target + 1)) ? target - 1 : target;
};

/** How much of a long message is shown at first: some three hundred letters, and six lines at most. */
export const getCharLimit = ({ message = '', targetCharLimit = TARGET }) => {
  const limit = getNearCharLimit(message, targetCharLimit);
  const lastBreak = getIndexOf6ThBreakLine(message);
  return lastBreak < 0 ? limit : Math.min(limit, lastBreak + 1);
};
