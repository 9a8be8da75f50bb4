// An old street at night: houses run towards the middle, lanterns hang across.
import { layOver } from './layers.mjs';
import { evenly, mix, startPainting } from './painting.mjs';

/**
 * Builds a night street in one-point perspective and returns it as a JPEG. Houses, strings and
 * glows are drawn as SVG, while lanterns and walkers are emoji layers that `layOver` puts on the
 * finished drawing. `rowOfHouses` sets the perspective for walls, roofs and windows alike, and
 * `seed` shifts the colours and the walkers.
 */
const [WIDTH, HEIGHT] = [1080, 1350];
const HORIZON = HEIGHT * 0.66;
const HOUSES = 5;
const WALLS = ['#e8b04a', '#d99a3a', '#c9803a', '#e3c06a', '#b96f3c'];
const LIGHTS = ['#ff7a3c', '#ffc24a', '#ff5a6a'];
const WALKERS = ['person-walking', 'woman-walking', 'man-walking', 'bicycle', 'motor-scooter'];

/** Top and foot of the houses at `x`: they shrink towards the middle of the picture. */
function rowOfHouses(x) {
  // 0 in the middle and 1 at either side: walls reach from 850.5 to 891 in the middle, and from
  // 175.5 to about 1341 at the sides.
  const distance = Math.abs(x - WIDTH / 2) / (WIDTH / 2);
  return [HORIZON - distance * HEIGHT * 0.5 - HEIGHT * 0.03, HORIZON + distance * (HEIGHT - HORIZON) * 0.98];
}

/** A piece of wall between two places of the street; `from` and `to` are parts of its height. */
function wall(left, right, from, to, color) {
  const at = (x, part) => {
    const [top, foot] = rowOfHouses(x);
    return `${x} ${top + (foot - top) * part}`;
  };
  return `<path d="M${at(left, from)}L${at(right, from)}L${at(right, to)}L${at(left, to)}Z" fill="${color}"/>`;
}

function paintHouse({ random, add }, isRight, number, seed) {
  // Counts from the outer side inwards. Five houses of 90 end at 450, which leaves the middle
  // open. On the right, `left` is the larger x, and the signed width below mirrors the windows.
  const place = (part) => (isRight ? WIDTH - part * WIDTH * 0.45 : part * WIDTH * 0.45);
  const [left, right] = [place(number / 5.4), place((number + 1) / 5.4)];
  // The 1 added on the right gives facing houses different colours.
  const color = WALLS[(number + seed + Number(isRight)) % WALLS.length];
  add(wall(left, right, 0, 1, mix(color, '#3a1d3c', 0.25 + number * 0.07)));
  add(wall(left, right, 0, 0.035, '#5c2a22'));
  for (const height of [0.2, 0.62])
    for (const side of [0.2, 0.58]) {
      const window = [left + (right - left) * side, left + (right - left) * (side + 0.22)];
      add(wall(...window, height, height + 0.24, random() < 0.75 ? '#ffdf8a' : '#4a2a35'));
    }
}

/** One string across the street with its lanterns; gives the lanterns as layers. */
function hangLanterns({ add }, glows, row) {
  const nearness = row / 4;
  const y = HORIZON - HEIGHT * (0.1 + nearness * 0.42);
  // The nearest string reaches about 626 to either side, more than half the picture, so its ends
  // are out of sight.
  const reach = WIDTH * (0.1 + nearness * 0.48);
  const size = 0.05 + nearness * 0.13;
  const ends = y - HEIGHT * 0.03;
  add(
    `<path d="M${WIDTH / 2 - reach} ${ends}Q${WIDTH / 2} ${y + HEIGHT * 0.03 * (1 + nearness)} ${WIDTH / 2 + reach} ${ends}" stroke="#20122a" stroke-width="${2 + nearness * 3}" fill="none"/>`,
  );
  const count = 3 + row;
  return Array.from({ length: count }, (_, i) => {
    // The middles of equal parts between -1 and 1: three lanterns get -2/3, 0 and 2/3. Further
    // down, `1 - side * side` lets the middle of the string hang lowest.
    const side = ((i + 0.5) / count) * 2 - 1;
    const lantern = {
      x: WIDTH / 2 + side * reach,
      y: y + HEIGHT * 0.024 * (1 - side * side) + size * WIDTH * 0.42,
    };
    add(
      `<circle cx="${lantern.x}" cy="${lantern.y}" r="${size * WIDTH * 1.3}" fill="${glows[i % glows.length]}"/>`,
    );
    return ['fluent-emoji:red-paper-lantern', lantern.x / WIDTH, lantern.y / WIDTH, size];
  });
}

export async function photographStreet({ seed }) {
  const painting = startPainting(WIDTH, HEIGHT, seed * 17);
  const { slope, glow, between, add } = painting;
  const sky = slope(evenly(['#141a3c', '#5a2f57', '#d9743f']));
  const ground = slope(evenly(['#e08a4a', '#3a2235']));
  add(`<rect width="${WIDTH}" height="${HEIGHT}" fill="${sky}"/>`);
  add(
    `<path d="M0 ${HEIGHT}L${WIDTH * 0.45} ${HORIZON}H${WIDTH * 0.55}L${WIDTH} ${HEIGHT}Z" fill="${ground}"/>`,
  );
  for (const isRight of [false, true])
    for (let number = HOUSES - 1; number >= 0; number--) paintHouse(painting, isRight, number, seed);
  const glows = LIGHTS.map((color) =>
    glow([
      [0, color, 0.75],
      [0.5, color, 0.34],
      [1, color, 0],
    ]),
  );
  // Besides returning layers, this adds the strings and glows to the painting, so it must run
  // before `toSvg`.
  const lanterns = Array.from({ length: 5 }, (_, row) => hangLanterns(painting, glows, row)).flat();
  // Later walkers stand lower and larger, from 0.06 to 0.12 of the width. With five kinds for six
  // places, the sixth repeats the first.
  const walkers = Array.from({ length: 6 }, (_, i) => [
    `fluent-emoji:${WALKERS[(i + seed) % WALKERS.length]}`,
    between(0.3, 0.7),
    ((0.73 + i * 0.025) * HEIGHT) / WIDTH,
    0.06 + i * 0.012,
  ]);
  const street = await layOver([...lanterns, ...walkers], WIDTH, HEIGHT, Buffer.from(painting.toSvg()));
  return street.flatten().jpeg({ quality: 84 });
}
