/*
 * Serves media from two folders, the world's own and the shared samples, either whole or shrunk by
 * sharp. Shrinking happens anew on each request and nothing of it is kept. What the preview route
 * cannot answer falls through to the static handlers, and what they do not find ends as 404.
 */
import { existsSync } from 'node:fs';
import { resolve, sep } from 'node:path';
import express, { Router } from 'express';
import sharp from 'sharp';
import type { World } from '../world.ts';
import { sampleFolder } from './samples.ts';

/** Stands for uploaded videos, since nothing here can read a picture out of one. */
export const VIDEO_STILL = 'video.svg';

const videoStill = `<svg xmlns="http://www.w3.org/2000/svg" width="540" height="960" viewBox="0 0 540 960">
  <rect width="540" height="960" fill="#22303c"/>
  <circle cx="270" cy="480" r="80" fill="#fff" opacity=".2"/>
  <path d="M245 435v90l75-45z" fill="#fff"/>
</svg>`;

const WIDTHS = { tiny: 24, small: 160 };

export function mediaStore(world: World) {
  const routes = Router();
  const folders = [world.folder, sampleFolder];

  function find(file: string) {
    const paths = folders.map((folder) => resolve(folder, file));
    // Resolving first removes any "..", so the prefix test holds the path inside its folder; the
    // separator shuts out a sibling folder whose name merely begins alike. The folders must be
    // absolute for this to match. The world's folder is tried first and wins.
    return paths.find((path, index) => path.startsWith(folders[index] + sep) && existsSync(path));
  }

  // Gives null when neither folder has the file. The bare rotate() applies the orientation stored
  // in the picture, which the output would otherwise lose.
  async function shrink(file: string, width: number) {
    const path = file === VIDEO_STILL ? Buffer.from(videoStill) : find(file);
    if (!path) return null;
    // Only see-through pictures need PNG.
    const picture = sharp(path).rotate().resize(width);
    return file.endsWith('.png') ? picture.png().toBuffer() : picture.jpeg({ quality: 70 }).toBuffer();
  }

  routes.get(`/${VIDEO_STILL}`, (_, response) => {
    response.type('svg').send(videoStill);
  });

  routes.get('/avatar/tiny/:name', async ({ params }, response) => {
    // parseInt stops at the ending, so "12.jpg" means account 12.
    const account = world.accounts.get(parseInt(params.name));
    const picture = world.media.get(account?.avatarId);
    const bytes = picture && (await shrink(picture.file, WIDTHS.small));
    if (bytes) response.type('jpeg').send(bytes);
    else response.sendStatus(404);
  });

  routes.get('/:size/:file', async ({ params }, response, next) => {
    const width = WIDTHS[params.size as keyof typeof WIDTHS];
    const bytes = width && (await shrink(params.file, width));
    if (bytes) response.type(params.file.endsWith('.png') ? 'png' : 'jpeg').send(bytes);
    else next();
  });

  // These answer HEAD and Range.
  for (const folder of folders) routes.use(express.static(folder, { index: false, maxAge: '1h' }));
  routes.use((_, response) => void response.sendStatus(404));
  return routes;
}
