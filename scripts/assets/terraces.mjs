// Rice terraces before pale hills.
import { paintHaze } from './bay.mjs';
import { evenly, mix, smoothLine } from './painting.mjs';

/**
 * Paints hazy hills and then terraces that come down towards the viewer. Shapes reach 60 past the
 * sides, which keeps their closing edges out of the picture. A terrace is filled down past the
 * lower edge and the next one covers most of it, so the steps must run from far to near.
 */
const STEPS = 17;
const GREENS = ['#f0d878', '#b9cf55', '#6fae3f', '#3f8a3a'];

/** Four rows of hills along the horizon. */
export function paintHills(painting, { colors, horizon }) {
  const { width, height, between, slope, add } = painting;
  const base = horizon + 4;
  for (let row = 0; row < 4; row++) {
    // Nearer rows are lower, and the haze laid over them falls from 0.55 to 0.165.
    const nearness = row / 3;
    const tops = Array.from({ length: 8 }, (_, i) => [
      -60 + ((width + 120) * i) / 7,
      base - height * (0.2 - nearness * 0.12) * between(0.35, 1.25),
    ]);
    const color = mix(colors.far, colors.near, nearness * 0.6);
    const fill = slope(evenly([color, mix(color, colors.sky[2], 0.35)]));
    add(`<path d="${smoothLine(tops)}L${width + 60} ${base}L-60 ${base}Z" fill="${fill}"/>`);
    paintHaze(painting, colors.sky[2], base, 0.55 * (1 - nearness * 0.7));
  }
}

function paintStep(painting, { colors, horizon }, step, bend) {
  const { width, height, between, random, slope, add } = painting;
  const nearness = step / (STEPS - 1);
  // The power packs terraces together near the horizon: halfway through the steps, the edge is
  // about 0.38 of the way down.
  const y = horizon + (height - horizon) * nearness ** 1.35 * 0.98;
  const edge = smoothLine(
    Array.from({ length: 9 }, (_, i) => [
      -60 + ((width + 120) * i) / 8,
      y +
        Math.sin(i * 1.1 + bend + nearness * 2.2) * height * 0.035 * (0.4 + nearness) +
        between(-0.005, 0.005) * height,
    ]),
  );
  const green = GREENS[(step * 3 + Math.floor(random() * 2)) % GREENS.length];
  const fill = slope(evenly([mix(green, colors.sun, 0.25), mix(green, colors.near, 0.2 + nearness * 0.15)]));
  add(
    `<path d="${edge}L${width + 60} ${height + 60}L-60 ${height + 60}Z" fill="${fill}"/>`,
    `<path d="${edge}" stroke="${mix(green, colors.near, 0.6)}" stroke-width="${2 + (nearness * height) / 220}" fill="none" opacity=".55"/>`,
    `<path d="${edge}" transform="translate(0 ${3 + nearness * 8})" stroke="#f6f3c0" stroke-width="${1 + nearness * 3}" fill="none" opacity=".5"/>`,
  );
}

export function paintTerraces(painting, view) {
  paintHills(painting, view);
  // Drawn once for the whole slope, so that neighbouring edges swing almost together.
  const bend = painting.between(0, 6);
  for (let step = 0; step < STEPS; step++) paintStep(painting, view, step, bend);
}
