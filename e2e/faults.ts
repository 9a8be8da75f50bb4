/**
 * Runs in the page, with the texts of its language by key. The touch area is that of a phone, where it reaches
 * beyond the element as `hitSlop` says.
 */
export const findFaults = (texts: Record<string, string>) => {
  // The least side of a touch area in CSS pixels, and also the distance from the right edge at
  // which groundOf looks for what is under a long text.
  const LEAST = 44;
  const LONG_LABEL = 30;
  // A set, so that twenty equal rows with the same small button give one message and not twenty.
  const faults = new Set<string>();
  const ownTexts = new Set(Object.values(texts));
  const nameOf = (element: Element) =>
    `${element.getAttribute('role') ?? element.tagName.toLowerCase()} "${(element.getAttribute('aria-label') ?? element.textContent ?? '').slice(0, 40)}"`;

  type Slop = { top?: number; bottom?: number; left?: number; right?: number };
  type Fiber = { memoizedProps?: { hitSlop?: Slop | number }; type: unknown; return?: Fiber };
  // React hangs its fiber on the DOM node under a key with a random ending, hence the search by
  // prefix. The climb starts above the node's own fiber and ends at the next one whose type is a
  // string, a real element, so the slop of an outer element is never credited to this one.
  const slopOf = (element: Element) => {
    const key = Object.keys(element).find((each) => each.startsWith('__reactFiber$'));
    let fiber = key ? (element as unknown as Record<string, Fiber>)[key]?.return : undefined;
    while (fiber && typeof fiber.type !== 'string') {
      const slop = fiber.memoizedProps?.hitSlop;
      // One number counts for both sides of each direction: a box of 24 with a hitSlop of 10 is 44
      // wide to a finger.
      if (typeof slop === 'number') return { x: slop * 2, y: slop * 2 };
      if (slop) return { x: (slop.left ?? 0) + (slop.right ?? 0), y: (slop.top ?? 0) + (slop.bottom ?? 0) };
      fiber = fiber.return;
    }
    return { x: 0, y: 0 };
  };

  // Only the middle of the box is tried. A middle outside the window finds nothing, so whatever is
  // scrolled away is passed over. An ancestor counts as well as a descendant, because an element
  // that takes no presses lets the point fall through to what holds it.
  const isInFront = (element: Element, { left, top, width, height }: DOMRect) => {
    const front = document.elementFromPoint(left + width / 2, top + height / 2);
    return !!front && (element.contains(front) || front.contains(element));
  };
  const pressable =
    'button, a[href], input, textarea, [role=button], [role=link], [role=tab], [role=checkbox], [role=radio], [role=switch], [role=menuitem], [role=combobox]';
  for (const element of document.querySelectorAll(pressable)) {
    const box = element.getBoundingClientRect();
    if (!box.width || !box.height || !isInFront(element, box)) continue;
    const slop = slopOf(element);
    const [width, height] = [Math.round(box.width + slop.x), Math.round(box.height + slop.y)];
    // Fields are gathered with the other controls but are exempt from the least size.
    const isField = /^(INPUT|TEXTAREA)$/.test(element.tagName);
    if (!isField && Math.min(width, height) < LEAST)
      faults.add(`small: ${nameOf(element)} ${width}x${height}`);
  }

  type Color = { rgb: number[]; alpha: number };
  // Computed colours come as rgb() or rgba(). Without a fourth number the colour is opaque.
  const readColor = (text: string): Color => {
    const [red = 0, green = 0, blue = 0, alpha = 1] = (text.match(/[\d.]+/g) ?? []).map(Number);
    return { rgb: [red, green, blue], alpha };
  };
  // Mixes a translucent colour with the one below it: black with an alpha of 0.5 on white gives
  // 127.5 for each part.
  const lay = ({ rgb, alpha }: Color, below: number[]) =>
    rgb.map((part, index) => part * alpha + below[index]! * (1 - alpha));
  // The relative luminance of WCAG, from 0 for black to 1 for white. The parts have to be made
  // linear before they are weighted.
  const lightOf = (rgb: number[]) => {
    const [red, green, blue] = rgb.map((part) =>
      part / 255 <= 0.04045 ? part / 255 / 12.92 : ((part / 255 + 0.055) / 1.055) ** 2.4,
    );
    return 0.2126 * red! + 0.7152 * green! + 0.0722 * blue!;
  };
  /** The colour that a text stands on; nothing where that is a picture. */
  const groundOf = (element: Element, { left, top, width, height }: DOMRect) => {
    const layers: Color[] = [];
    // A line that ends in dots is longer than what is seen of it.
    const x = width > innerWidth / 2 ? Math.min(left + width / 2, innerWidth - LEAST) : left + width / 2;
    // The stack runs from the topmost element down. What lies above the text's element is cut off;
    // if the element is not in the stack at all, the whole stack is used.
    const stack = document.elementsFromPoint(x, top + height / 2);
    for (const layer of stack.slice(Math.max(0, stack.indexOf(element)))) {
      const { backgroundColor, backgroundImage } = getComputedStyle(layer);
      if (backgroundImage !== 'none' || /^(img|video|canvas|svg|path)$/i.test(layer.tagName))
        return undefined;
      const color = readColor(backgroundColor);
      if (color.alpha) layers.push(color);
      // Nothing below an opaque layer can shine through, so a picture further down does not matter
      // either.
      if (color.alpha === 1) break;
    }
    // Blends from the lowest layer up, beginning with white for a page that has no opaque ground.
    return layers.reduceRight((below, layer) => lay(layer, below), [255, 255, 255]);
  };
  const hex = (rgb: number[]) =>
    `#${rgb.map((part) => Math.round(part).toString(16).padStart(2, '0')).join('')}`;
  const checkContrast = (element: Element, box: DOMRect, look: CSSStyleDeclaration, text: string) => {
    if (element.closest('[aria-disabled=true], :disabled')) return;
    const ground = groundOf(element, box);
    if (!ground) return;
    // The text's own colour may be translucent too, and is judged as it looks on its ground.
    const color = lay(readColor(look.color), ground);
    const [one, other] = [lightOf(color) + 0.05, lightOf(ground) + 0.05];
    // Lighter over darker, whichever of them is the text: black on white is 1.05 / 0.05, which is
    // 21.
    const contrast = Math.max(one, other) / Math.min(one, other);
    const size = parseFloat(getComputedStyle(element).fontSize);
    // Text of 24 pixels or more needs 3, smaller text 4.5. For a placeholder the size is that of
    // its field.
    if (contrast < (size >= 24 ? 3 : 4.5))
      faults.add(`contrast ${contrast.toFixed(1)}: ${hex(color)} on ${hex(ground)} "${text.slice(0, 30)}"`);
  };
  // Contrast waits until the end, because it needs a style that changes what elementFromPoint
  // finds, and isInFront must have judged the page without it.
  const shown: Parameters<typeof checkContrast>[] = [];
  // A placeholder is no text node, so the walk through the texts below would miss it. It is seen
  // only while the field is empty.
  for (const field of document.querySelectorAll<HTMLInputElement>(
    'input[placeholder], textarea[placeholder]',
  )) {
    const box = field.getBoundingClientRect();
    if (box.width && isInFront(field, box) && !field.value)
      shown.push([field, box, getComputedStyle(field, '::placeholder'), field.placeholder]);
  }

  /** A row that can be scrolled, or a line that ends in dots. */
  const isHeld = (element: Element | null): boolean => {
    // The climb through the parents ends here, above the root element.
    if (!element) return false;
    const { overflowX, textOverflow } = getComputedStyle(element);
    return /(auto|scroll)/.test(overflowX) || textOverflow === 'ellipsis' || isHeld(element.parentElement);
  };
  const nodes = document.createTreeWalker(document.body, NodeFilter.SHOW_TEXT);
  while (nodes.nextNode()) {
    const text = nodes.currentNode.textContent?.trim() ?? '';
    const parent = nodes.currentNode.parentElement;
    if (!text || !parent || /^(SCRIPT|STYLE)$/.test(parent.tagName)) continue;
    const range = document.createRange();
    // The range measures the text itself, whose box may be narrower than its parent or reach
    // beyond it.
    range.selectNodeContents(nodes.currentNode);
    const box = range.getBoundingClientRect();
    if (!box.width || !isInFront(parent, parent.getBoundingClientRect())) continue;
    // Pictograms have characters of their own.
    if (!/^\p{Co}+$/u.test(text)) shown.push([parent, box, getComputedStyle(parent), text]);
    // A text that equals a key was shown without being translated; the pattern finds values that
    // were turned into words by mistake.
    if (text in texts || /\b(undefined|NaN|\[object)\b/.test(text))
      faults.add(`raw text: "${text.slice(0, 60)}"`);
    if ((box.left < -1 || box.right > innerWidth + 1) && !isHeld(parent))
      faults.add(`outside: "${text.slice(0, 60)}"`);
    const label = parent.closest('[role=button], [role=tab], [role=heading], button');
    const { overflowX, lineHeight, fontSize } = getComputedStyle(parent);
    const isTooWide = parent.scrollWidth > parent.clientWidth + 1;
    // Half a line of tolerance: with a line height of 20, more than 10 hidden pixels count. A line
    // height of "normal" is not a number, so the font size stands in for it.
    const isTooLong =
      parent.scrollHeight > parent.clientHeight + (parseFloat(lineHeight) || parseFloat(fontSize)) / 2;
    // A preview of what somebody wrote may end in dots, the app's own words may not.
    const isWhole = ownTexts.has(text) || (label && isTooWide && text.length <= LONG_LABEL);
    if (isWhole && (isTooWide || isTooLong) && overflowX === 'hidden')
      faults.add(`cut: "${text.slice(0, 60)}"`);
  }
  // Else pictures that take no presses are not found under the texts on them.
  const style = document.head.appendChild(document.createElement('style'));
  // The lookups in checkContrast see this at once, since the browser brings its styles up to date
  // before it answers them.
  style.textContent = '* { pointer-events: auto !important }';
  for (const text of shown) checkContrast(...text);
  style.remove();
  return [...faults];
};
