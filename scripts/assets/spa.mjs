// A quiet corner of a bathhouse: warm stones, candles and flowers on a wooden ledge, bamboo behind.
import { develop } from './landscape.mjs';
import { evenly, mix, startPainting } from './painting.mjs';

/**
 * Paints a still life in layers of depth: air, bamboo and pale discs, then the ledge, then
 * shadows, candles and two stacks, with emoji flowers laid on by `develop`. The painters add to
 * one shared painting, and what is added later covers what came before, so the calls in
 * `photographSpa` run from back to front. The stacks and candles take an x, a foot and a size in
 * pixels and build upwards from the foot.
 */
const [WIDTH, HEIGHT] = [1080, 1350];
const LEDGE = HEIGHT * 0.74;
const TONES = [
  { air: ['#1f3d36', '#4f7f63', '#b9cf9a'], stem: '#7fae5c', wood: '#8a5a3a', cloth: '#f6f1e6' },
  { air: ['#3a2a3f', '#8f5a63', '#f0b48a'], stem: '#b98a5a', wood: '#5c3a2c', cloth: '#fbeee4' },
  { air: ['#1c3c4c', '#4e8f9a', '#cfe6d8'], stem: '#8fb98a', wood: '#a8764c', cloth: '#eef6f4' },
];

function paintBamboo({ between, slope, add }, { stem }) {
  for (let i = 0; i < 11; i++) {
    // Runs from 0 to 1 over eleven stems, so the 10 must change with the count. Later stems cover
    // earlier ones and are wider, 18 up to 60, and less see-through, 0.35 up to 0.85.
    const nearness = i / 10;
    const [x, size] = [between(-0.02, 1.02) * WIDTH, 18 + nearness * 42];
    const color = mix(stem, '#21382c', 0.55 - nearness * 0.4);
    const fill = slope(
      evenly([mix(color, '#000000', 0.35), mix(color, '#ffffff', 0.22), color]),
      'x2="1" y2="0"',
    );
    const opacity = 0.35 + nearness * 0.5;
    add(`<rect x="${x}" width="${size}" height="${LEDGE}" fill="${fill}" opacity="${opacity}"/>`);
    // The first joint is at a random height; the rest follow evenly, 190 apart on the farthest
    // stem and 250 on the nearest.
    for (let y = between(40, 200); y < LEDGE; y += 190 + nearness * 60)
      add(
        `<rect x="${x - 3}" y="${y}" width="${size + 6}" height="${7 + nearness * 6}" rx="5" fill="${mix(color, '#000000', 0.25)}" opacity="${opacity}"/>`,
      );
  }
}

/** Light that the lens has spread: pale discs behind everything. */
function paintSparks({ between, glow, add }) {
  // The light stays strong as far as 0.85 and fades out in the last stretch, which makes a disc
  // with a soft rim.
  const disc = glow([
    [0, '#fff6d8', 0.5],
    [0.85, '#fff6d8', 0.32],
    [1, '#fff6d8', 0],
  ]);
  for (let i = 0; i < 16; i++)
    add(
      `<circle cx="${between(0, WIDTH)}" cy="${between(0, LEDGE * 0.8)}" r="${between(18, 66)}" fill="${disc}" opacity="${between(0.25, 0.7)}"/>`,
    );
}

function paintLedge({ slope, between, add }, { wood }) {
  const planks = 3;
  // A plank takes 117 but is painted 113 high, so a thin line of the background shows below it.
  const size = (HEIGHT - LEDGE) / planks;
  for (let i = 0; i < planks; i++) {
    const color = mix(wood, '#000000', i * 0.12);
    const y = LEDGE + i * size;
    add(
      `<rect y="${y}" width="${WIDTH}" height="${size - 4}" fill="${slope(evenly([mix(color, '#ffffff', 0.24), color]))}"/>`,
    );
    for (let grain = 0; grain < 12; grain++)
      add(
        `<path d="M${between(-100, WIDTH)} ${y + between(12, size - 12)}q${between(80, 160)} ${between(-8, 8)} ${between(200, 420)} 0" stroke="#2a1710" stroke-width="${between(1, 3)}" fill="none" opacity=".25"/>`,
      );
  }
}

/**
 * Piles four stones up from `foot`; `size` is half the width of the lowest. `shades` has one entry
 * per stone, so the count cannot grow without it.
 */
function paintStones({ glow, between, add }, x, foot, size) {
  const shades = ['#4b5257', '#3b4247', '#5c6468', '#454c50'];
  let y = foot;
  for (let i = 0; i < 4; i++) {
    const [rx, ry] = [size * (1 - i * 0.2), size * (0.34 - i * 0.045)];
    const fill = glow([
      [0, mix(shades[i], '#ffffff', 0.34)],
      [1, mix(shades[i], '#000000', 0.25)],
    ]);
    y -= ry;
    add(`<ellipse cx="${x + between(-0.06, 0.06) * size}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"/>`);
    // Rising by less than `ry` sinks the next stone into this one. With size 190 and foot 1080,
    // the first middle is at 1015.4 and the next stone starts at about 959.8, where the top of the
    // first is at 950.8.
    y -= ry * 0.86;
  }
}

function paintCandle({ slope, glow, add }, x, foot, size) {
  const wax = slope(evenly(['#fff4d6', '#ffe0a8', '#d9a66c']));
  const light = glow([
    [0, '#ffe9a8', 0.85],
    [0.25, '#ffc860', 0.34],
    [1, '#ffb040', 0],
  ]);
  const top = foot - size * 1.5;
  // The glow lies over the wax and the flame over the glow. The flame stands from 0.12 to 0.78 of
  // `size` above the wax; its two curves bend at the same height, 0.36, so it is even on both
  // sides and widest below its middle.
  add(
    `<rect x="${x - size / 2}" y="${top}" width="${size}" height="${size * 1.5}" rx="${size * 0.1}" fill="${wax}"/>`,
    `<ellipse cx="${x}" cy="${top}" rx="${size / 2}" ry="${size * 0.13}" fill="#fff0c4"/>`,
    `<circle cx="${x}" cy="${top - size * 0.4}" r="${size * 2.4}" fill="${light}"/>`,
    `<path d="M${x} ${top - size * 0.78}q${size * 0.24} ${size * 0.42} 0 ${size * 0.66}q${-size * 0.24} ${-size * 0.24} 0 ${-size * 0.66}Z" fill="#fff8dc"/>`,
  );
}

/** Towels rolled up and stacked, seen from their ends. */
function paintTowels({ glow, add }, x, foot, size, { cloth }) {
  const roll = glow([
    [0, mix(cloth, '#8a7a66', 0.25)],
    [0.6, cloth],
    [1, mix(cloth, '#8a7a66', 0.35)],
  ]);
  const line = mix(cloth, '#8a7a66', 0.5);
  for (const [column, row] of [
    [-1, 0],
    [1, 0],
    [0, 1],
  ]) {
    // `size` is a radius here. Circles that just touch would need a rise of about 1.73 radii, so
    // 1.72 lets the upper roll overlap the lower two slightly.
    const [cx, cy] = [x + column * size, foot - size - row * size * 1.72];
    add(
      `<circle cx="${cx}" cy="${cy}" r="${size}" fill="${roll}"/>`,
      ...[0.72, 0.46, 0.22].map(
        (part) =>
          `<circle cx="${cx + size * 0.04}" cy="${cy}" r="${size * part}" fill="none" stroke="${line}" stroke-width="${size * 0.05}" opacity=".7"/>`,
      ),
    );
  }
}

/**
 * The keys are the names that `left` and `right` may have; with another name the call throws.
 */
const THINGS = { stones: paintStones, towels: paintTowels };

/** @param {string[]} things stones or towels on the left and on the right, then the flowers before them: names of emoji */
export async function photographSpa([left, right, ...flowers], index) {
  const painting = startPainting(WIDTH, HEIGHT, (index + 1) * 97);
  const { slope, glow, add } = painting;
  const tones = TONES[index % TONES.length];
  add(`<rect width="${WIDTH}" height="${HEIGHT}" fill="${slope(evenly(tones.air))}"/>`);
  paintBamboo(painting, tones);
  paintSparks(painting);
  paintLedge(painting, tones);
  const shadow = glow([
    [0, '#000', 0.5],
    [1, '#000', 0],
  ]);
  const foot = LEDGE + HEIGHT * 0.06;
  for (const [x, size] of [
    [0.3, 0.28],
    [0.74, 0.26],
  ])
    add(
      `<ellipse cx="${x * WIDTH}" cy="${foot}" rx="${size * WIDTH}" ry="${HEIGHT * 0.024}" fill="${shadow}"/>`,
    );
  paintCandle(painting, WIDTH * 0.52, foot - HEIGHT * 0.02, 74);
  paintCandle(painting, WIDTH * 0.9, foot - HEIGHT * 0.03, 60);
  // Towels get a smaller number because their stack is four radii wide: 96 gives 384, close to the
  // 380 of stones at 190.
  THINGS[left](painting, WIDTH * 0.28, foot, left === 'towels' ? 96 : 190, tones);
  THINGS[right](painting, WIDTH * 0.72, foot + 6, right === 'towels' ? 82 : 150, tones);
  paintCandle(painting, WIDTH * 0.5, foot + HEIGHT * 0.07, 92);
  // Room for three flowers: a fourth finds no place, and spreading undefined throws. Heights are
  // parts of the width, so 1.06 is 1144.8, lower than the feet of the stacks.
  const places = [
    [0.2, 1.06, 0.22],
    [0.8, 1.08, 0.2],
    [0.66, 1.14, 0.12],
  ];
  return develop(
    painting,
    flowers.map((name, i) => [`fluent-emoji:${name}`, ...places[i], i * 14 - 10]),
  );
}
