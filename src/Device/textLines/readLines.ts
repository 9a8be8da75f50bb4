import type { TextLine } from './types';

const WORDS = /\n|\S+[^\S\n]*|[^\S\n]+/g;

/** The lines into which the browser has broken the text of an element. */
export function readLines(element: HTMLElement): TextLine[] {
  const top = element.getBoundingClientRect().top;
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  const lines: (TextLine & { bottom: number })[] = [];
  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    for (const { 0: word, index } of (node.nodeValue ?? '').matchAll(WORDS)) {
      const line = lines.at(-1);
      if (word === '\n') {
        if (line) line.text += word;
        continue;
      }
      range.setStart(node, index);
      range.setEnd(node, index + word.length);
      const box = range.getClientRects()[0];
      if (!box) continue;
      if (line && box.top < line.bottom - 1) line.text += word;
      else lines.push({ text: word, y: box.top - top, bottom: box.bottom });
    }
  }
  return lines.map(({ text, y }) => ({ text, y }));
}
