import type { TextLine } from '@/Device/textLines/types';

/** The top of the line, within its text, on which the cursor stands; 0 before the text is laid out. */
export const lineOfCursor = (lines: readonly TextLine[], cursorEnd: number) => {
  let end = 0;
  const line = lines.find(({ text }) => {
    end += text.length;
    return cursorEnd < end || (cursorEnd === end && !text.endsWith('\n'));
  });
  // What has just been typed may still be missing in the lines.
  return (line ?? lines.at(-1))?.y ?? 0;
};
