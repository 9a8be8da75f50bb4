// Icons laid over each other: a picture.
import sharp from 'sharp';

import { findIcon } from './iconSets.mjs';

sharp.concurrency(1); // many pictures are drawn side by side

// Below this size edges come out coarse unless the icon is drawn larger first.
const FINE_FROM = 300;

/** @param {string} icon "set:name", or "set:name#RRGGBB" for icons of one colour */
async function drawIcon(icon, width, turn) {
  const [reference, color = '333333'] = icon.split('#');
  const { body, box } = findIcon(reference);
  const [left, top, boxWidth, boxHeight] = box;
  // A turned icon needs room for its corners.
  const room = turn ? Math.SQRT2 : 1;
  const view = turn ? [boxWidth * room, boxWidth * room] : [boxWidth, boxHeight];
  const size = { width: Math.ceil(width * room), height: Math.ceil((width * room * view[1]) / view[0]) };
  const fineness = width < FINE_FROM ? 2 : 1;
  const [middleX, middleY] = [left + boxWidth / 2, top + boxHeight / 2];
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink"
    width="${size.width * fineness}" height="${size.height * fineness}"
    viewBox="${middleX - view[0] / 2} ${middleY - view[1] / 2} ${view.join(' ')}">
    <g color="#${color}" transform="rotate(${turn} ${middleX} ${middleY})">${body}</g></svg>`;
  const pixels = await sharp(Buffer.from(svg), { unlimited: true })
    .resize({ ...size, fit: 'fill' })
    .raw()
    .toBuffer();
  return { ...size, pixels };
}

async function place([icon, x, y, size, turn = 0], width, height) {
  const drawn = await drawIcon(icon, Math.round(size * width), turn);
  const left = Math.round(x * width - drawn.width / 2);
  const top = Math.round(y * width - drawn.height / 2);
  // sharp refuses a layer that is larger than its ground: what sticks out is cut off.
  const start = { left: Math.max(0, left), top: Math.max(0, top) };
  const visible = {
    left: start.left - left,
    top: start.top - top,
    width: Math.min(width, left + drawn.width) - start.left,
    height: Math.min(height, top + drawn.height) - start.top,
  };
  const input = await sharp(drawn.pixels, { raw: { width: drawn.width, height: drawn.height, channels: 4 } })
    .extract(visible)
    .png({ compressionLevel: 1 })
    .toBuffer();
  return { input, ...start };
}

/**
 * @param layers lists of: icon, middle x, middle y, width and turn in degrees; all lengths are parts
 *   of the picture's width, and the first layer lies lowest
 * @param {string | Buffer} ground a colour, or a picture of the same size
 */
export async function layOver(layers, width, height, ground = '#0000') {
  const placed = await Promise.all(layers.map((layer) => place(layer, width, height)));
  const base = Buffer.isBuffer(ground)
    ? sharp(ground)
    : sharp({ create: { width, height, channels: 4, background: ground } });
  // Written out once, so that the caller's resizing comes after the layers.
  return sharp(await base.composite(placed).png({ compressionLevel: 1 }).toBuffer());
}
