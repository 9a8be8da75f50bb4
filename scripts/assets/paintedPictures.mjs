// The pictures that are painted instead of being made of icons.
import { fileURLToPath } from 'node:url';
import { mkdir } from 'node:fs/promises';
import sharp from 'sharp';

import { paintLandscape, photograph } from './landscape.mjs';
import { drawMeteors } from './meteors.mjs';
import { rasterize } from './painting.mjs';
import { PICTURES } from './places.mjs';
import { paintWallpaper } from './wallpaper.mjs';
import { paintWorldMap } from './worldMap.mjs';

const FONT = '@expo-google-fonts/be-vietnam-pro/600SemiBold/BeVietnamPro_600SemiBold.ttf';

/**
 * The name is joined straight onto PICTURES, which ends in a slash. A folder within the name has
 * to exist already, as toFile makes none.
 */
const savePainting = (painting, name) =>
  rasterize(painting)
    .png({ palette: true })
    .toFile(PICTURES + name);

/** The slogan: white letters on a see-through ground, as wide as the screen. */
async function drawSlogan(name) {
  const text = {
    text: '<span foreground="white" letter_spacing="5000">TRAVEL TOGETHER, SHARE EVERY MOMENT</span>',
  };
  // With rgba the colour in the markup is kept; without it sharp gives back only a mask of the
  // letters.
  const line = await sharp({
    text: {
      ...text,
      font: 'Be Vietnam Pro',
      fontfile: fileURLToPath(import.meta.resolve(FONT)),
      height: 24,
      rgba: true,
    },
  })
    .png()
    .toBuffer();
  // The line is fitted in without being stretched, and the rest is filled with clear points; left
  // to itself, sharp would fill it with black.
  await sharp(line)
    .resize({ width: 1125, height: 24, fit: 'contain', background: '#0000' })
    .toFile(PICTURES + name);
}

export async function drawPaintedPictures() {
  // This has to be finished before the jobs below start, since several write into this folder. It
  // makes PICTURES as well, and does not mind folders that exist.
  await mkdir(`${PICTURES}named`, { recursive: true });
  const night = { kind: 'bay', mood: 'night', seed: 12, width: 1125, height: 2436 };
  const dawn = { kind: 'bay', mood: 'dawn', seed: 3, width: 1080, height: 2340 };
  const beach = { kind: 'beach', mood: 'day', seed: 10, width: 1125, height: 636 };
  // The paintings are put together one after another while this list is built; only turning them
  // into files overlaps. The first failure rejects the whole call, though jobs already started may
  // still run on.
  await Promise.all([
    photograph(dawn).then((photo) => photo.toFile(`${PICTURES}background.jpg`)),
    savePainting(paintLandscape(beach), 'bg-home.png'),
    savePainting(paintLandscape(night), 'named/bg_splash_screen.png'),
    savePainting(paintWorldMap(false), 'earth_map_bg_01.png'),
    savePainting(paintWorldMap(true), 'earth_map_bg_02.png'),
    savePainting(paintWallpaper(false), 'parlo_background.png'),
    savePainting(paintWallpaper(true), 'dark_mode_parlo_background.png'),
    drawMeteors(`${PICTURES}gif_meteor.gif`),
    drawSlogan('named/sologan.png'),
  ]);
}
