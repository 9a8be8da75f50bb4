// A map with South-East Asia in the middle, routes and pins.
import { createRequire } from 'node:module';

import { evenly, startPainting } from './painting.mjs';

const SIZE = { width: 1125, height: 597 };
const WEST = 15;
const NORTH = 58;
const SCALE = SIZE.width / 190; // 190 degrees from the left edge to the right one

const LIGHT = { sea: ['#e4f5ff', '#cfeafc'], grid: 0.5, land: '#9fd8a8', coast: '#7cc690', route: '#00A3F5' };
const DARK = { sea: ['#1d2c3c', '#16212e'], grid: 0.05, land: '#3b566b', coast: '#2c4254', route: '#7fd0ff' };

const HOME = [108, 15, '#E5163C'];
const GOALS = [
  [116, -8, '#00A3F5'],
  [122, 13, '#FEC037'],
  [139.7, 35.7, '#8ABA19'],
  [77, 20, '#FF62CA'],
];

const project = ([longitude, latitude]) => [(longitude - WEST) * SCALE, (NORTH - latitude) * SCALE];

/** The outlines of all land, decoded from the package's shared lines with their relative points. */
function landOutlines() {
  const { arcs, transform, objects } = createRequire(import.meta.url)('world-atlas/land-110m.json');
  const lines = arcs.map((arc) => {
    let [x, y] = [0, 0];
    return arc.map(([stepX, stepY]) => {
      x += stepX;
      y += stepY;
      return [
        x * transform.scale[0] + transform.translate[0],
        y * transform.scale[1] + transform.translate[1],
      ];
    });
  });
  // A negative number means: the line with the number's complement, walked backwards.
  const outline = (numbers) => numbers.flatMap((n) => (n < 0 ? lines[~n].toReversed() : lines[n]));
  return objects.land.geometries.flatMap(({ arcs: polygons }) => polygons.flat().map(outline));
}

/** An outline across the date line would leave a stripe over the whole map. */
function leavesStripe(outline) {
  const longitudes = outline.map(([longitude]) => longitude);
  const isWide = Math.max(...longitudes) - Math.min(...longitudes) > 300;
  return isWide && outline.every(([, latitude]) => latitude < 50);
}

function paintPin({ add }, [longitude, latitude, color]) {
  const [x, y] = project([longitude, latitude]);
  add(`<g transform="translate(${x - 24} ${y - 46}) scale(1.5)">
    <path d="M16 1C9 1 4 6 4 12.7 4 19.8 10.7 25.3 14.7 29.4A1.8 1.8 0 0 0 17.3 29.4C21.3 25.3 28 19.8 28 12.7 28 6 23 1 16 1Z"
      fill="${color}" stroke="#fff" stroke-width="2"/><circle cx="16" cy="12.8" r="4.5" fill="#fff"/></g>`);
}

export function paintWorldMap(isDark) {
  const colors = isDark ? DARK : LIGHT;
  const { width, height } = SIZE;
  const painting = startPainting(width, height, 0);
  const { add, glow } = painting;
  add(`<rect width="${width}" height="${height}" fill="${glow(evenly(colors.sea))}"/>`);
  for (let i = 0; i < 8; i++)
    add(`<path d="M0 ${i * 85}H${width}M${i * 160} 0V${height}" stroke="#fff" opacity="${colors.grid}"/>`);
  const land = landOutlines()
    .filter((outline) => !leavesStripe(outline))
    .map(
      (outline) =>
        `M${outline
          .map((point) =>
            project(point)
              .map((n) => n.toFixed(1))
              .join(' '),
          )
          .join('L')}Z`,
    )
    .join('');
  add(
    `<path d="${land}" transform="translate(0 5)" opacity=".08"/>`,
    `<path d="${land}" fill="${colors.land}" stroke="${colors.coast}" stroke-width="1.5" stroke-linejoin="round"/>`,
  );
  const [homeX, homeY] = project(HOME);
  for (const goal of GOALS) {
    const [x, y] = project(goal);
    add(
      `<path d="M${homeX} ${homeY}Q${(homeX + x) / 2} ${Math.min(homeY, y) - 90} ${x} ${y}" stroke="${colors.route}" stroke-width="4" stroke-dasharray="2 11" stroke-linecap="round" fill="none"/>`,
    );
  }
  for (const place of [HOME, ...GOALS]) paintPin(painting, place);
  return painting;
}
