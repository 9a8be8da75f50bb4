// Something that drives, sails or flies through a painted place.
import { develop, paintLandscape } from './landscape.mjs';
import { evenly, mix, smoothLine, startPainting } from './painting.mjs';

function paintRoad({ width, height, slope, add }) {
  const [top, foot] = [height * 0.8, height * 0.95];
  const posts = Array.from(
    { length: 9 },
    (_, i) =>
      `<rect x="${(width * (i + 0.3)) / 9}" y="${top - height * 0.045}" width="14" height="${height * 0.05}" fill="#d8d4cc"/>`,
  );
  const lines = Array.from(
    { length: 8 },
    (_, i) =>
      `<rect x="${(width * i) / 7 - 40}" y="${foot - height * 0.032}" width="${width * 0.075}" height="9" fill="#fff" opacity=".85"/>`,
  );
  add(
    ...posts,
    `<rect y="${top - height * 0.045}" width="${width}" height="${height * 0.016}" fill="#efebe3"/>`,
    `<rect y="${top}" width="${width}" height="${height - top}" fill="${slope(evenly(['#6d6a70', '#4b494f']))}"/>`,
    `<rect y="${top}" width="${width}" height="7" fill="#c9c2b5"/>`,
    ...lines,
    `<rect y="${foot + height * 0.012}" width="${width}" height="${height}" fill="${slope(evenly(['#7c9a52', '#46683a']))}"/>`,
  );
}

function paintRails({ width, height, slope, between, add }) {
  const [top, size] = [height * 0.85, height * 0.06];
  add(
    `<rect y="${top}" width="${width}" height="${size}" fill="#8a7f76"/>`,
    ...Array.from(
      { length: 110 },
      () =>
        `<circle cx="${between(0, width)}" cy="${top + between(8, size)}" r="${between(3, 9)}" fill="#5f564f" opacity="${between(0.3, 0.8)}"/>`,
    ),
    ...Array.from(
      { length: 22 },
      (_, i) => `<rect x="${(width * i) / 21 - 12}" y="${top + 6}" width="26" height="18" fill="#5a3f2f"/>`,
    ),
    `<rect y="${top}" width="${width}" height="9" fill="#d9d6d2"/>`,
    `<rect y="${top + size - 6}" width="${width}" height="${height}" fill="${slope(evenly(['#7c9a52', '#3f6038']))}"/>`,
  );
}

/** The rope that a cabin hangs from. */
function paintRope({ width, height, add }) {
  add(
    `<path d="M0 ${height * 0.27}L${width} ${height * 0.08}" stroke="#4b4a55" stroke-width="9"/>`,
    `<path d="M0 ${height * 0.24}L${width} ${height * 0.05}" stroke="#4b4a55" stroke-width="4"/>`,
  );
}

/** Waves before the boat: they hide the piece of sea that its icon brings along. */
function paintWaves({ width, height, colors }) {
  const front = startPainting(width, height, 5);
  const { between, slope, add } = front;
  const top = height * 0.74;
  const crest = Array.from({ length: 13 }, (_, i) => [(width * i) / 12, top + (i % 2 ? -7 : 9)]);
  const near = mix(colors.water[0], colors.water[1], 0.55);
  add(
    `<path d="${smoothLine(crest)}V${height}H0Z" fill="${slope(evenly([near, colors.water[1]]))}"/>`,
    `<path d="${smoothLine(crest)}" stroke="#fff" stroke-width="7" fill="none" opacity=".5"/>`,
  );
  for (let i = 0; i < 70; i++)
    add(
      `<path d="M${between(0, 1) * width} ${between(top + 26, height)}h${between(30, 170)}" stroke="#fff" stroke-width="${between(2, 7)}" stroke-linecap="round" opacity="${between(0.12, 0.45)}"/>`,
    );
  return front;
}

/** What vehicles move on, and where their lower edge stands as a part of the height. */
const WAYS = {
  road: { paint: paintRoad, foot: 0.93 },
  rails: { paint: paintRails, foot: 0.905 },
  water: { front: paintWaves, foot: 0.965 },
  air: { foot: 0.68 },
  rope: { paint: paintRope, foot: 0.655 },
};

/** By the name of their emoji: how wide they are, and where their middle is, as parts of the width. */
const VEHICLES = {
  bus: { way: 'road', size: 0.5 },
  minibus: { way: 'road', size: 0.46 },
  taxi: { way: 'road', size: 0.42 },
  'motor-scooter': { way: 'road', size: 0.36 },
  bicycle: { way: 'road', size: 0.38 },
  // Only the front of it is drawn: the rest has not yet come into the picture.
  'light-rail': { way: 'rails', size: 0.55, x: 0.757 },
  'motor-boat': { way: 'water', size: 0.52 },
  sailboat: { way: 'water', size: 0.52 },
  airplane: { way: 'air', size: 0.4 },
  'mountain-cableway': { way: 'rope', size: 0.36 },
};

/** @param {{ vehicle: keyof typeof VEHICLES }} scene with the place, as for `photograph` */
export function photographVehicle({ vehicle, ...place }) {
  const { way, size, x = 0.5 } = VEHICLES[vehicle];
  const { paint, front, foot } = WAYS[way];
  const painting = paintLandscape({ width: 1350, height: 900, ...place });
  const { width, height, glow, add } = painting;
  paint?.(painting);
  if (way === 'road') {
    const shadow = glow([
      [0, '#000', 0.6],
      [1, '#000', 0],
    ]);
    add(
      `<ellipse cx="${width * x}" cy="${height * foot - 16}" rx="${width * size * 0.52}" ry="${height * 0.03}" fill="${shadow}"/>`,
    );
  }
  const y = (height * foot) / width - size / 2;
  return develop(painting, [[`fluent-emoji:${vehicle}`, x, y, size]], front?.(painting));
}
