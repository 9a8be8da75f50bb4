// A city across a river: three rows of towers with lit windows, mirrored in the water.
import { paintHaze } from './bay.mjs';
import { evenly, mix } from './painting.mjs';

/**
 * Paints water and then rows of towers, from far to near, into the painting it is given.
 * `paintSkyline` gathers a row into one string through `tower` and `paintWindows`, so that the
 * nearest row can be added twice, mirrored and upright. Haze follows each row, and the ripples go
 * on last, over the reflection.
 */
const ROWS = 3;
const LIGHTS = ['#ffe39a', '#ffd06b', '#fff3cf', '#9fe3ff'];

function paintWindows({ random, between }, { x, top, width, height }, brightness) {
  const [columns, floor] = [Math.max(2, Math.round(width / 16)), 17];
  // The extra half column leaves margins: a tower 80 wide gets 5 columns of about 14.5, with 5.8
  // free on the left and 8 on the right.
  const step = width / (columns + 0.5);
  const windows = [];
  for (let y = top + 12; y < top + height - 12; y += floor)
    for (let column = 0; column < columns; column++)
      if (random() < brightness)
        windows.push(
          `<rect x="${x + step * (column + 0.4)}" y="${y}" width="${step * 0.55}" height="8" fill="${LIGHTS[Math.floor(between(0, LIGHTS.length))]}" opacity="${between(0.55, 1)}"/>`,
        );
  return windows.join('');
}

/** A tower as SVG: flat, stepped or pointed on top. */
function tower(painting, { colors, mood }, box, nearness) {
  const { random, slope } = painting;
  const { x, top, width, height } = box;
  const color = mix(colors.far, colors.near, 0.3 + nearness * 0.6);
  const fill = slope(evenly([mix(color, colors.sun, 0.18), color]), 'x2="1" y2="0.3"');
  // Below 0.3 the top is stepped, below 0.5 pointed, below 0.7 it carries a mast, and otherwise it
  // is flat. Crowns rise above `top`, a mast by 0.9 of the width, so `height` covers the body
  // alone.
  const shape = random();
  const crown =
    shape < 0.3
      ? `<path d="M${x + width * 0.2} ${top}v${-width * 0.3}h${width * 0.6}v${width * 0.3}z" fill="${fill}"/>`
      : shape < 0.5
        ? `<path d="M${x} ${top}L${x + width / 2} ${top - width * 0.6}L${x + width} ${top}z" fill="${fill}"/>`
        : shape < 0.7
          ? `<path d="M${x + width / 2} ${top}v${-width * 0.9}" stroke="${color}" stroke-width="4"/>`
          : '';
  // The share of windows that are lit; a mood not named here gives 0 and leaves the tower dark.
  const brightness = mood === 'night' ? 0.7 : mood === 'dusk' ? 0.5 : mood === 'dawn' ? 0.25 : 0;
  return `${crown}<rect x="${x}" y="${top}" width="${width}" height="${height}" fill="${fill}"/>${paintWindows(painting, box, brightness)}`;
}

function paintShimmer({ width, height, between, random, add }, { colors, horizon }) {
  for (let ripple = 0; ripple < 200; ripple++) {
    // The power crowds ripples towards the horizon: 0.5 becomes about 0.35.
    const nearness = random() ** 1.5;
    const y = horizon + height * 0.015 + nearness * (height - horizon);
    add(
      `<path d="M${between(0, width)} ${y}h${width * (0.01 + nearness * 0.06)}" stroke="${random() < 0.5 ? colors.sun : colors.water[1]}" stroke-width="${1 + nearness * 3}" stroke-linecap="round" opacity="${between(0.1, 0.4)}"/>`,
    );
  }
}

export function paintSkyline(painting, view) {
  const { width, height, between, slope, add } = painting;
  const { colors, horizon } = view;
  add(
    `<rect y="${horizon}" width="${width}" height="${height - horizon}" fill="${slope(evenly(colors.water))}"/>`,
  );
  for (let row = 0; row < ROWS; row++) {
    // Gives 0, 0.5 and 1; a single row would divide 0 by 0.
    const nearness = row / (ROWS - 1);
    const towers = [];
    for (let x = -20; x < width;) {
      const size = {
        width: width * between(0.05, 0.1),
        height: height * between(0.08, 0.34 - nearness * 0.14),
      };
      towers.push(tower(painting, view, { x, top: horizon - size.height, ...size }, nearness));
      // A factor below 1 makes the next tower overlap this one; above 1 it leaves a gap, which can
      // be wider in nearer rows.
      x += size.width * between(0.95, 1.5 + nearness);
    }
    const city = towers.join('');
    // The flip turns y into 2 * horizon - y, so a roof 100 above the waterline lands 100 below it.
    // The string is reused because another call of `tower` would draw other random shapes.
    if (row === ROWS - 1)
      add(`<g transform="translate(0 ${2 * horizon}) scale(1 -1)" opacity=".3">${city}</g>`);
    add(city);
    paintHaze(painting, colors.sky[2], horizon, 0.4 * (1 - nearness));
  }
  paintShimmer(painting, view);
}
