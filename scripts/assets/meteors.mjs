// A moving picture for the start: twinkling stars and three meteors, to lie over a night sky.
import sharp from 'sharp';

import { mix, randomFrom, rasterize, startPainting } from './painting.mjs';

const SIZE = { width: 250, height: 541 };
const FRAMES = 24;
const METEORS = [
  { x: 0.95, y: 0.02, start: 0, size: 1 },
  { x: 1.1, y: 0.2, start: 0.33, size: 0.8 },
  { x: 0.7, y: -0.05, start: 0.6, size: 0.65 },
];
const SLANT = 0.62;

function paintFrame(time, stars) {
  const { width, height } = SIZE;
  const painting = startPainting(width, height, 0);
  const { add } = painting;
  add('<g shape-rendering="crispEdges">');
  for (const { x, y, radius, phase } of stars)
    if ((time + phase) % 1 < 0.7) add(`<circle cx="${x}" cy="${y}" r="${radius}" fill="#dfe6ff"/>`);
  for (const { x, y, start, size } of METEORS) {
    const way = (time + start) % 1;
    if (way > 0.75) continue;
    const head = { x: (x - way * 1.5) * width, y: y * height + way * 1.5 * width * SLANT };
    // A GIF has no half-transparent points: the tail fades into the colour of the sky behind it.
    for (let i = 14; i >= 0; i--)
      add(
        `<circle cx="${head.x + i * 6 * size}" cy="${head.y - i * 6 * size * SLANT}" r="${(3.2 - i * 0.19) * size}" fill="${mix('#ffffff', '#232c63', i / 14)}"/>`,
      );
  }
  add('</g>');
  return rasterize(painting).ensureAlpha().raw().toBuffer();
}

export async function drawMeteors(file) {
  const { width, height } = SIZE;
  const random = randomFrom(3);
  const stars = Array.from({ length: 26 }, () => ({
    x: random() * width,
    y: random() * height * 0.55,
    radius: 0.5 + random(),
    phase: random(),
  }));
  const frames = await Promise.all(Array.from({ length: FRAMES }, (_, i) => paintFrame(i / FRAMES, stars)));
  // One tall picture, cut into pages of the frame's height.
  const raw = { width, height: height * FRAMES, channels: 4, pageHeight: height };
  await sharp(Buffer.concat(frames), { raw })
    .gif({ loop: 0, delay: Array(FRAMES).fill(66), colours: 32, dither: 0 })
    .toFile(file);
}
