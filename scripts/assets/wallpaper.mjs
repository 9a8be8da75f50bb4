// The ground of the chat screens: faint travel icons on a calm colour.
import { outline } from './iconFont.mjs';
import { evenly, startPainting } from './painting.mjs';

const SIZE = { width: 750, height: 1624 };
const COLUMNS = 7;
const ROWS = 15;
const ICONS = [
  'plane-bold',
  'bus-outline',
  'tea-cup-outline',
  'map-outline',
  'camera-outline',
  'leaf-outline',
  'map-point-outline',
  'suitcase-tag-outline',
  'sun-2-outline',
  'chef-hat-outline',
  'compass-outline',
  'heart-outline',
  'scooter-outline',
  'star-outline',
  'umbrella-outline',
  'chat-round-dots-outline',
];

export function paintWallpaper(isDark) {
  const { width, height } = SIZE;
  const painting = startPainting(width, height, 5);
  const { between, slope, add } = painting;
  const shapes = ICONS.map((name) => outline(`solar:${name}`).join(''));
  const ground = isDark ? ['#222222', '#1b2329'] : ['#F4FBFF', '#E3F4FD'];
  add(`<rect width="${width}" height="${height}" fill="${slope(evenly(ground))}"/>`);
  add(`<g fill="${isDark ? '#fff' : '#00A3F5'}" opacity="${isDark ? 0.05 : 0.11}">`);
  for (let cell = 0; cell < COLUMNS * ROWS; cell++) {
    const row = Math.floor(cell / COLUMNS);
    const shift = row % 2 ? 0.75 : 0.25; // every other row stands between the icons of the last
    const x = (((cell % COLUMNS) + shift) * width) / COLUMNS + between(0, 14);
    const y = ((row + 0.5) * height) / ROWS + between(0, 14);
    add(
      `<path transform="translate(${x} ${y}) rotate(${between(-25, 25)}) scale(${between(46, 66) / 1024}) translate(-512 -512)" d="${shapes[(cell * 7 + row) % shapes.length]}"/>`,
    );
  }
  add('</g>');
  return painting;
}
