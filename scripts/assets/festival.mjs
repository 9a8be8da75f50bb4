// A feast over a painted place: fireworks, rising lanterns, balloons or a stage with its crowd.
import { develop, paintLandscape } from './landscape.mjs';
import { mix } from './painting.mjs';

/**
 * Takes a finished landscape painting, adds one kind of feast on top and develops the result into
 * a photograph. photographFestival looks the painter up in FEASTS and passes it the painting,
 * which carries its size and horizon along with the drawing helpers. The painters return nothing:
 * they add elements to that painting, and later ones cover earlier ones.
 */
const SPARKS = ['#ffd166', '#ff6b8b', '#7ae0ff', '#b79bff', '#8dffb0', '#ff9f5a'];
const SILKS = [
  ['#e5484d', '#ffd166'],
  ['#2f7fd6', '#fdf6ea'],
  ['#e08a3c', '#7a3f8f'],
  ['#2f9f7a', '#fdf0c4'],
];

/** One burst: rays of sparks that fade and fall a little. */
function paintBurst({ between, glow, add }, x, y, size, color) {
  const light = glow([
    [0, color, 0.55],
    [0.4, color, 0.16],
    [1, color, 0],
  ]);
  add(`<circle cx="${x}" cy="${y}" r="${size * 1.5}" fill="${light}"/>`);
  const rays = 34;
  for (let ray = 0; ray < rays; ray++) {
    // Rays are about 0.185 radians apart, so a shift of up to 0.06 loosens the pattern without
    // letting two of them change places.
    const angle = (ray / rays) * Math.PI * 2 + between(-0.06, 0.06);
    const length = size * between(0.75, 1.05);
    // Tips sink by 0.14 of the size whatever their direction, as if pulled down, which makes the
    // burst sag.
    const [tipX, tipY] = [x + Math.cos(angle) * length, y + Math.sin(angle) * length + size * 0.14];
    const [startX, startY] = [x + Math.cos(angle) * size * 0.2, y + Math.sin(angle) * size * 0.2];
    add(
      `<path d="M${startX} ${startY}Q${(startX + tipX) / 2} ${(startY + tipY) / 2 - size * 0.07} ${tipX} ${tipY}" stroke="${color}" stroke-width="${size * 0.016}" stroke-linecap="round" fill="none" opacity=".8"/>`,
      `<circle cx="${tipX}" cy="${tipY}" r="${size * between(0.016, 0.034)}" fill="${mix(color, '#ffffff', 0.6)}"/>`,
    );
  }
}

function paintFireworks(painting) {
  const { width, horizon, between, random, add } = painting;
  const bursts = [
    [0.5, 0.33, 0.25],
    [0.2, 0.5, 0.16],
    [0.8, 0.46, 0.18],
    [0.34, 0.15, 0.12],
    [0.72, 0.14, 0.13],
  ];
  const first = Math.floor(random() * SPARKS.length);
  bursts.forEach(([x, y, size], i) => {
    // Five bursts step through six colours from a random start, so none repeats: from 4 they take
    // 4, 5, 0, 1 and 2.
    const color = SPARKS[(first + i) % SPARKS.length];
    // The height is a share of the horizon, not of the picture, which keeps the centres in the
    // sky. The size follows the tighter side: a width of 1080 and a horizon at 810 give 1053, so
    // the largest burst gets 263.
    paintBurst(painting, x * width, y * horizon, size * Math.min(width, horizon * 1.3), color);
    // What the water gives back.
    for (let ripple = 0; ripple < 16; ripple++)
      add(
        `<path d="M${(x + between(-0.08, 0.06)) * width} ${horizon * between(1.06, 1.55)}h${width * between(0.02, 0.08)}" stroke="${color}" stroke-width="${between(2, 6)}" stroke-linecap="round" opacity="${between(0.2, 0.55)}"/>`,
      );
  });
}

/** Paper lanterns that float up with a flame inside, the nearest the largest. */
function paintLanterns({ width, height, between, slope, glow, add }) {
  const paper = slope([
    [0, '#ffb35c'],
    [0.55, '#ffd98a'],
    [1, '#fff4cf'],
  ]);
  const light = glow([
    [0, '#ffc46a', 0.6],
    [1, '#ff9a3c', 0],
  ]);
  for (let i = 0; i < 42; i++) {
    // Ends at exactly 1 because 41 is the last index, so it must change with the count. The square
    // keeps most lanterns small: at a width of 1080 number 20 gets 0.24 and a size of 28, the last
    // one 78. Rising order lets near lanterns cover far ones.
    const nearness = (i / 41) ** 2;
    const size = width * (0.012 + nearness * 0.06);
    // Far lanterns stay in the upper 0.58 of the picture, while the nearest may hang as low as
    // 0.78.
    const [x, y] = [between(0.02, 0.98) * width, between(0.04, 0.58 + nearness * 0.2) * height];
    add(
      `<circle cx="${x}" cy="${y}" r="${size * 2.2}" fill="${light}"/>`,
      `<path d="M${x - size * 0.5} ${y - size * 0.5}q${size * 0.5} ${-size * 0.5} ${size} 0l${-size * 0.14} ${size * 1.2}h${-size * 0.72}Z" fill="${paper}"/>`,
    );
  }
}

function paintBalloon({ slope, add }, x, y, size, [silk, other]) {
  const shade = slope(
    [
      [0, '#fff', 0.4],
      [0.45, '#fff', 0],
      [1, '#000', 0.35],
    ],
    'x2="1" y2="0.25"',
  );
  const foot = y + size * 0.72;
  /** A slice of the silk: `part` -1 and 1 are its edges. */
  const hull = (part) =>
    `M${x} ${y - size * 0.62}C${x + size * 0.86 * part} ${y - size * 0.62} ${x + size * 0.72 * part} ${y + size * 0.22} ${x + size * 0.14 * part} ${foot}H${x - size * 0.14 * part}C${x - size * 0.72 * part} ${y + size * 0.22} ${x - size * 0.86 * part} ${y - size * 0.62} ${x} ${y - size * 0.62}Z`;
  const basket = size * 0.13;
  // Slices go from wide to narrow, each hiding the middle of the one before, and so leave stripes
  // in alternating silks. The shade then covers the whole hull once, so that the light runs across
  // all stripes.
  add(
    ...[1, 0.78, 0.5, 0.2].map((part, i) => `<path d="${hull(part)}" fill="${i % 2 ? other : silk}"/>`),
    `<path d="${hull(1)}" fill="${shade}"/>`,
    `<path d="M${x - size * 0.13} ${foot}L${x - basket} ${foot + size * 0.2}M${x + size * 0.13} ${foot}L${x + basket} ${foot + size * 0.2}" stroke="#5a3f2f" stroke-width="${Math.max(1.5, size * 0.012)}"/>`,
    `<rect x="${x - basket}" y="${foot + size * 0.2}" width="${basket * 2}" height="${size * 0.17}" rx="${size * 0.03}" fill="#8a5a36"/>`,
  );
}

function paintBalloons(painting) {
  const { width, height } = painting;
  const places = [
    [0.78, 0.44, 0.045],
    [0.13, 0.4, 0.06],
    [0.58, 0.12, 0.055],
    [0.85, 0.2, 0.1],
    [0.34, 0.3, 0.19],
  ];
  // The fifth balloon takes the first silks again. It is the largest and comes last, so it stands
  // in front.
  places.forEach(([x, y, size], i) =>
    paintBalloon(painting, x * width, y * height, size * width, SILKS[i % SILKS.length]),
  );
}

/** A stage whose lights reach into the sky, and the heads of those who look at it. */
function paintStage({ width, height, between, slope, glow, add }) {
  const [floor, left, right] = [height * 0.74, width * 0.2, width * 0.8];
  const roof = height * 0.47;
  SPARKS.forEach((color, i) => {
    const x = left + ((right - left) * (i + 0.5)) / SPARKS.length;
    // 2.5 is the middle of the six lights, so the beams fan out evenly to both sides. The outer
    // two shift by 0.425 of the width and leave the picture before they reach its top.
    const [tip, spread] = [x + (i - 2.5) * width * 0.17, width * 0.075];
    const beam = slope([
      [0, color, 0],
      [1, color, 0.6],
    ]);
    add(`<path d="M${x} ${roof}L${tip - spread} 0H${tip + spread}Z" fill="${beam}"/>`);
  });
  const shine = glow([
    [0, '#fff3c4', 0.95],
    [0.5, '#ff8fb0', 0.5],
    [1, '#7a4fd6', 0.1],
  ]);
  // The dark wall goes beneath the shine, which is partly see-through, and the roof bar hides the
  // points where the beams start.
  add(
    `<rect x="${left}" y="${roof}" width="${right - left}" height="${floor - roof}" fill="#1b1430"/>`,
    `<rect x="${left}" y="${roof}" width="${right - left}" height="${floor - roof}" fill="${shine}"/>`,
    `<path d="M${left - 24} ${roof - 12}h${right - left + 48}v26H${left - 24}Z" fill="#2a2140"/>`,
    ...[left - 24, right - 6].map(
      (x) => `<rect x="${x}" y="${roof}" width="30" height="${floor - roof}" fill="#2a2140"/>`,
    ),
    `<rect x="${left - 50}" y="${floor - 20}" width="${right - left + 100}" height="70" fill="#140f26"/>`,
  );
  // Starts with the back row. Each further row is larger, darker and lower, and its bodies reach
  // down to the lower edge, so it covers the people behind.
  for (let row = 0; row < 5; row++) {
    const size = width * (0.018 + row * 0.007);
    const color = mix('#3a2a5c', '#0b0818', row / 4);
    // Starts at or left of the edge and goes on past the right one. Shoulders are 2.2 sizes wide,
    // so steps of 1.7 to 2.5 let some people overlap and others stand apart.
    for (let x = between(-30, 0); x < width + size; x += size * between(1.7, 2.5)) {
      const y = floor + height * (0.035 + row * 0.052) + between(-8, 8);
      const hasArmUp = between(0, 1) < 0.3;
      add(
        `<circle cx="${x}" cy="${y}" r="${size * 0.62}" fill="${color}"/>`,
        `<path d="M${x - size * 1.1} ${height}V${y + size * 1.5}q${size * 1.1} ${-size * 1.2} ${size * 2.2} 0V${height}Z" fill="${color}"/>`,
        hasArmUp
          ? `<path d="M${x + size * 0.8} ${y + size * 1.4}L${x + size * 1.1} ${y - size * 1.3}" stroke="${color}" stroke-width="${size * 0.36}" stroke-linecap="round"/>`
          : '',
      );
    }
  }
}

/**
 * The keys are the values that `feast` may take. Another value fails only at the call, after the
 * landscape has been painted.
 */
const FEASTS = {
  fireworks: paintFireworks,
  lanterns: paintLanterns,
  balloons: paintBalloons,
  stage: paintStage,
};

/** @param {{ feast: keyof typeof FEASTS }} scene with the place, as for `photograph` */
export function photographFestival({ feast, ...place }) {
  const painting = paintLandscape(place);
  // Has to come before developing, which renders the painting and lays grain and dark corners over
  // it.
  FEASTS[feast](painting);
  return develop(painting);
}
