/** As high as the bars that lie over the beginning and the end of a page. */
const BARS = '80px';

/** A browser brings what gets the focus to the edge of its page, where a bar may cover it. */
export const keepInSight = (element: Element) => {
  if (element.clientHeight > window.innerHeight / 2) return;
  let page = element.parentElement;
  while (page && !/auto|scroll/.test(getComputedStyle(page).overflowY)) page = page.parentElement;
  if (!page) return;
  page.style.scrollPaddingBlock = BARS;
  element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
};
