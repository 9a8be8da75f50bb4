// Draws everything that the app shows and plays but that is not kept in git. Runs after each install
// and does nothing while the tables, these scripts and the packages are as they were.
import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { copyFileSync, existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { promisify } from 'node:util';

import { GENERATED, NOTICE, PICTURES, PUBLIC } from './places.mjs';

const STAMP = `${GENERATED}stamp`;

/** Each part runs in a process of its own, all at the same time. */
const parts = {
  pictures: async () => {
    await (await import('./pictures.mjs')).drawPictures();
    await (await import('./appIcons.mjs')).drawAppIcons();
  },
  paintings: async () => (await import('./paintedPictures.mjs')).drawPaintedPictures(),
  iconFont: async () => (await import('./iconFont.mjs')).drawIconFont(),
  sounds: async () => {
    await (await import('./sounds.mjs')).drawSounds();
    (await import('./typing.mjs')).drawTyping();
  },
};

/** Changes with anything that the drawn files follow from. */
function stampOfSources() {
  const hash = createHash('sha256');
  const folder = fileURLToPath(new URL('.', import.meta.url));
  const files = readdirSync(folder, { recursive: true }).filter((file) => /\.(mjs|json|svg)$/.test(file));
  for (const file of files.toSorted((one, other) => (one < other ? -1 : 1)))
    hash.update(file).update(readFileSync(folder + file));
  hash.update(readFileSync(NOTICE));
  const { dependencies, devDependencies } = JSON.parse(
    readFileSync(new URL('../../package.json', import.meta.url), 'utf8'),
  );
  const used = /iconify|google-fonts|world-atlas|sharp|svg|encoder/;
  const versions = Object.entries({ ...dependencies, ...devDependencies }).filter(([name]) =>
    used.test(name),
  );
  return hash.update(JSON.stringify(versions)).digest('hex');
}

async function drawAll() {
  const stamp = stampOfSources();
  if (existsSync(STAMP) && existsSync(PICTURES) && readFileSync(STAMP, 'utf8') === stamp) return;
  console.log('Drawing icons, pictures and sounds ...');
  for (const folder of [GENERATED, PICTURES, PUBLIC]) mkdirSync(folder, { recursive: true });
  copyFileSync(NOTICE, `${PUBLIC}NOTICE.txt`);
  // sharp draws on these threads; their number can only be set before a process starts.
  const env = { ...process.env, UV_THREADPOOL_SIZE: '8' };
  const script = fileURLToPath(import.meta.url);
  const run = (part) => promisify(execFile)(process.execPath, [script, part], { env });
  await Promise.all(Object.keys(parts).map(run));
  writeFileSync(STAMP, stamp);
}

const part = process.argv[2];
await (part ? parts[part]() : drawAll());
