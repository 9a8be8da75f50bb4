// The front of a small shop: an awning, a lit window full of things, a door, plants on the pavement.
import { develop } from './landscape.mjs';
import { evenly, mix, startPainting } from './painting.mjs';

/**
 * Paints a shop front as SVG shapes on one shared painting, then hands it to `develop` with emoji
 * layers for the sign, the goods and the street. `photographShop` works from back to front: the
 * street fills the whole canvas, so it must come first, and the awning follows window and door
 * because it hangs over their tops. A layer holds a name, the x and y of its middle, and a size,
 * as parts of the width.
 */
const [WIDTH, HEIGHT] = [1080, 1080];
const PAVEMENT = HEIGHT * 0.87;
const FRONTS = [
  { wall: '#f0c063', awning: '#c8433f', wood: '#2f5d57' },
  { wall: '#e9dcc6', awning: '#2f7f86', wood: '#7a4b2f' },
  { wall: '#8fb7b0', awning: '#e08a3c', wood: '#27403d' },
  { wall: '#e7a48a', awning: '#3c5a99', wood: '#4a2f2a' },
  { wall: '#cfd8b4', awning: '#a6456a', wood: '#59452f' },
];
const WINDOW = { x: WIDTH * 0.09, y: HEIGHT * 0.36, width: WIDTH * 0.56, height: HEIGHT * 0.4 };
/** What stands on the pavement: layers. */
const STREET_THINGS = [
  [
    ['fluent-emoji:potted-plant', 0.67, 0.82, 0.17],
    ['fluent-emoji:potted-plant', 0.08, 0.83, 0.14],
  ],
  [
    ['fluent-emoji:bicycle', 0.3, 0.85, 0.3],
    ['fluent-emoji:potted-plant', 0.965, 0.83, 0.14],
  ],
  [
    ['fluent-emoji:potted-plant', 0.965, 0.83, 0.13],
    ['fluent-emoji:motor-scooter', 0.4, 0.84, 0.27],
  ],
];
/**
 * Two boards of three make six places; a shorter list of goods starts over to fill them.
 */
const SHELVES = 2;
const PER_SHELF = 3;

function paintAwning({ slope, glow, add }, color) {
  const [top, foot, stripes] = [HEIGHT * 0.2, HEIGHT * 0.335, 12];
  const shade = slope([
    [0, '#fff', 0.16],
    [1, '#000', 0.2],
  ]);
  const [left, right] = [WIDTH * 0.04, WIDTH * 0.96];
  // A stripe is 82.8 wide at the foot. `up` pulls the upper corners towards the middle, so the
  // left end of the awning moves from 43.2 at the foot to about 73 at the wall.
  const size = (right - left) / stripes;
  for (let i = 0; i < stripes; i++) {
    const x = left + i * size;
    // It leans forward: wider at its edge than on the wall.
    const up = (at) => WIDTH / 2 + (at - WIDTH / 2) * 0.94;
    // The arc runs from right to left with its sweep flag set, so it bulges downwards and gives
    // the stripe a rounded hem about 35 deep.
    const path = `M${up(x)} ${top}L${up(x + size)} ${top}L${x + size} ${foot}a${size / 2} ${size * 0.42} 0 0 1 ${-size} 0Z`;
    add(`<path d="${path}" fill="${i % 2 ? '#fdf6ea' : color}"/>`, `<path d="${path}" fill="${shade}"/>`);
  }
  // The shadow comes after the stripes, so it darkens their hems as well as the top of the window.
  const under = glow([
    [0, '#000', 0.42],
    [1, '#000', 0],
  ]);
  add(`<ellipse cx="${WIDTH / 2}" cy="${foot + 34}" rx="${WIDTH * 0.5}" ry="46" fill="${under}"/>`);
}

function paintWindow({ slope, glow, add }, { wood }) {
  const { x, y, width, height } = WINDOW;
  const inside = slope(evenly(['#ffe9b8', '#f3bf78', '#b9794a']));
  const lamp = glow([
    [0, '#fffbe6', 0.95],
    [1, '#ffe6a0', 0],
  ]);
  add(
    `<rect x="${x - 16}" y="${y - 16}" width="${width + 32}" height="${height + 32}" rx="8" fill="${wood}"/>`,
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${inside}"/>`,
    ...[0.25, 0.75].map(
      (part) => `<circle cx="${x + width * part}" cy="${y}" r="${height * 0.5}" fill="${lamp}"/>`,
    ),
  );
  for (let shelf = 1; shelf <= SHELVES; shelf++) {
    // The upper edge of the board, where goods stand: 588.8, then 804.8, so that the second board
    // ends level with the glass at 820.8. `photographShop` repeats this sum for the feet of the
    // goods, so change both together.
    const at = y + (height * shelf) / SHELVES - 16;
    add(
      `<rect x="${x}" y="${at}" width="${width}" height="16" fill="${mix(wood, '#d9a066', 0.55)}"/>`,
      `<rect x="${x}" y="${at + 16}" width="${width}" height="12" fill="#000" opacity=".16"/>`,
    );
  }
}

function paintDoor({ slope, add }, { wood }) {
  const [x, y, width] = [WIDTH * 0.72, HEIGHT * 0.36, WIDTH * 0.2];
  // Derived from the pavement, so that the door ends exactly there; the frame adds 12 above and
  // nothing below.
  const height = PAVEMENT - y;
  const pane = slope(evenly(['#ffe7b0', '#d99a5c']));
  add(
    `<rect x="${x - 12}" y="${y - 12}" width="${width + 24}" height="${height + 12}" fill="${mix(wood, '#000000', 0.25)}"/>`,
    `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${wood}"/>`,
    `<rect x="${x + 24}" y="${y + 26}" width="${width - 48}" height="${height * 0.58}" rx="4" fill="${pane}"/>`,
    `<rect x="${x + 24}" y="${y + height * 0.7}" width="${width - 48}" height="${height * 0.22}" rx="4" fill="${mix(wood, '#ffffff', 0.1)}"/>`,
    `<circle cx="${x + 14}" cy="${y + height * 0.56}" r="8" fill="#e9c46a"/>`,
  );
}

function paintStreet({ slope, between, add }, { wall }) {
  add(
    `<rect width="${WIDTH}" height="${HEIGHT}" fill="${slope(evenly([mix(wall, '#ffffff', 0.2), wall, mix(wall, '#5a3a3a', 0.25)]))}"/>`,
  );
  // Old plaster: patches that the rain has left.
  for (let i = 0; i < 22; i++)
    add(
      `<ellipse cx="${between(0, WIDTH)}" cy="${between(0, PAVEMENT)}" rx="${between(30, 120)}" ry="${between(12, 60)}" fill="${i % 2 ? '#fff' : '#6a4a3a'}" opacity="${between(0.03, 0.08)}"/>`,
    );
  // Painted after the plaster, because patches near the foot of the wall spill over its edge.
  add(
    `<rect y="${PAVEMENT}" width="${WIDTH}" height="${HEIGHT - PAVEMENT}" fill="${slope(evenly(['#b9b2a8', '#7f7a76']))}"/>`,
  );
  // The joints are 135 apart at the wall and 200 apart at the lower edge, fanning out from the
  // upright one at i = 4.
  for (let i = 0; i <= 8; i++)
    add(
      `<path d="M${(i * WIDTH) / 8} ${PAVEMENT}L${WIDTH / 2 + ((i - 4) * WIDTH) / 5.4} ${HEIGHT}" stroke="#5f5a56" stroke-width="3" opacity=".5"/>`,
    );
  add(`<rect y="${PAVEMENT - 8}" width="${WIDTH}" height="12" fill="#000" opacity=".18"/>`);
}

/** @param {string[]} goods names of emoji: the sign of the shop and what stands in its window */
export async function photographShop([sign, ...goods], index) {
  const painting = startPainting(WIDTH, HEIGHT, (index + 1) * 53);
  const { slope, add } = painting;
  // `index` must be a whole number from 0 up. Five fronts and three street sets come round
  // together after 15 shops.
  const front = FRONTS[index % FRONTS.length];
  paintStreet(painting, front);
  paintWindow(painting, front);
  paintDoor(painting, front);
  paintAwning(painting, front.awning);
  const board = slope(evenly([mix(front.wood, '#ffffff', 0.15), front.wood]));
  add(
    `<rect x="${WIDTH * 0.2}" y="${HEIGHT * 0.045}" width="${WIDTH * 0.6}" height="${HEIGHT * 0.125}" rx="18" fill="${board}"/>`,
    `<rect x="${WIDTH * 0.215}" y="${HEIGHT * 0.06}" width="${WIDTH * 0.57}" height="${HEIGHT * 0.095}" rx="12" fill="none" stroke="#f3d9a0" stroke-width="4"/>`,
  );
  // For i = 4 this gives shelf 2 and the middle column: x is 399.6, or 0.37 of the width, and y is
  // about 0.679. Half the size comes off because y is the middle of the layer. At least one name
  // must follow the sign, since `i % 0` is NaN and finds no goods.
  const shown = Array.from({ length: SHELVES * PER_SHELF }, (_, i) => {
    const size = 0.145;
    const shelf = Math.floor(i / PER_SHELF) + 1;
    const foot = WINDOW.y + (WINDOW.height * shelf) / SHELVES - 16;
    const x = WINDOW.x + (WINDOW.width * ((i % PER_SHELF) + 0.5)) / PER_SHELF;
    return [`fluent-emoji:${goods[i % goods.length]}`, x / WIDTH, foot / WIDTH - size / 2 + 0.006, size];
  });
  return develop(painting, [
    ...[0.33, 0.5, 0.67].map((x) => [`fluent-emoji:${sign}`, x, 0.107, 0.085]),
    ...shown,
    ...STREET_THINGS[index % STREET_THINGS.length],
  ]);
}
