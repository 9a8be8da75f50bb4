// What all painted pictures share: chance that is the same on every machine, colours, curves.
import sharp from 'sharp';

/** Random numbers from 0 to 1; the same seed gives the same row of them (the mulberry32 generator). */
export function randomFrom(seed) {
  let state = seed | 0;
  return () => {
    state = (state + 0x6d2b79f5) | 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
}

const channels = (color) => [1, 3, 5].map((at) => parseInt(color.slice(at, at + 2), 16));

/** The colour between two others: `part` 0 is the first, 1 the second. */
export function mix(first, second, part) {
  const to = channels(second);
  const mixed = channels(first).map((value, i) => Math.round(value + (to[i] - value) * part));
  return `#${mixed.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** A soft line through the points. */
export function smoothLine([first, ...others]) {
  let [x, y] = first;
  let path = `M${x} ${y}`;
  for (const [nextX, nextY] of others) {
    const middle = (x + nextX) / 2;
    path += `C${middle} ${y} ${middle} ${nextY} ${nextX} ${nextY}`;
    [x, y] = [nextX, nextY];
  }
  return path;
}

/** An empty picture to paint on, lowest shapes first. */
export function startPainting(width, height, seed) {
  const random = randomFrom(seed);
  const definitions = [];
  const shapes = [];
  const define = (tag, attributes, stops) => {
    const id = `fill-${definitions.length}`;
    const listed = stops.map(
      ([offset, color, opacity = 1]) =>
        `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`,
    );
    definitions.push(`<${tag} id="${id}" ${attributes}>${listed.join('')}</${tag}>`);
    return `url(#${id})`;
  };
  return {
    width,
    height,
    random,
    between: (low, high) => low + random() * (high - low),
    add: (...added) => shapes.push(...added),
    /** A fill that runs from the first colour to the last, downwards. Stops: offset, colour, opacity. */
    slope: (stops, direction = 'x1="0" y1="0" x2="0" y2="1"') => define('linearGradient', direction, stops),
    /** A fill that runs outwards from the middle. */
    glow: (stops) => define('radialGradient', '', stops),
    toSvg: () =>
      `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
      <defs>${definitions.join('')}</defs>${shapes.join('')}</svg>`,
  };
}

/** Stops at even distances. */
export const evenly = (colors) => colors.map((color, i) => [i / (colors.length - 1), color]);

export const rasterize = (painting) => sharp(Buffer.from(painting.toSvg()), { unlimited: true });
