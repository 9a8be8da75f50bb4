// Prints how much a start costs beside that of the smallest app, how fast the app answers, how smoothly it moves
// and what it keeps in memory: `npm run measure`.
import { execFile } from 'node:child_process';
import { resolve } from 'node:path';
import { promisify } from 'node:util';

import { chromium } from '@playwright/test';

import { findBrowser } from '../scripts/ready.mjs';
import { startServices } from '../services/server.ts';
import { compareStarts } from './firstScreen.mts';
import { useForHours } from './longUse.mts';
import { timePresses } from './presses.mts';
import { compareLists } from './scrolling.mts';

/** As the stores get it, and as journeys use it: only the second one can be driven from outside. */
const [released, site, smallest] = ['dist-released', 'dist', 'dist-smallest'];
const build = (folder: string, env: object = {}, cwd = '.') =>
  promisify(execFile)(
    process.execPath,
    [resolve('scripts/build.mjs'), 'web', '--output-dir', resolve(folder)],
    { cwd, env: { ...process.env, ...env }, maxBuffer: 1e9 },
  );
if (!process.argv.includes('--built')) {
  await Promise.all([build(site), build(smallest, {}, 'e2e/smallest')]);
  await build(released, { EXPO_PUBLIC_ENV: 'Production' });
}

const say = (what: string, ...lines: string[]) =>
  console.log(lines.map((line, index) => (index ? '' : what).padEnd(13) + line).join('\n'));

const browser = await chromium.launch({ executablePath: findBrowser() });
const [app, least] = await compareStarts(browser, [released, smallest]);
const tell = ({ work, scripts, fonts, others }: typeof app & {}) =>
  `${work} ms of work, ${scripts} KB of scripts, ${fonts} KB of fonts, ${others} KB else (gzip)`;
say(
  'First screen',
  `${(app!.work / least!.work).toFixed(2)} times the work of the smallest app (goal: 2.0)`,
  `${tell(app!)}; the smallest app: ${tell(least!)}`,
);

/** Each begins with sample data of its own. */
const measure = async <Result,>(
  run: (on: typeof browser, services: Awaited<ReturnType<typeof startServices>>) => Promise<Result>,
) => {
  const services = await startServices({ site });
  const result = await run(browser, services);
  await services.close();
  return result;
};

const presses = await measure(timePresses);
say(
  'First frame',
  `${presses
    .map(({ name, first, ...rest }) => `${name} ${first}${'later' in rest ? ` / ${rest.later}` : ''}`)
    .join(', ')} ms after the first / a later press`,
);

const lists = await measure(compareLists);
say(
  'Scrolling',
  `${Object.entries(lists)
    .map(([name, share]) => `${name} ${share.toFixed(1)}`)
    .join(', ')} times the work of plain rows (goal: 1.5)`,
);

const { before, after, screens } = await measure(useForHours);
say(
  'Memory',
  `${before.megabytes.toFixed(1)} MB, ${before.nodes} nodes, ${before.listeners} listeners`,
  `${after.megabytes.toFixed(1)} MB, ${after.nodes} nodes, ${after.listeners} listeners after ${screens} screens`,
);
await browser.close();
