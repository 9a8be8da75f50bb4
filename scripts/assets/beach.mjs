// A beach with two leaning palms, hills across the water.
import { evenly, mix, smoothLine } from './painting.mjs';
import { paintHills } from './terraces.mjs';

/**
 * Paints the view from back to front: hills, water, short white waves, the shore, then two palms
 * at the right. paintBeach runs the steps in that order, because later ones cover parts of earlier
 * ones. The shore is one shape drawn three times, each time a little lower: faint foam, bright
 * foam and sand. At a height of 1350 the shifts are -27, -8 and 8, so strips of foam about 19 and
 * 16 high stay visible.
 */
function paintShore({ width, height, slope, add }) {
  const below = (shift) => {
    const line = smoothLine([
      [-60, height * (0.86 + shift)],
      [width * 0.25, height * (0.78 + shift)],
      [width * 0.55, height * (0.74 + shift)],
      [width * 0.8, height * (0.66 + shift)],
      [width + 60, height * (0.62 + shift)],
    ]);
    return `${line}L${width + 60} ${height + 60}L-60 ${height + 60}Z`;
  };
  add(
    `<path d="${below(-0.02)}" fill="#fff" opacity=".55"/>`,
    `<path d="${below(-0.006)}" fill="#fff" opacity=".9"/>`,
    `<path d="${below(0.006)}" fill="${slope(evenly(['#f7e2b4', '#e2bd84']))}"/>`,
  );
}

/** @param {number} lean how far the crown stands beside the foot */
function paintPalm({ between, random, add }, { colors }, x, y, size, lean) {
  const leaves = Array.from({ length: 9 }, (_, i) => {
    // Angles count from the right and y points down, so the leaves fan from -200 degrees, left and
    // slightly down, over the top to about 20 at the right.
    const angle = ((-200 + i * 27 + between(0, 10)) * Math.PI) / 180;
    const length = size * between(0.5, 0.65);
    const [tipX, tipY] = [Math.cos(angle) * length, Math.sin(angle) * length * 0.6 + size * 0.16];
    // Both curves of a leaf join the crown to the same tip; the control point of the second lies
    // lower, which gives the leaf its breadth.
    return `<path d="M0 0Q${tipX * 0.5} ${tipY * 0.5 - size * 0.24} ${tipX} ${tipY}Q${tipX * 0.45} ${tipY * 0.5 - size * 0.1} 0 0Z" fill="${mix('#2f7d43', colors.near, random() * 0.5)}"/>`;
  });
  const top = y - size * 1.25;
  add(
    `<path d="M${x} ${y}Q${x + lean * 0.2} ${y - size * 0.6} ${x + lean} ${top}l${size * 0.035} ${size * 0.01}Q${x + lean * 0.2 + size * 0.07} ${y - size * 0.55} ${x + size * 0.09} ${y}Z" fill="#6b4a33"/>`,
    `<g transform="translate(${x + lean + size * 0.02} ${top})">${leaves.join('')}</g>`,
  );
}

export function paintBeach(painting, view) {
  const { width, height, between, random, slope, add } = painting;
  const { colors, horizon } = view;
  paintHills(painting, view);
  const water = slope(evenly(colors.water));
  add(`<rect y="${horizon}" width="${width}" height="${height - horizon}" fill="${water}"/>`);
  for (let wave = 0; wave < 120; wave++) {
    const nearness = random();
    add(
      `<path d="M${random() * width} ${horizon + 8 + nearness * height * 0.2}h${width * (0.01 + nearness * 0.06)}" stroke="#fff" stroke-width="${1 + nearness * 2.5}" stroke-linecap="round" opacity="${between(0.2, 0.6)}"/>`,
    );
  }
  // Must follow the waves: they reach 0.2 of the height below the horizon, and the higher right
  // part of the sand has to cover them.
  paintShore(painting);
  // The feet lie below the picture, at 1.02 and 1.05 of its height, so the ends of the trunks stay
  // out of sight. The negative lean carries this crown from 0.86 to 0.72 of the width.
  paintPalm(painting, view, width * 0.86, height * 1.02, height * 0.5, -width * 0.14);
  paintPalm(painting, view, width * 0.97, height * 1.05, height * 0.42, -width * 0.05);
}
