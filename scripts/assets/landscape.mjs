// Painted places: sky, sun and clouds, then the land of one kind.
import sharp from 'sharp';

import { paintBay } from './bay.mjs';
import { paintBeach } from './beach.mjs';
import { layOver } from './layers.mjs';
import { paintPagoda } from './pagoda.mjs';
import { evenly, rasterize, startPainting } from './painting.mjs';
import { paintPeak } from './peak.mjs';
import { paintSkyline } from './skyline.mjs';
import { paintTerraces } from './terraces.mjs';

/** The light of a time of day. `far` and `near` are the colours of land at the horizon and in front. */
const MOODS = {
  dawn: {
    sky: ['#3b5b8c', '#e58e73', '#ffd9a0'],
    far: '#d99a8c',
    near: '#1f2f4a',
    water: ['#f3b48c', '#33507a'],
    sun: '#fff3d0',
  },
  day: {
    sky: ['#2f86d6', '#8fcdf2', '#e6f6fb'],
    far: '#a9d3dc',
    near: '#1d5a45',
    water: ['#9fe0e2', '#0f7f9c'],
    sun: '#ffffff',
  },
  dusk: {
    sky: ['#2b2350', '#a2476f', '#ffb067'],
    far: '#b96a7a',
    near: '#1b1a36',
    water: ['#ffb27a', '#3a2a5c'],
    sun: '#ffe2a8',
  },
  mist: {
    sky: ['#8fb0bd', '#cfe0e0', '#f4f1e4'],
    far: '#cfdcd8',
    near: '#27493f',
    water: ['#e6ece4', '#6f958f'],
    sun: '#fffdf0',
  },
  night: {
    sky: ['#0a1230', '#1e2d63', '#4a4f8f'],
    far: '#39417a',
    near: '#080d22',
    water: ['#5a5fa0', '#0c1536'],
    sun: '#f6f0d8',
  },
};

/** Painter of each kind of place, and how far down its horizon lies. */
const KINDS = {
  bay: [paintBay, 0.6],
  terraces: [paintTerraces, 0.42],
  beach: [paintBeach, 0.5],
  skyline: [paintSkyline, 0.62],
  peak: [paintPeak, 0.55],
  pagoda: [paintPagoda, 0.56],
};

function paintSky(painting, { mood, colors, horizon, sunX }) {
  const { width, height, random, between, add } = painting;
  add(`<rect width="${width}" height="${horizon + 2}" fill="${painting.slope(evenly(colors.sky))}"/>`);
  const sun = painting.glow([
    [0, colors.sun],
    [0.18, colors.sun, 0.9],
    [0.25, colors.sun, 0.35],
    [1, colors.sun, 0],
  ]);
  add(`<circle cx="${sunX}" cy="${horizon * between(0.5, 0.8)}" r="${width * 0.42}" fill="${sun}"/>`);
  if (mood === 'night')
    for (let star = 0; star < 120; star++)
      add(
        `<circle cx="${random() * width}" cy="${random() * horizon * 0.8}" r="${between(0.5, 0.5 + width / 700)}" fill="#fff" opacity="${between(0.3, 1)}"/>`,
      );
  paintClouds(painting, horizon, height * 0.014);
}

function paintClouds({ width, between, add, glow }, horizon, thickness) {
  const white = glow([
    [0, '#fff', 0.9],
    [0.45, '#fff', 0.55],
    [1, '#fff', 0],
  ]);
  for (let cloud = 0; cloud < 6; cloud++) {
    const [x, y, length] = [between(0, width), horizon * between(0.1, 0.7), width * between(0.2, 0.6)];
    for (let puff = -2; puff <= 2; puff++)
      add(
        `<ellipse cx="${x + puff * length * 0.16}" cy="${y - (2 - Math.abs(puff)) * thickness * 0.43}" rx="${length * between(0.2, 0.32)}" ry="${thickness * between(1, 2)}" fill="${white}" opacity="${between(0.25, 0.55)}"/>`,
      );
  }
}

/**
 * Gives the painting with its `horizon`, which is how far down that lies, and its `colors`: for whoever paints on.
 * @param {{ kind: string, mood: string, seed: number, width?: number, height?: number }} place
 */
export function paintLandscape({ kind, mood, seed, width = 1080, height = 1350 }) {
  const painting = startPainting(width, height, seed * 7919);
  const [paintLand, horizonAt] = KINDS[kind];
  const colors = MOODS[mood];
  const horizon = height * horizonAt;
  const view = { mood, colors, horizon, sunX: width * painting.between(0.25, 0.75) };
  paintSky(painting, view);
  paintLand(painting, view);
  return { ...painting, horizon, colors };
}

/**
 * Makes a photograph of a painting: a little grain and darker corners take the drawn look away.
 * @param layers icons that stand in it, as for `layOver`
 * @param [front] a painting of the same size that stands before them
 */
export async function develop(painting, layers = [], front) {
  const { width, height } = painting;
  const noise = { type: 'gaussian', mean: 128, sigma: 9 };
  const grain = await sharp({ create: { width, height, channels: 3, background: '#808080', noise } })
    .png()
    .toBuffer();
  const lens = startPainting(width, height, 0);
  const corners = lens.glow([
    [0.6, '#000', 0],
    [1, '#000', 0.3],
  ]);
  lens.add(`<rect x="-20%" y="-20%" width="140%" height="140%" fill="${corners}"/>`);
  const scene = layers.length
    ? await layOver(layers, width, height, Buffer.from(painting.toSvg()))
    : rasterize(painting);
  return scene
    .composite([
      ...(front ? [{ input: Buffer.from(front.toSvg()) }] : []),
      { input: grain, blend: 'soft-light' },
      { input: Buffer.from(lens.toSvg()) },
    ])
    .flatten()
    .jpeg({ quality: 84 });
}

export const photograph = (place) => develop(paintLandscape(place));
