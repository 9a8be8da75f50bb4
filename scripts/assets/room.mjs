// A hotel room with a view: a window on a painted place, a made bed, lamps.
import { develop, paintLandscape } from './landscape.mjs';
import { evenly, mix, rasterize, startPainting } from './painting.mjs';

/**
 * The seed's remainder picks the row, so seeds have to be whole and not negative. Colours need all
 * six digits, because mix reads them by position.
 */
const STYLES = [
  { wall: '#efe4d2', wood: '#a8744a', linen: '#fffaf2', throwOver: '#2f7f86' },
  { wall: '#dfe7e2', wood: '#8a6242', linen: '#ffffff', throwOver: '#d9843f' },
  { wall: '#f1ddd0', wood: '#6f4a35', linen: '#fff7ef', throwOver: '#b3485a' },
  { wall: '#d7dfe8', wood: '#b98a5c', linen: '#fbfdff', throwOver: '#3c5a99' },
];
/** How much of the evening lies in the room. */
const DIMNESS = { day: 0, mist: 0.04, dawn: 0.08, dusk: 0.2, night: 0.42 };

/**
 * The shapes lie in the order they are added, so the caller has to wait for this before it hangs
 * the curtains. The view keeps its kind, mood and seed and only changes its size.
 */
async function paintWindow(painting, view, { wood }) {
  const { width, height, add, slope } = painting;
  const frame = { x: width * 0.14, y: height * 0.1, width: width * 0.72, height: height * 0.44 };
  const outside = paintLandscape({
    ...view,
    width: Math.round(frame.width),
    height: Math.round(frame.height),
  });
  // The view goes in as a finished picture, not as shapes: both paintings name their fills from
  // fill-0 on, and the names would clash in one SVG. JPEG has no transparency, hence the flatten.
  const picture = (await rasterize(outside).flatten().jpeg({ quality: 90 }).toBuffer()).toString('base64');
  const { x, y } = frame;
  const bar = width * 0.012;
  const light = slope(
    [
      [0, '#fff', 0.28],
      [0.5, '#fff', 0],
    ],
    'x2="1" y2="1"',
  );
  const area = `x="${x}" y="${y}" width="${frame.width}" height="${frame.height}"`;
  // Later shapes cover earlier ones: view, gleam, two bars at the thirds, frame, sill. The frame's
  // line is two bars thick and runs along the edge, so half of it lies outside the opening.
  add(
    `<image ${area} href="data:image/jpeg;base64,${picture}"/>`,
    `<rect ${area} fill="${light}"/>`,
    ...[1, 2].map(
      (part) =>
        `<rect x="${x + (frame.width * part) / 3 - bar / 2}" y="${y}" width="${bar}" height="${frame.height}" fill="${wood}"/>`,
    ),
    `<rect ${area} fill="none" stroke="${wood}" stroke-width="${bar * 2}"/>`,
    `<rect x="${x - bar * 3}" y="${y + frame.height}" width="${frame.width + bar * 6}" height="${bar * 2.4}" rx="4" fill="${mix(wood, '#ffffff', 0.15)}"/>`,
  );
}

/** One curtain of many folds, drawn to the side. */
function paintCurtain({ width, height, slope, add }, isRight, color) {
  const folds = 6;
  // The six folds share 0.15 of the width. The left curtain ends at 0.18 and the window starts at
  // 0.14, so the curtain covers 0.04 of the picture's width there; the right one mirrors this.
  const fold = (width * 0.15) / folds;
  // A gradient is stretched over each shape that uses it, so this single fill shades every fold
  // from dark to light to dark.
  const fill = slope(
    evenly([mix(color, '#000000', 0.16), color, mix(color, '#000000', 0.1)]),
    'x2="1" y2="0"',
  );
  for (let i = 0; i < folds; i++) {
    const x = isRight ? width * 0.82 + i * fold : width * 0.03 + i * fold;
    // Both long edges bend by the same sway, away from the window, so a fold keeps its width all
    // the way down. The extra point of width in the path overlaps the next fold and hides the
    // seam.
    const sway = (isRight ? 1 : -1) * fold * 0.3;
    add(
      `<path d="M${x} ${height * 0.06}h${fold + 1}q${sway} ${height * 0.28} 0 ${height * 0.56}h${-fold - 1}q${sway} ${-height * 0.28} 0 ${-height * 0.56}Z" fill="${fill}"/>`,
    );
  }
}

function paintBed(painting, { wood, linen, throwOver }) {
  const { width, height, slope, glow, add } = painting;
  const [left, right, top] = [width * 0.17, width * 0.83, height * 0.6];
  const white = slope(evenly([linen, mix(linen, '#8d93a8', 0.28)]));
  const soft = glow([
    [0.5, linen],
    [1, mix(linen, '#8d93a8', 0.3)],
  ]);
  const cloth = slope(evenly([mix(throwOver, '#ffffff', 0.2), throwOver, mix(throwOver, '#000000', 0.25)]));
  const headboard = slope(evenly([mix(wood, '#ffffff', 0.16), wood]));
  const shadow = glow([
    [0, '#000', 0.45],
    [1, '#000', 0],
  ]);
  // x and y are the pillow's middle and size is half its width. The control points lie beyond the
  // corners, so all four sides bulge.
  const pillow = (x, y, size, fill) =>
    `<path d="M${x - size} ${y - size * 0.36}Q${x} ${y - size * 0.56} ${x + size} ${y - size * 0.36}Q${x + size * 1.12} ${y} ${x + size} ${y + size * 0.36}Q${x} ${y + size * 0.5} ${x - size} ${y + size * 0.36}Q${x - size * 1.12} ${y} ${x - size} ${y - size * 0.36}Z" fill="${fill}"/>`;
  const side = width * 0.035;
  // The height sets the limit in wide pictures, where pillows would otherwise grow too tall for
  // the bed: 1080 by 1350 gives 145.8 from the width, 1600 by 900 gives 117 from the height.
  const size = Math.min(width * 0.135, height * 0.13);
  // The order runs from the back to the front, and the cover hides the lower part of the pillows.
  // The throw's corners follow the cover's slanting sides, which move out by 1.6 sides over 0.24
  // of the height: 0.125 down is about 0.84 of a side, 0.205 down about 1.37. A change to the
  // cover's slant needs new numbers there.
  add(
    `<ellipse cx="${width / 2}" cy="${height * 0.97}" rx="${width * 0.46}" ry="${height * 0.06}" fill="${shadow}"/>`,
    `<rect x="${left - side}" y="${top - height * 0.05}" width="${right - left + side * 2}" height="${height * 0.22}" rx="${width * 0.03}" fill="${headboard}"/>`,
    pillow(width * 0.34, top + height * 0.055, size, soft),
    pillow(width * 0.66, top + height * 0.055, size, soft),
    pillow(width * 0.5, top + height * 0.085, size * 0.63, cloth),
    // The cover falls towards whoever looks at it.
    `<path d="M${left} ${top + height * 0.12}Q${width / 2} ${top + height * 0.085} ${right} ${top + height * 0.12}L${right + side * 1.6} ${height * 0.96}Q${width / 2} ${height * 0.985} ${left - side * 1.6} ${height * 0.96}Z" fill="${white}"/>`,
    `<path d="M${left - side * 0.84} ${top + height * 0.245}Q${width / 2} ${top + height * 0.22} ${right + side * 0.84} ${top + height * 0.245}L${right + side * 1.37} ${top + height * 0.325}Q${width / 2} ${top + height * 0.305} ${left - side * 1.37} ${top + height * 0.325}Z" fill="${cloth}"/>`,
    ...[0.3, 0.47, 0.68].map(
      (x, i) =>
        `<path d="M${width * x} ${top + height * 0.13}q${width * 0.012 * (i - 1)} ${height * 0.12} ${width * 0.03 * (i - 1)} ${height * 0.23}" stroke="#6f7690" stroke-width="3" fill="none" opacity=".16"/>`,
    ),
  );
}

/** A lamp on a small table beside the bed; its light is stronger the darker it is. */
function paintLamp({ width, height, glow, slope, add }, x, { wood }, dimness) {
  // Here foot is the table's top, on which the lamp stands.
  const [foot, size] = [height * 0.74, width * 0.05];
  // By day the middle has an opacity of 0.35 and the glow a radius of 0.3 of the width; at night,
  // with dimness 0.42, they are about 0.64 and 0.51.
  const light = glow([
    [0, '#ffd98a', 0.35 + dimness * 0.7],
    [0.4, '#ffc265', 0.12 + dimness * 0.25],
    [1, '#ffb65a', 0],
  ]);
  const shade = slope(evenly(['#fff3d4', '#ffd48a']));
  const table = slope(evenly([mix(wood, '#ffffff', 0.2), mix(wood, '#000000', 0.2)]));
  // The stem reaches 0.15 of size up under the shade, so no gap shows. The glow comes last and
  // tints the lamp, the table and whatever was painted around them before.
  add(
    `<rect x="${x - size * 1.3}" y="${foot}" width="${size * 2.6}" height="${height * 0.16}" rx="6" fill="${table}"/>`,
    `<rect x="${x - size * 0.12}" y="${foot - size * 1.2}" width="${size * 0.24}" height="${size * 1.2}" fill="#6b5140"/>`,
    `<path d="M${x - size * 0.55} ${foot - size * 2.2}h${size * 1.1}l${size * 0.35} ${size * 1.15}h${-size * 1.8}Z" fill="${shade}"/>`,
    `<circle cx="${x}" cy="${foot - size * 1.6}" r="${width * (0.3 + dimness * 0.5)}" fill="${light}"/>`,
  );
}

/** @param {{ kind: string, mood: string, seed: number, width?: number, height?: number }} view out of the window */
export async function photographRoom(view) {
  const { mood, seed, width = 1080, height = 1350 } = view;
  const painting = startPainting(width, height, seed * 131);
  const { slope, add, between } = painting;
  // Every mood needs an entry in DIMNESS: without a number, mix would produce colours that cannot
  // be read.
  const dimness = DIMNESS[mood];
  const dim = (color) => mix(color, '#2a2138', dimness);
  // The colours are dimmed once, before any painter gets them, so wall, wood and cloth darken
  // together. At night the wall's red of 239 becomes 239 + (42 - 239) * 0.42, about 156. The view
  // and the lamplight are not dimmed.
  const style = Object.fromEntries(
    Object.entries(STYLES[seed % STYLES.length]).map(([name, color]) => [name, dim(color)]),
  );
  const floor = height * 0.8;
  const wall = slope(evenly([mix(style.wall, '#000000', 0.06), style.wall]));
  add(
    `<rect width="${width}" height="${floor}" fill="${wall}"/>`,
    `<rect y="${floor}" width="${width}" height="${height - floor}" fill="${slope(evenly([mix(style.wood, '#000000', 0.25), style.wood]))}"/>`,
  );
  // The gaps between boards spread to 2.2 times their distance from the middle as they come
  // nearer. The first runs from 0 to -0.6 of the width, the last from 1 to 1.6; what leaves the
  // picture is cut off.
  for (let board = 0; board < 14; board++)
    add(
      `<path d="M${width * (board / 13)} ${floor}L${width * (0.5 + (board / 13 - 0.5) * 2.2)} ${height}" stroke="#000" stroke-width="2" opacity="${between(0.08, 0.2)}"/>`,
    );
  await paintWindow(painting, view, style);
  const curtain = mix(style.linen, style.throwOver, 0.16);
  // The rod comes before the curtains, whose tops at 0.06 of the height overlap its lower edge at
  // 0.061.
  add(
    `<rect x="0" y="${height * 0.052}" width="${width}" height="${height * 0.009}" rx="4" fill="${style.wood}"/>`,
  );
  paintCurtain(painting, false, curtain);
  paintCurtain(painting, true, curtain);
  paintBed(painting, style);
  // The lamps come after the bed and curtains so that their light falls on both.
  paintLamp(painting, width * 0.075, style, dimness);
  paintLamp(painting, width * 0.925, style, dimness);
  return develop(painting);
}
