// A plate on a table, seen from above, with small things around it.
import { layOver } from './layers.mjs';
import { mix, startPainting } from './painting.mjs';

/**
 * Draws a wooden table, a plate and soft shadows, then lays emoji over the drawing and turns it
 * into a JPEG. photographDish sets positions as shares of SIDE, and one list of layers places both
 * the shadows and the emoji, so the two stay matched. The index picks the table's colours and the
 * seed.
 */
const SIDE = 1080;
const BOARDS = 6;
const TABLES = [
  ['#b07b4f', '#7d4f2e'],
  ['#d8d2c8', '#b4aca0'],
  ['#3f5b57', '#27403d'],
  ['#e9c9a3', '#c99a68'],
];
/**
 * Centres for the things around the plate. A fifth thing would find no entry to spread and throw a
 * TypeError.
 */
const CORNERS = [
  [0.15, 0.17],
  [0.86, 0.2],
  [0.14, 0.88],
  [0.87, 0.86],
];

function paintTable({ random, between, add }, [light, dark]) {
  const board = SIDE / BOARDS;
  add(`<rect width="${SIDE}" height="${SIDE}" fill="${light}"/>`);
  for (let i = 0; i < BOARDS; i++) {
    // A board takes up 180 but is drawn 5 narrower, so the ground shows through as a joint.
    add(
      `<rect x="${i * board}" width="${board - 5}" height="${SIDE}" fill="${mix(light, dark, random() * 0.6)}"/>`,
    );
    for (let grain = 0; grain < 9; grain++)
      add(
        `<path d="M${(i + random()) * board} ${random() * SIDE}q${between(-6, 6)} ${SIDE * 0.1} 0 ${SIDE * between(0.1, 0.4)}" stroke="${dark}" stroke-width="${between(1, 3)}" fill="none" opacity=".35"/>`,
      );
  }
}

function paintPlate({ glow, slope, add }, shadow) {
  const light = slope(
    [
      [0, '#fff', 0.4],
      [1, '#000', 0.25],
    ],
    'x2="1" y2="1"',
  );
  const china = glow([
    [0.6, '#fdfdfb'],
    [0.72, '#dfe3e4'],
    [0.76, '#fff'],
    [1, '#eef1f2'],
  ]);
  // The light comes from the upper left, so the plate's shadow sits to the right and below.
  // Drawing it twice deepens its centre from 0.6 to 0.84.
  add(
    `<rect width="${SIDE}" height="${SIDE}" fill="${light}"/>`,
    `<circle cx="${SIDE * 0.52}" cy="${SIDE * 0.56}" r="${SIDE * 0.44}" fill="${shadow}"/>`.repeat(2),
    `<circle cx="${SIDE / 2}" cy="${SIDE * 0.52}" r="${SIDE * 0.36}" fill="${china}"/>`,
  );
}

/** @param {string[]} food names of emoji: what lies on the plate, then what lies around it */
export async function photographDish([main, ...around], index) {
  const painting = startPainting(SIDE, SIDE, (index + 1) * 31);
  const shadow = painting.glow([
    [0, '#000', 0.6],
    [0.5, '#000', 0.27],
    [1, '#000', 0],
  ]);
  paintTable(painting, TABLES[(index + 1) % TABLES.length]);
  paintPlate(painting, shadow);
  const layers = [
    [`fluent-emoji:${main}`, 0.5, 0.51, 0.5],
    ...around.map((name, i) => [`fluent-emoji:${name}`, ...CORNERS[i], 0.2]),
  ];
  // Shadows go into the drawing before it is rendered, as the emoji lie on top. The main dish, at
  // 0.51 with size 0.5, has its shadow centred at 0.72.
  for (const [, x, y, size] of layers)
    painting.add(
      `<ellipse cx="${x * SIDE}" cy="${(y + size * 0.42) * SIDE}" rx="${(size * SIDE) / 2}" ry="${size * SIDE * 0.13}" fill="${shadow}"/>`,
    );
  const dish = await layOver(layers, SIDE, SIDE, Buffer.from(painting.toSvg()));
  return dish.flatten().jpeg({ quality: 84 });
}
