// Prints how much a start costs beside that of the smallest app, how fast the app comes up and how smoothly it
// moves: `npm run measure`.
import { execFileSync } from 'node:child_process';
import { resolve } from 'node:path';

import { chromium } from '@playwright/test';

import { startServices } from '../services/server.ts';
import { findBrowser } from '../scripts/ready.mjs';
import { measureFeed } from './feed.mts';
import { compareStarts } from './firstScreen.mts';
import { openOften, scrollThrough } from './smoothness.mts';

/** As the stores get it, and as journeys use it: only the second one can be driven from outside. */
const [released, site] = ['dist-released', 'dist'];
const smallest = 'dist-smallest';
const build = (folder: string, env: object = {}, cwd = '.') =>
  execFileSync(process.execPath, [resolve('scripts/build.mjs'), 'web', '--output-dir', resolve(folder)], {
    cwd,
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, ...env },
  });
build(released, { EXPO_PUBLIC_ENV: 'Production' });
build(site);
build(smallest, {}, 'e2e/smallest');

const STORED_MEGABYTES = 5;

const browser = await chromium.launch({ executablePath: findBrowser() });
const [app, least] = await compareStarts(browser, [released, smallest]);
console.log(
  `Until the first screen: ${(app!.work / least!.work).toFixed(2)} times the work of the smallest app`,
);
for (const [name, { work, scripts, fonts, others }] of [
  ['Tavuro', app!],
  ['The smallest app', least!],
] as const)
  console.log(
    `  ${name}: ${work} ms, ${scripts} KB of scripts, ${fonts} KB of fonts, ${others} KB else (gzip)`,
  );

const services = await startServices({ site });
const phone = { viewport: { width: 390, height: 844 }, locale: 'en-GB' };
const page = await browser.newPage(phone);
await page.goto(services.address);
await page.waitForFunction('window.dev?.store');

// A large but honest state: thousands of users that the app has met.
await page.evaluate((megabytes) => {
  const { store } = (window as any).dev;
  const introduction = 'Đi để kể lại. '.repeat(70);
  for (let id = 1000; id < 1000 + megabytes * 800; id++)
    store.dispatch({ type: 'Profile/getProfileSuccess', payload: { id, name: `User ${id}`, introduction } });
  store.dispatch({ type: 'startup/setShowOnboarding', payload: false });
}, STORED_MEGABYTES);
await page.waitForTimeout(2000);
const start = Date.now();
await page.reload();
await page.getByText('Home', { exact: true }).waitFor();
console.log(`First screen with ${STORED_MEGABYTES} MB of stored state: ${Date.now() - start} ms`);

await page.goto(`${services.address}/kit`);
await page.getByRole('tab', { name: 'Heavy rows' }).click();
const { frames, dropped, longest } = await scrollThrough(page, 'heavy-rows');
console.log(
  `Scrolling through 500 heavy rows: ${dropped} of ${frames} frames dropped, the longest took ${longest} ms`,
);
await page.getByRole('tab', { name: 'Dialogs' }).click();
const { first, usual } = await openOften(page, 'Permission');
console.log(`From a press to the first frame of a dialog: ${usual} ms, ${first} ms the first time`);

const { reaction, memory, share } = await measureFeed(await browser.newPage(phone), services);
console.log(`From a press to the first frame with the reaction: ${reaction} ms`);
console.log(`Reading through a feed costs ${share.toFixed(1)} times as much as plain rows`);
console.log(`Memory after 100, 300 and 500 posts: ${memory.join(', ')} MB`);

await browser.close();
await services.close();
