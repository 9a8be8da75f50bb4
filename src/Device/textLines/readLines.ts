import type { TextLine } from './types';

/** How many lines the browser has broken the text of an element into, no more than `most`. */
export function countLines(element: HTMLElement, most = Infinity) {
  const range = document.createRange();
  range.selectNodeContents(element);
  let count = 0;
  let bottom = -Infinity;
  for (const box of range.getClientRects()) {
    if (box.top <= bottom - 1) continue;
    if (count === most) break;
    count += 1;
    bottom = box.bottom;
  }
  return count;
}

/**
 * The lines into which the browser has broken the text of an element, no more than `most`: in a long text each
 * question for the place of a letter takes long.
 */
export function readLines(element: HTMLElement, most = Infinity): TextLine[] {
  const top = element.getBoundingClientRect().top;
  const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
  const range = document.createRange();
  const lines: TextLine[] = [];
  let bottom = -Infinity;

  const findBox = (node: Node, at: number) => {
    range.setStart(node, at);
    range.setEnd(node, at + 1);
    return range.getClientRects()[0];
  };
  const isBelow = (box?: DOMRect) => !!box && box.top > bottom - 1;

  /** Where the next line begins. Not every language has blanks to break a text at. */
  const findBreak = (node: Node, from: number, end: number) => {
    if (!isBelow(findBox(node, end - 1))) return end;
    let [above, below] = [from, end - 1];
    while (below - above > 1) {
      const middle = Math.floor((above + below) / 2);
      if (isBelow(findBox(node, middle))) below = middle;
      else above = middle;
    }
    return below;
  };

  for (let node = texts.nextNode(); node; node = texts.nextNode()) {
    const text = node.nodeValue ?? '';
    for (let from = 0; from < text.length;) {
      const box = findBox(node, from);
      if (isBelow(box)) {
        if (lines.length === most) return lines;
        lines.push({ text: '', y: box!.top - top });
        bottom = box!.bottom;
      }
      const next = findBreak(node, from, text.indexOf('\n', from) + 1 || text.length);
      const line = lines.at(-1);
      if (line) line.text += text.slice(from, next);
      from = next;
    }
  }
  return lines;
}
