// A white peak above a lake, with firs on the near shore.
import { paintHaze } from './bay.mjs';
import { evenly, mix } from './painting.mjs';
import { paintHills } from './terraces.mjs';

/** The cone and its snow, which runs down in tongues. */
function mountain({ width, height, between, slope }, { colors, horizon }) {
  const [middle, rise] = [width * between(0.35, 0.65), height * between(0.28, 0.34)];
  const reach = width * between(0.5, 0.6);
  const top = horizon - rise;
  // A straight flank would be 0.34 of the rise down at 0.34 of the reach. The control point sits
  // at 0.62 instead, which makes the slope steep at the summit and flat at the foot.
  const flank = (side) =>
    `Q${middle + side * reach * 0.34} ${top + rise * 0.62} ${middle + side * reach} ${horizon}`;
  // The path goes down the right flank, along the base and back up the left. The left curve is
  // therefore written from foot to summit and cannot come from flank(-1).
  const outline = `M${middle} ${top}${flank(1)}H${middle - reach}Q${middle - reach * 0.34} ${top + rise * 0.62} ${middle} ${top}`;
  const rock = slope(
    evenly([mix(colors.far, colors.near, 0.45), mix(colors.far, colors.near, 0.2)]),
    'x2="1" y2="0.6"',
  );
  // Thirteen points run from -0.42 to 0.42 of the reach. Odd ones hang low and even ones stay
  // high, which gives the zigzag, with a short point at either end.
  const tongues = Array.from({ length: 13 }, (_, i) => {
    const depth = i % 2 ? between(0.42, 0.6) : between(0.24, 0.32);
    return `L${middle + (i / 6 - 1) * reach * 0.42} ${top + rise * depth}`;
  });
  // The snow is drawn wider than the mountain and cut to its outline by the clip path, so the
  // tongues need not follow the flanks.
  const snow = mix('#ffffff', colors.sky[2], 0.25);
  return `<clipPath id="cone"><path d="${outline}"/></clipPath><path d="${outline}" fill="${rock}"/>
    <path d="M${middle - reach} ${top}${tongues.join('')}L${middle + reach} ${top}Z" fill="${snow}" clip-path="url(#cone)"/>`;
}

function fir({ between }, color, x, foot, size) {
  // Each layer is 0.36 of size tall but starts only 0.2 below the last, so they overlap by 0.16
  // and leave no gaps. The lowest ends 0.04 above foot.
  const layers = [0, 1, 2, 3].map((layer) => {
    const [top, half] = [foot - size * (1 - layer * 0.2), size * (0.11 + layer * 0.055)];
    return `M${x} ${top}L${x + half} ${top + size * 0.36}Q${x} ${top + size * between(0.26, 0.32)} ${x - half} ${top + size * 0.36}Z`;
  });
  return `<path d="${layers.join('')}" fill="${color}"/>`;
}

export function paintPeak(painting, view) {
  const { width, height, between, random, slope, add } = painting;
  const { colors, horizon } = view;
  const peak = mountain(painting, view);
  add(peak);
  // The hills get a slightly lower horizon, and the water painted next starts at the true one, so
  // it covers the strip between.
  paintHills(painting, { ...view, horizon: horizon + height * 0.015 });
  // The peak's text is used again, mirrored about the horizon. It follows the water so as to lie
  // on it; the hills have no reflection here.
  add(
    `<rect y="${horizon}" width="${width}" height="${height - horizon}" fill="${slope(evenly(colors.water))}"/>`,
    `<g transform="translate(0 ${2 * horizon}) scale(1 -1)" opacity=".35">${peak}</g>`,
  );
  for (let ripple = 0; ripple < 90; ripple++) {
    const nearness = random();
    add(
      `<path d="M${random() * width} ${horizon + 10 + nearness * height * 0.3}h${width * (0.02 + nearness * 0.09)}" stroke="${colors.sun}" stroke-width="${1 + nearness * 2}" stroke-linecap="round" opacity="${between(0.1, 0.35)}"/>`,
    );
  }
  paintHaze(painting, colors.sky[2], horizon, 0.5);
  for (let tree = 0; tree < 34; tree++) {
    const nearness = tree / 33;
    // The power crowds the firs towards the sides: a draw of 0.5 gives about 0.14 of the width. No
    // fir stands between 0.42 and 0.58, which keeps the view of the lake open.
    const edge = random() ** 1.6 * 0.42;
    const x = width * (random() < 0.5 ? edge : 1 - edge);
    const color = mix(mix('#2b6a4d', colors.near, 0.45 + random() * 0.3), colors.far, 0.3 * (1 - nearness));
    add(
      fir(
        painting,
        color,
        x,
        height * (0.86 + nearness * 0.2),
        height * between(0.13, 0.2) * (0.7 + nearness),
      ),
    );
  }
}
