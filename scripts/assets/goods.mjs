// A basket heaped with one kind of thing, on a market table.
import { develop } from './landscape.mjs';
import { evenly, mix, startPainting } from './painting.mjs';

/**
 * Makes the picture in three depths: a drawn background of blurred stalls and a table, a heap of
 * one emoji, and the front of a basket. photographGoods keeps the basket in a painting of its own,
 * because develop has to put the emoji between the two drawings. The index sets both the cloth and
 * the seed.
 */
const SIDE = 1080;
const TABLE = SIDE * 0.7;
const CLOTHS = ['#c8433f', '#2f7f86', '#e0a13c', '#5a7d3a', '#3c5a99'];
/** How many lie in each row of the heap, the lowest first. */
const HEAP = [5, 4, 3, 2];

/** Other stalls, out of focus. */
function paintMarket({ between, random, slope, glow, add }, cloth) {
  add(`<rect width="${SIDE}" height="${SIDE}" fill="${slope(evenly(['#f6d79a', '#d99a62', '#8a5a4a']))}"/>`);
  const colors = [cloth, '#f2c14e', '#7fae5c', '#e5734a', '#fdf0d0', '#a6456a'];
  for (let i = 0; i < 46; i++) {
    const color = colors[Math.floor(random() * colors.length)];
    const disc = glow([
      [0, color, 0.75],
      [0.7, color, 0.5],
      [1, color, 0],
    ]);
    // Discs can hang up to 120 below TABLE; the table is painted afterwards and cuts them off at
    // its edge.
    add(
      `<circle cx="${between(0, SIDE)}" cy="${between(SIDE * 0.2, TABLE)}" r="${between(40, 120)}" fill="${disc}" opacity="${between(0.3, 0.8)}"/>`,
    );
  }
  const bulb = glow([
    [0, '#fffbe0', 0.95],
    [0.2, '#ffe8a0', 0.6],
    [1, '#ffd070', 0],
  ]);
  for (let i = 0; i < 5; i++)
    add(
      `<circle cx="${SIDE * (0.1 + i * 0.2)}" cy="${SIDE * (0.1 + (i % 2) * 0.05)}" r="110" fill="${bulb}"/>`,
    );
}

function paintTable({ slope, add }, cloth) {
  const squares = 12;
  const size = SIDE / squares;
  add(
    `<rect y="${TABLE}" width="${SIDE}" height="${SIDE - TABLE}" fill="${slope(evenly([mix(cloth, '#ffffff', 0.25), mix(cloth, '#000000', 0.2)]))}"/>`,
  );
  // Stripes widen towards the viewer: distances from the middle are scaled by 0.9 at the back and
  // 1.3 at the front, so a stripe of 90 is 81 wide above and 117 below.
  for (let i = 0; i < squares; i += 2)
    add(
      `<path d="M${SIDE / 2 + (i * size - SIDE / 2) * 0.9} ${TABLE}h${size * 0.9}L${SIDE / 2 + ((i + 1) * size - SIDE / 2) * 1.3} ${SIDE}h${-size * 1.3}Z" fill="#fff" opacity=".28"/>`,
    );
  for (let row = 0; row < 3; row++)
    add(
      `<rect y="${TABLE + row * SIDE * 0.11}" width="${SIDE}" height="${SIDE * 0.05}" fill="#fff" opacity=".22"/>`,
    );
}

/** The front of a woven basket, which hides the feet of what lies in it. */
function drawBasket({ slope, add }) {
  const [left, right, top, foot] = [SIDE * 0.14, SIDE * 0.86, SIDE * 0.64, SIDE * 0.9];
  const lean = SIDE * 0.07;
  // Gives the left edge, right edge and y at a share of the way down, 0 at the rim and 1 at the
  // foot, so the rows of weave shorten with the slanting sides.
  const at = (part) => [left + lean * part, right - lean * part, top + (foot - top) * part];
  const straw = slope(evenly(['#d9a860', '#a8743c']));
  add(
    `<path d="M${left} ${top}H${right}L${right - lean} ${foot}Q${SIDE / 2} ${foot + 36} ${left + lean} ${foot}Z" fill="${straw}"/>`,
  );
  const rows = 6;
  for (let row = 0; row < rows; row++) {
    const [start, end, y] = at((row + 0.5) / rows);
    const strands = 15;
    const size = (end - start) / strands;
    for (let i = 0; i < strands; i++)
      if ((i + row) % 2)
        add(
          `<rect x="${start + i * size}" y="${y - 19}" width="${size}" height="36" rx="14" fill="#f0c985" opacity=".75"/>`,
        );
  }
  // Comes last, so that the rim covers the upper edge of the weave.
  add(
    `<rect x="${left - 22}" y="${top - 20}" width="${right - left + 44}" height="44" rx="22" fill="#b98246"/>`,
    `<rect x="${left - 14}" y="${top - 14}" width="${right - left + 28}" height="14" rx="7" fill="#e9c080"/>`,
  );
}

/** @param {string} thing name of an emoji */
export async function photographGoods(thing, index) {
  const painting = startPainting(SIDE, SIDE, (index + 1) * 71);
  const { glow, between, add } = painting;
  const cloth = CLOTHS[index % CLOTHS.length];
  paintMarket(painting, cloth);
  paintTable(painting, cloth);
  const shadow = glow([
    [0, '#000', 0.55],
    [1, '#000', 0],
  ]);
  add(`<ellipse cx="${SIDE / 2}" cy="${SIDE * 0.91}" rx="${SIDE * 0.42}" ry="60" fill="${shadow}"/>`);
  const size = 0.21;
  // Rows are centred on 0.5 and shrink by one, so things sit over the gaps below: five at about
  // 0.22, 0.36, 0.5, 0.64 and 0.78, then four at 0.29, 0.43, 0.57 and 0.71. Steps of 0.142 are
  // smaller than the size, so neighbours overlap.
  const heap = HEAP.flatMap((count, row) =>
    Array.from({ length: count }, (_, i) => [
      `fluent-emoji:${thing}`,
      0.5 + (i - (count - 1) / 2) * 0.142 + between(-0.008, 0.008),
      0.6 - row * 0.105 + between(-0.01, 0.01),
      size,
      Math.round(between(-24, 24)),
    ]),
  );
  // Must be as large as the background it is laid over. Its seed does not matter, as drawBasket
  // uses no random numbers.
  const basket = startPainting(SIDE, SIDE, 0);
  drawBasket(basket);
  // The upper rows lie behind the lower ones.
  return develop(painting, heap.toReversed(), basket);
}
