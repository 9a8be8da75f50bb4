// pictures.json -> the app's pictures made of icons.
import { readFileSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';

import { layOver } from './layers.mjs';
import { PICTURES } from './places.mjs';
import { sideBySide } from './sideBySide.mjs';

// Sizes are in points; a phone's screen has three pixels to a point. Larger ones are in pixels already.
const LARGEST_IN_POINTS = 700;

const save = (picture, file, width) =>
  picture.png(width > 100 ? { palette: true, quality: 92 } : {}).toFile(file);

async function drawPicture(name, { size, icon, layers, gray, ground }) {
  const [width, height] = size;
  const density = width > LARGEST_IN_POINTS ? 1 : 3;
  const all = layers ?? [[icon, 0.5, height / width / 2, 1]];
  let picture = await layOver(all, width * density, height * density, ground);
  if (gray) picture = picture.grayscale();
  const file = PICTURES + name;
  await mkdir(dirname(file), { recursive: true });
  // The plain file gives a picture its natural size, also in a browser; phones show the fine one.
  if (density > 1) await save(picture.clone(), file.replace('.png', `@${density}x.png`), width * density);
  await save(density > 1 ? picture.resize(width, height) : picture, file, width);
}

export async function drawPictures() {
  const table = JSON.parse(readFileSync(new URL('pictures.json', import.meta.url), 'utf8'));
  await sideBySide(
    Object.entries(table).map(
      ([name, picture]) =>
        () =>
          drawPicture(name, picture),
    ),
  );
}
