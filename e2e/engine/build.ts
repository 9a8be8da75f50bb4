// What "npm run build" has made for phones, and the phone that it runs on.
import { existsSync, mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

import { originalPositionFor, TraceMap } from '@jridgewell/trace-mapping';
import { buildSync } from 'esbuild';

import type { Platform } from './questions.ts';

const root = join(import.meta.dirname, '../..');
export const folder = join(root, 'test-results/engine');
/** The made-up phone, in one file. */
export const phone = join(folder, 'phone.js');

export const buildPhone = () => {
  mkdirSync(folder, { recursive: true });
  buildSync({ entryPoints: [join(import.meta.dirname, 'phone/index.ts')], bundle: true, outfile: phone });
};

/** The app's scripts for one platform, as they are shipped. */
export const findApp = (platform: Platform) => {
  const place = join(root, 'dist-phones/_expo/static/js', platform);
  const file = existsSync(place) && readdirSync(place).find((name) => name.endsWith('.hbc'));
  if (!file) throw new Error('Run "npm run build -- phones" first.');
  return join(place, file);
};

const maps = new Map<Platform, TraceMap>();
/** The source of a place in a build: its path from the root, and the line. */
export const findSource = (platform: Platform, line: number, column: number) => {
  const map = maps.get(platform) ?? new TraceMap(readFileSync(`${findApp(platform)}.map`, 'utf8'));
  maps.set(platform, map);
  const { source, line: from } = originalPositionFor(map, { line, column });
  return source ? { source: source.replace(/^.*?\/(src|node_modules)\//, '$1/'), line: from } : undefined;
};

/** Names the source of each line of a stack. */
export const readStack = (platform: Platform, text: string) =>
  text.replace(/(?:address at )?[\w./-]*\.hbc:(\d+):(\d+)/g, (place, line, column) => {
    const found = findSource(platform, Number(line), Number(column));
    return found ? `${found.source}:${found.line}` : place;
  });
