// Limestone rocks in calm water, paler with distance, and a junk boat.
import { evenly, mix, smoothLine } from './painting.mjs';

/**
 * Builds the scene from back to front: water below the horizon, rows of rocks that step towards
 * the viewer, light on the water and one boat. paintBay hands the same painting and view to each
 * step, and later elements cover earlier ones. For the rocks, a nearness from 0 at the horizon to
 * 1 in front steers size, colour, spacing, mist and reflection together.
 */
const ROWS = 5;

/** Outline of one rock: steep sides and an uneven top, from its left foot to its right one. */
function rockOutline({ between, random }, x, base, width, height) {
  const peaks = 4 + Math.floor(random() * 3);
  const outline = [
    [x, base],
    [x + width * 0.06, base - height * between(0.45, 0.65)],
  ];
  // Goes from left to right, as the line is drawn in this order. With 4 peaks the tops stand at
  // 0.28, 0.5 and 0.72 of the width; with 6 the last is at 0.79, still short of the shoulder at
  // 0.95.
  for (let peak = 1; peak < peaks; peak++)
    outline.push([x + width * (0.06 + (0.88 * peak) / peaks), base - height * between(0.72, 1.02)]);
  outline.push([x + width * 0.95, base - height * between(0.35, 0.6)], [x + width, base]);
  return outline;
}

function paintRock(painting, { colors, sunX }, { outline, height, base, color, nearness }) {
  const { between, random, add } = painting;
  const [lit, shaded] = [mix(color, colors.sun, 0.28), mix(color, colors.sun, 0.05)];
  // Compares with the left foot, so a rock that stands across the sun counts as lit from the
  // right.
  const isLitFromRight = sunX > outline[0][0];
  const sides = [
    [0, isLitFromRight ? shaded : lit],
    [0.55, color],
    [1, isLitFromRight ? lit : shaded],
  ];
  const path = `${smoothLine(outline)}Z`;
  add(`<path d="${path}" fill="${painting.slope(sides, 'x1="0" y1="0" x2="1" y2="0.35"')}"/>`);
  for (let crack = 0; crack < 9; crack++) {
    const [x, top] = outline[1 + Math.floor(random() * (outline.length - 2))];
    const shade = mix(color, crack % 2 ? colors.near : colors.sun, 0.25);
    const start = top + height * between(0.1, 0.55);
    // Ends the crack at the waterline. Under a low shoulder it may already start below that: a top
    // 0.35 of the height up and a start 0.55 further down give a negative length, and the crack is
    // skipped.
    const length = Math.min(height * between(0.12, 0.32), base - start);
    if (length <= 0) continue;
    add(
      `<path d="M${x} ${start}q${height * 0.03} ${length / 2} ${-height * 0.02} ${length}" stroke="${shade}" stroke-width="${height * 0.018}" fill="none" opacity=".5"/>`,
    );
  }
  // Mirrors the outline at the waterline: y becomes 2 * base - y, so with base 800 a top at 700
  // lands at 900. The farthest row has nearness 0 and gets no reflection.
  if (nearness > 0)
    add(
      `<path d="${path}" transform="translate(0 ${2 * base}) scale(1 -1)" fill="${color}" opacity="${0.16 + nearness * 0.1}"/>`,
    );
}

function paintRow(painting, view, nearness) {
  const { width, height, between, random } = painting;
  const { colors, horizon } = view;
  // Squaring crowds the far rows together, as perspective does: at a height of 1350 the rows stand
  // about 0, 6, 24, 53 and 95 below the horizon.
  const base = horizon + nearness ** 2 * height * 0.07;
  const color = mix(colors.far, colors.near, nearness * 0.92);
  const growth = 1 + nearness * 0.9;
  let x = -80;
  while (x < width + 80) {
    const rock = {
      width: width * between(0.07, 0.2) * growth,
      height: height * between(0.05, 0.18) * growth,
    };
    // Thins out the front rows, which would hide those behind: about 75% of the places are filled
    // in the farthest row and 33% in the nearest.
    if (random() > 0.25 + nearness * 0.42) {
      const outline = rockOutline(painting, x, base, rock.width, rock.height);
      paintRock(painting, view, { outline, height: rock.height, base, color, nearness });
    }
    // Moves on even where no rock was drawn. Far steps are 0.7 to 1.3 rock widths, so neighbours
    // may overlap; the nearest are 1.3 to 1.9, so they stand apart.
    x += rock.width * (between(0.7, 1.3) + nearness * 0.6);
  }
  paintHaze(painting, colors.sky[2], base, 0.6 * (1 - nearness));
}

/** A band of mist along the foot of the land. */
export function paintHaze({ width, height, slope, add }, color, base, opacity) {
  const band = slope([
    [0, color, 0],
    [0.5, color],
    [1, color, 0],
  ]);
  add(
    `<rect x="-50" y="${base - height * 0.06}" width="${width + 100}" height="${height * 0.09}" fill="${band}" opacity="${opacity}"/>`,
  );
}

function paintRipples({ width, height, between, random, add }, { colors, horizon, sunX }) {
  for (let ripple = 0; ripple < 240; ripple++) {
    const nearness = random() ** 1.6;
    const y = horizon + height * 0.02 + nearness * (height - horizon);
    const isInSunPath = random() < 0.45;
    // The glitter under the sun widens towards the viewer, from 5% of the width on either side at
    // the horizon to 22.5% at the bottom.
    const x = isInSunPath ? sunX + between(-0.5, 0.5) * width * (0.1 + nearness * 0.35) : between(0, width);
    add(
      `<path d="M${x} ${y}h${width * (0.01 + nearness * 0.07 * random())}" stroke="${random() < 0.6 ? colors.sun : colors.water[1]}" stroke-width="${1 + (nearness * height) / 330}" stroke-linecap="round" opacity="${between(0.12, 0.47)}"/>`,
    );
  }
}

function paintBoat({ width, height, between, add }, { colors, horizon }) {
  const [x, y] = [width * between(0.3, 0.7), horizon + (height - horizon) * 0.42];
  add(`<g transform="translate(${x} ${y}) scale(${width * 0.0009})">
    <ellipse cx="0" cy="26" rx="120" ry="7" fill="${colors.near}" opacity=".35"/>
    <path d="M-95 0C-60 8 60 8 100-8L82 22C40 28-50 28-78 22Z" fill="#3b2418"/>
    <path d="M-70-6h110l8 8h-124z" fill="#7a4a2b"/>
    <path d="M-22-8V-150M40-8V-118" stroke="#2b1a10" stroke-width="4"/>
    <path d="M-18-146C28-130 44-70 34-20L-18-14Z" fill="#d9642f"/>
    <path d="M44-114C78-100 92-56 84-18L44-12Z" fill="#c04f28"/>
    <path d="M-18-118q34 4 46 14M-18-86q40 2 54 10M-18-52q40 0 54 4M44-84q24 2 36 10M44-50q26 0 40 4"
      stroke="#8a3517" stroke-width="3" fill="none"/></g>`);
}

export function paintBay(painting, view) {
  const { width, height, slope, add } = painting;
  const water = slope(evenly(view.colors.water));
  add(`<rect y="${view.horizon}" width="${width}" height="${height - view.horizon}" fill="${water}"/>`);
  // Far to near, so that nearer rocks cover those behind. ROWS must be at least 2, or the division
  // gives NaN.
  for (let row = 0; row < ROWS; row++) paintRow(painting, view, row / (ROWS - 1));
  paintRipples(painting, view);
  paintBoat(painting, view);
}
