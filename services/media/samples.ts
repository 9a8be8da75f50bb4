import { existsSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { join, parse, resolve } from 'node:path';

/** A drawn picture or clip. Its name is the file's without the ending: "bay-dawn". */
export type Sample = {
  name: string;
  file: string;
  group: string;
  width: number;
  height: number;
  color: string;
};

/** Shared by all worlds and kept between runs. */
export const sampleFolder = resolve('node_modules/.cache/tavuro-samples');

const indexFile = join(sampleFolder, 'index.json');
const CLIP_SIZE = { width: 540, height: 960, color: '#6b5a86' };

const readJson = (file: string) => JSON.parse(readFileSync(file, 'utf8'));

/** The files that are to be there, with their groups. */
function listFiles() {
  const table: Record<string, object> = readJson(resolve('scripts/assets/samples.json'));
  return Object.entries(table).flatMap(([group, drawings]) =>
    Object.keys(drawings).map((file) => ({ group, file })),
  );
}

/** The pictures' sizes and main colours, which the app wants before a picture has loaded. */
async function measure(file: string) {
  if (file.endsWith('.mp4')) return CLIP_SIZE;
  const { default: sharp } = await import('sharp');
  const picture = sharp(join(sampleFolder, file));
  const [{ width, height }, { dominant }] = await Promise.all([picture.metadata(), picture.stats()]);
  const color = [dominant.r, dominant.g, dominant.b].map((part) => part.toString(16).padStart(2, '0'));
  return { width, height, color: `#${color.join('')}` };
}

async function drawAll(files: { group: string; file: string }[]): Promise<Sample[]> {
  console.log('Drawing the sample pictures, once ...');
  const { drawSamples } = await import('../../scripts/assets/samples.mjs');
  await drawSamples(sampleFolder);
  const measured = files.map(async ({ group, file }) => ({
    name: parse(file).name,
    file,
    group,
    ...(await measure(file)),
  }));
  const samples = await Promise.all(measured);
  // Written aside and moved, so that another process never reads half a list.
  const aside = `${indexFile}.${process.pid}`;
  writeFileSync(aside, JSON.stringify(samples));
  renameSync(aside, indexFile);
  return samples;
}

/** Draws what is missing, which takes half a minute on first use; later calls only read the list. */
export async function readySamples(): Promise<Sample[]> {
  const files = listFiles();
  const drawn: Sample[] = existsSync(indexFile) ? readJson(indexFile) : [];
  const names = new Set(drawn.map(({ file }) => file));
  return files.every(({ file }) => names.has(file)) ? drawn : drawAll(files);
}
