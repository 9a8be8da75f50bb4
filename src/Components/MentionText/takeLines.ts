import type { Part } from '@/Components/mentionKit';

/** The most letters that a line can hold. */
const LONGEST_LINE = 500;

const findEnd = (text: string, lines: number) => {
  let end = 0;
  for (let line = 0; line < lines; line += 1) {
    const next = text.indexOf('\n', end) + 1;
    if (!next) return Math.min(text.length, lines * LONGEST_LINE);
    end = next;
  }
  return Math.min(end, lines * LONGEST_LINE);
};

/**
 * The beginning of a text, enough to fill so many lines of any width. To draw and measure what lies behind a
 * fold takes seconds when somebody has written thousands of lines.
 */
export const takeLines = (parts: readonly Part[], plainText: string, lines: number): readonly Part[] => {
  const end = findEnd(plainText, lines);
  if (end === plainText.length) return parts;
  let from = 0;
  return parts.flatMap((part) => {
    const room = end - from;
    from += part.text.length;
    if (room <= 0) return [];
    return part.data || part.text.length <= room ? part : { ...part, text: part.text.slice(0, room) };
  });
};
