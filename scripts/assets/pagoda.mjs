// A tiered tower on an island in a lake, trees around it, lotus in front.
import { evenly, mix } from './painting.mjs';
import { paintHills } from './terraces.mjs';

/**
 * The five storeys are joined from the lowest up, so each one paints over the roof below it. The
 * result is returned as text and not added here, because paintPagoda needs the same tower twice.
 * Only the fills go into the painting at once, through slope.
 */
function tower({ slope }, { colors, mood }, x, foot, size) {
  const tiers = 5;
  const isDark = mood === 'night' || mood === 'dusk';
  const wall = slope(evenly([mix('#b5482f', colors.near, 0.15), mix('#8a2f25', colors.near, 0.35)]));
  const roof = slope(evenly([mix('#4b3a33', colors.sun, 0.2), mix('#33262a', colors.near, 0.3)]));
  const parts = Array.from({ length: tiers }, (_, tier) => {
    // Storeys narrow but keep one height: the half width falls from 0.14 of size at the foot to
    // 0.056 at the fifth (part 1 to 0.4), while rise stays 0.19.
    const part = 1 - tier * 0.15;
    const [bottom, half, rise] = [foot - size * 0.19 * tier, size * 0.14 * part, size * 0.19];
    const eaves = bottom - rise * 0.62;
    const light = isDark ? '#ffd97a' : mix('#3a1d1a', colors.near, 0.3);
    const doors = [-0.55, 0, 0.55].map(
      (side) =>
        `<rect x="${x + side * half - half * 0.13}" y="${bottom - rise * 0.5}" width="${half * 0.26}" height="${rise * 0.36}" rx="${half * 0.1}" fill="${light}"/>`,
    );
    // The wall's foot hangs 0.02 of a rise below bottom. That closes the gap to the storey
    // beneath, whose roof ends 0.62 + 0.36 = 0.98 of a rise above its own bottom. Changing one of
    // these parts alone opens a slit or hides the roof.
    return `<rect x="${x - half}" y="${bottom - rise * 0.65}" width="${half * 2}" height="${rise * 0.67}" fill="${wall}"/>${doors.join('')}
      <path d="M${x - half * 1.75} ${eaves - rise * 0.06}Q${x - half * 1.1} ${eaves} ${x - half * 0.75} ${eaves - rise * 0.36}H${x + half * 0.75}Q${x + half * 1.1} ${eaves} ${x + half * 1.75} ${eaves - rise * 0.06}Q${x} ${eaves + rise * 0.14} ${x - half * 1.75} ${eaves - rise * 0.06}Z" fill="${roof}"/>`;
  });
  const tip = foot - size * 0.19 * tiers;
  // The pole starts 0.02 of size below tip and comes before the storeys, so the topmost roof hides
  // its lower end.
  return `<path d="M${x} ${tip + size * 0.02}v${-size * 0.14}" stroke="#d9a441" stroke-width="${size * 0.014}" stroke-linecap="round"/>${parts.join('')}`;
}

/** Round crowns along the island's back. */
function trees({ between, random }, { colors }, x, foot, size) {
  return Array.from({ length: 26 }, (_, i) => {
    const side = (i / 25) * 2 - 1;
    const radius = size * between(0.05, 0.1);
    const green = mix('#3f8a4a', colors.near, 0.2 + random() * 0.45);
    return `<circle cx="${x + side * size * 0.55}" cy="${foot - radius * between(0.5, 1.3)}" r="${radius}" fill="${green}"/>`;
  }).join('');
}

function lotus({ between }, { colors }, x, y, size) {
  // All petals turn about the point 0 0, the flower's foot, and the group then moves that point to
  // x and y.
  const pink = mix('#f58db0', colors.sun, between(0, 0.4));
  const petals = [-60, -30, 0, 30, 60].map(
    (turn) =>
      `<ellipse cx="0" cy="${-size * 0.34}" rx="${size * 0.13}" ry="${size * 0.36}" transform="rotate(${turn})" fill="${pink}" stroke="#d9648d" stroke-width="1"/>`,
  );
  return `<g transform="translate(${x} ${y})">${petals.join('')}</g>`;
}

function paintLotusPond(painting, view) {
  const { width, height, between, random, add } = painting;
  for (let leaf = 0; leaf < 70; leaf++) {
    // Leaves run from back to front, so nearer and larger ones cover those behind: leaf 0 lies at
    // 0.8 of the height with a half width of 0.03 of the picture's width, leaf 69 at the bottom
    // edge with 0.09.
    const nearness = leaf / 69;
    const [x, y] = [random() * width, height * (0.8 + nearness * 0.2)];
    const size = width * (0.03 + nearness * 0.06);
    const green = mix('#4f9d5b', view.colors.near, between(0.1, 0.5));
    add(`<ellipse cx="${x}" cy="${y}" rx="${size}" ry="${size * 0.34}" fill="${green}"/>`);
    if (random() < 0.22) add(lotus(painting, view, x, y, size * 1.1));
  }
}

export function paintPagoda(painting, view) {
  const { width, height, between, slope, add } = painting;
  const { colors, horizon } = view;
  paintHills(painting, view);
  const water = slope(evenly(colors.water));
  add(`<rect y="${horizon}" width="${width}" height="${height - horizon}" fill="${water}"/>`);
  const [x, foot, size] = [
    width * between(0.34, 0.66),
    horizon + height * 0.05,
    height * between(0.36, 0.44),
  ];
  // Built once and used twice: a second call would take new random numbers, and the trees in the
  // water would not match those above it.
  const island = `${tower(painting, view, x, foot, size)}${trees(painting, view, x, foot, size)}`;
  // The mirror sends y to 2 * foot - y, so the waterline stays in place: with foot 1000, a point
  // at 900 lands at 1100. The flat ellipse comes last to cover the seam.
  add(
    `<g transform="translate(0 ${2 * foot}) scale(1 -1)" opacity=".3">${island}</g>`,
    island,
    `<ellipse cx="${x}" cy="${foot}" rx="${size * 0.62}" ry="${size * 0.025}" fill="${mix('#8a7a5a', colors.near, 0.4)}"/>`,
  );
  paintLotusPond(painting, view);
}
