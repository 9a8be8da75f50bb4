import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';

import type { Browser, BrowserContextOptions } from '@playwright/test';

import { startServices } from '../services/server.ts';
import { phone } from './phone.mts';

type Event = { name: string; ts: number; tdur?: number; pid: number; tid: number; args: any };
type Start = { work: number; scripts: number; fonts: number; others: number };

const DRAWN = 'first-screen-drawn';

/** Marks the first frame that shows the text. */
const markFrame = ([text, mark]: string[]) => {
  const observer = new MutationObserver(() => {
    const found = document.evaluate(`//*[text()="${text}"]`, document, null, XPathResult.BOOLEAN_TYPE);
    if (!found.booleanValue) return;
    observer.disconnect();
    requestAnimationFrame(() => setTimeout(() => performance.mark(mark!)));
  });
  observer.observe(document, { childList: true, subtree: true });
};

/** What a page's thread has worked, in milliseconds of the processor: waiting for a busy machine is no work. */
const addUpWork = (trace: Buffer) => {
  const { traceEvents } = JSON.parse(trace.toString()) as { traceEvents: Event[] };
  const drawn = traceEvents.find(({ name }) => name === DRAWN)!;
  const isCounted = ({ name, pid, tid, ts }: Event) =>
    name === 'RunTask' && pid === drawn.pid && tid === drawn.tid && ts < drawn.ts;
  return traceEvents.filter(isCounted).reduce((sum, { tdur = 0 }) => sum + tdur, 0) / 1000;
};

/** Starts an app as after a new installation of its scripts: nothing is in a cache. */
async function startOnce(browser: Browser, site: string, address: string, options: BrowserContextOptions) {
  const context = await browser.newContext({ ...phone, ...options });
  const page = await context.newPage();
  await page.addInitScript(markFrame, ['Home', DRAWN]);
  const fetched: string[] = [];
  page.on('requestfinished', (request) => void fetched.push(new URL(request.url()).pathname));
  await browser.startTracing(page, {
    categories: [
      'toplevel',
      'devtools.timeline',
      'blink.user_timing',
      'disabled-by-default-devtools.timeline',
    ],
  });
  await page.goto(address);
  await page.waitForFunction((mark) => performance.getEntriesByName(mark).length > 0, DRAWN);
  const start: Start = { work: 0, scripts: 0, fonts: 0, others: 0 };
  for (const path of new Set(fetched)) {
    const file = join(site, decodeURIComponent(path));
    if (path === '/' || !existsSync(file)) continue;
    const kind = path.endsWith('.js') ? 'scripts' : path.endsWith('.ttf') ? 'fonts' : 'others';
    start[kind] += gzipSync(readFileSync(file)).length / 1000;
  }
  start.work = addUpWork(await browser.stopTracing());
  await context.close();
  return start;
}

/** A busy machine only adds: the least of all starts is the nearest to what it costs. */
const least = (values: number[]) => Math.round(Math.min(...values));

/** Starts both apps in turns, so that whatever else the machine does meets both. */
export async function compareStarts(browser: Browser, sites: [app: string, smallest: string], times = 9) {
  const runs = await Promise.all(
    sites.map(async (site) => ({ site, services: await startServices({ site }), starts: [] as Start[] })),
  );
  // Behind the introduction, which only the very first start shows.
  const context = await browser.newContext(phone);
  const page = await context.newPage();
  await page.goto(runs[0]!.services.address);
  await page.getByRole('button', { name: 'Skip' }).click();
  await page.getByText('Home', { exact: true }).waitFor();
  await page.waitForTimeout(2000);
  const storageState = await context.storageState({ indexedDB: true });
  await context.close();

  for (let time = 0; time < times; time++)
    for (const { site, services, starts } of runs)
      starts.push(await startOnce(browser, site, services.address, { storageState }));
  for (const { services } of runs) await services.close();
  return runs.map(({ starts }) => {
    const of = (kind: keyof Start) => least(starts.map((start) => start[kind]));
    return { work: of('work'), scripts: of('scripts'), fonts: of('fonts'), others: of('others') };
  });
}
