// Prints how heavy the first load of the web build is and how fast the app comes up: `npm run measure`.
import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

import { chromium } from '@playwright/test';

import { startServices } from '../services/server.ts';
import { findBrowser } from '../scripts/ready.mjs';

const site = process.argv[2] ?? 'dist';
const STORED_MEGABYTES = 5;

const scripts = [...readFileSync(`${site}/index.html`, 'utf8').matchAll(/src="([^"]+\.js)"/g)];
const bytes = scripts.reduce((sum, [, path]) => sum + gzipSync(readFileSync(site + path!)).length, 0);
console.log(`First load: ${Math.round(bytes / 1000)} KB of scripts (gzip)`);

const services = await startServices({ site });
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-GB' });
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

await browser.close();
await services.close();
