// Media for the local services: photographs, faces, stickers, flags and clips.
import { existsSync, readFileSync } from 'node:fs';
import { mkdir, rename } from 'node:fs/promises';
import { join } from 'node:path';

import { drawClip } from './clip.mjs';
import { photographDish } from './dish.mjs';
import { photographFestival } from './festival.mjs';
import { photographGoods } from './goods.mjs';
import { photograph } from './landscape.mjs';
import { layOver } from './layers.mjs';
import { evenly, startPainting } from './painting.mjs';
import { photographRoom } from './room.mjs';
import { photographShop } from './shop.mjs';
import { sideBySide } from './sideBySide.mjs';
import { photographSpa } from './spa.mjs';
import { photographStreet } from './street.mjs';
import { photographVehicle } from './vehicle.mjs';

const BACKDROPS = [
  ['#ffd3a5', '#fd6585'],
  ['#a1c4fd', '#5b7cfa'],
  ['#c2f0c2', '#3fae7a'],
  ['#fbe7a1', '#f5a623'],
  ['#e0c3fc', '#8e6bd8'],
];

async function photographFace(icon, index) {
  const side = 400;
  const backdrop = startPainting(side, side, 0);
  const fill = backdrop.slope(evenly(BACKDROPS[index % BACKDROPS.length]), 'x2="1" y2="1"');
  backdrop.add(`<rect width="${side}" height="${side}" fill="${fill}"/>`);
  const face = await layOver([[icon, 0.5, 0.58, 0.82]], side, side, Buffer.from(backdrop.toSvg()));
  return face.flatten().jpeg({ quality: 84 });
}

/** By group of samples.json: draws the sample of one line of the table. */
const painters = {
  places: photograph,
  streets: photographStreet,
  dishes: photographDish,
  rooms: photographRoom,
  spas: photographSpa,
  shops: photographShop,
  vehicles: photographVehicle,
  festivals: photographFestival,
  goods: photographGoods,
  people: photographFace,
  logos: async (icon) =>
    (await layOver([[icon, 0.5, 0.5, 0.62]], 400, 400, '#EBF8FF')).flatten().jpeg({ quality: 90 }),
  stickers: async (layers) => (await layOver(layers, 480, 480)).png({ palette: true }),
  flags: async (icon) => (await layOver([[icon, 0.5, 0.375, 1]], 84, 63)).png(),
  videos: async (place) => ({ toFile: (file) => drawClip(place, file) }),
};

/**
 * Draws the media that the local services offer. The file names stand in samples.json, by group.
 * A file that is there already is left alone, so that a second call returns at once.
 * @param {string} folder where the files go; it is made when missing
 */
export async function drawSamples(folder) {
  const table = JSON.parse(readFileSync(new URL('samples.json', import.meta.url), 'utf8'));
  await mkdir(folder, { recursive: true });
  const jobs = Object.entries(table).flatMap(([group, samples]) =>
    Object.entries(samples)
      .map(([name, sample], index) => ({ file: join(folder, name), sample, index }))
      .filter(({ file }) => !existsSync(file))
      .map(({ file, sample, index }) => async () => {
        const drawn = await painters[group](sample, index);
        // Under its own name only when whole: a start that was broken off leaves no half pictures.
        const aside = `${file}.${process.pid}.part`;
        await drawn.toFile(aside);
        await rename(aside, file);
      }),
  );
  await sideBySide(jobs);
}
