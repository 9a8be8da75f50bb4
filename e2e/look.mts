/**
 * Takes a picture of every screen, in both languages, both colour schemes and two widths, and says what is
 * wrong with it. Words limit the run: `npm run look -- chat vi dark 360`, `npm run look -- POST_DETAIL`.
 */
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

import { chromium, type Browser, type Page } from '@playwright/test';

import { findBrowser } from '../scripts/ready.mjs';
import { PEOPLE } from '../services/accounts/samples.ts';
import { startServices } from '../services/server.ts';
import { en } from '../src/Locales/en.ts';
import { vi } from '../src/Locales/vi.ts';
import { chooseScreens, isFirst, showMediaOf, type Named } from './chosen.ts';
import { findFaults } from './faults.ts';

const root = join(import.meta.dirname, '..');
const folder = process.env.LOOK ?? join(root, 'test-results/look');
const site = process.env.APP_DIST ?? join(root, 'dist');
/**
 * The source text of axe, not a module: it is evaluated inside the page, where it sets the global
 * that the check then runs.
 */
const axe = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
const SIDE_BY_SIDE = 5;
const AXE = {
  resultTypes: ['violations'],
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  // Cards are named by their title: all that stands on them would be read out at every step through a list.
  rules: { 'label-content-name-mismatch': { enabled: false } },
};

const words = process.argv.slice(2);
/**
 * Gives back the values named on the command line, or all of them when none is named: with `vi`
 * the languages are just ['vi'], without any language word both.
 */
const choose = <Value extends string>(all: Value[]) => {
  const chosen = all.filter((each) => words.includes(each));
  return chosen.length ? chosen : all;
};
const languages = choose(['en', 'vi']);
const schemes = choose(['light', 'dark']);
const widths = choose(['360', '430']);
/**
 * What names no chosen setting is left to pick screens: `chat vi dark 360` leaves ['chat'].
 */
const parts = words.filter((word) => ![...languages, ...schemes, ...widths].some((each) => each === word));

type Setting = { language: 'en' | 'vi'; scheme: 'light' | 'dark'; width: string };
/**
 * Every combination of the three choices: 8 without any words, 1 for `vi dark 360`.
 */
const settings = languages.flatMap((language) =>
  schemes.flatMap((scheme) => widths.map((width): Setting => ({ language, scheme, width }))),
);

type Picture = { screen: Named; setting: Setting; file: string };
const pictures: Picture[] = [];
type Finding = { where: Set<string>; example: string; count: number };
/**
 * Shared by all runs of `look`. The key is screen name and fault together, so the same fault in
 * several settings becomes one entry.
 */
const findings = new Map<string, Finding>();

/** Until nothing is on its way and nothing changes any more. */
const settle = async (page: Page, isBusy: () => boolean) => {
  // A screen that never comes to rest is given up on after six seconds, without an error, and is
  // pictured as it is.
  const until = Date.now() + 6000;
  let before = '';
  for (let still = 0; still < 4 && Date.now() < until;) {
    await page.waitForTimeout(100);
    const now = await page.evaluate(
      () => `${document.querySelectorAll('*').length} ${document.body.innerText.length}`,
    );
    // Four equal readings in a row are needed, and any change or open request starts the count
    // again. The first reading never equals the empty start value, so this takes at least five
    // readings, about half a second.
    still = now === before && !isBusy() ? still + 1 : 0;
    before = now;
  }
};

/** Opens the app as one person at one tab, and one screen after the other above it. */
const look = async (browser: Browser, setting: Setting, screens: Named[]) => {
  const { language, scheme, width } = setting;
  // The first screen speaks for the whole group, which holds only screens with the same values
  // here. The defaults replace undefined alone, so a null `as` stays and means that nobody is
  // signed in.
  const { as = PEOPLE.main, tab = 0, failed } = screens[0]!;
  // Services of its own for each job: jobs run side by side, and this one changes the settings of
  // an account.
  const services = await startServices({ site });
  const { world } = services;
  const context = await browser.newContext({
    baseURL: services.address,
    viewport: { width: Number(width), height: Math.round(Number(width) * 2.15) },
    hasTouch: true,
    isMobile: true,
    locale: language === 'vi' ? 'vi-VN' : 'en-GB',
    timezoneId: 'Asia/Ho_Chi_Minh',
    colorScheme: scheme,
    geolocation: { latitude: 16.05, longitude: 108.2 },
    permissions: ['geolocation', 'camera'],
    reducedMotion: 'reduce',
  });
  // The compiler's own helper, which functions that run in the page bring along.
  await context.addInitScript('globalThis.__name = (given) => given');
  const page = await context.newPage();
  let name = '';
  // Files a fault under the screen in `name` at that moment, also for the page's own errors, which
  // arrive through listeners. The first example is kept; `where` collects the settings and `count`
  // each occurrence.
  const note = (fault: string, example = '') => {
    const line = `${name}: ${fault}`;
    const found = findings.get(line) ?? { where: new Set(), example, count: 0 };
    found.where.add(`${language}-${scheme}-${width}`);
    found.count += 1;
    findings.set(line, found);
  };
  const pending = new Set<unknown>();
  page.on('request', (request) => pending.add(request));
  page.on('requestfinished', (request) => pending.delete(request));
  page.on('requestfailed', (request) => pending.delete(request));
  page.on('pageerror', (error) => note(`error: ${String(error).slice(0, 300)}`));
  page.on('console', (message) => {
    // Where requests are made to fail on purpose, the browser's own message about them is no
    // finding.
    if (message.type() === 'error' && !(failed && /Failed to load/.test(message.text())))
      note(`console: ${message.text().slice(0, 300)}`);
  });
  const still = () => settle(page, () => pending.size > 0);
  // Runs a call on the app's `dev` object, written out as source text. Undefined arguments are
  // dropped first, as JSON would turn them into null; the result is thrown away, so it need not be
  // serialisable.
  const dev = (run: string, ...given: unknown[]) =>
    page
      .evaluate(`globalThis.dev.${run}(...${JSON.stringify(given.filter((each) => each !== undefined))})`)
      .then(() => {});
  const dispatch = (type: string, payload?: unknown) => dev('store.dispatch', { type, payload });

  // Must precede the sign-in, so that the account already has the language when the app gets it.
  if (as) world.accounts.need(as).settings = { language };
  await page.goto('/');
  await page.waitForFunction(() => 'open' in ((globalThis as { dev?: object }).dev ?? {}));
  await dispatch('Setting/updateColorScheme', { colorSchemeName: scheme });
  if (screens[0]!.route !== 'ON_BOARDING') await dev('signIn', as ? world.signIn(as) : undefined);
  // Set up only after the start and the sign-in, which still need real answers. From here on data
  // requests get a 500, while scripts, pictures and the like still load.
  if (failed)
    await context.route('**/*', (route) =>
      ['fetch', 'xhr'].includes(route.request().resourceType()) && !/generate_204/.test(route.request().url())
        ? route.fulfill({ status: 500, json: { error: { message: 'INTERNAL_SERVER_ERROR' } } })
        : route.continue(),
    );
  if (tab) await page.getByRole('tab').nth(tab).tap();
  await still();

  for (const screen of screens) {
    name = screen.name;
    try {
      // First screens are already there after the start, so they are neither opened here nor left
      // with "back" below.
      if (!isFirst(screen.route))
        await dev('open', screen.route, showMediaOf(services.address, screen.params));
      await still();
      if (screen.then) {
        await screen.then(page, (key) => (language === 'vi' ? vi : en)[key]);
        await still();
      }
      const file = join(folder, `${name}-${language}-${scheme}-${width}.png`);
      await page.screenshot({ path: file });
      pictures.push({ screen, setting, file });
      for (const fault of await page.evaluate(findFaults, language === 'vi' ? vi : en)) note(fault);
      await page.evaluate(axe);
      const { violations } = await page.evaluate((given) => (globalThis as any).axe.run(given), AXE);
      // One finding for each element, not for each rule; equal messages on one screen are added up
      // by `note`.
      for (const { id, nodes } of violations)
        for (const { html, any } of nodes)
          note(
            `axe ${id}: ${any[0]?.message ?? ''}`,
            html.replace(/ (class|style|id)="[^"]*"/g, '').slice(0, 120),
          );
      // Back again: what lies below would only slow down the next one.
      if (!isFirst(screen.route)) await page.evaluate(() => history.back());
      await page.waitForTimeout(100);
    } catch (error) {
      // A screen that fails becomes a finding, and the rest of the group still gets its turn.
      note(`not shown: ${String(error).slice(0, 300)}`);
    }
  }
  await context.close();
  await services.close();
};

/** Ten pictures at most on a sheet, all of one screen beside each other. */
const drawSheets = async (browser: Browser) => {
  const page = await browser.newPage({ viewport: { width: 1600, height: 900 } });
  // A whole multiple of the settings, so that no screen is split between two sheets: 8 settings
  // give 8 pictures, 4 also give 8 (two screens), 2 give 10.
  const perSheet = Math.max(1, Math.floor(10 / settings.length)) * settings.length;
  for (const area of new Set(pictures.map(({ screen }) => screen.area))) {
    const own = pictures.filter(({ screen }) => screen.area === area);
    for (let from = 0, number = 1; from < own.length; from += perSheet, number += 1) {
      const figures = own.slice(from, from + perSheet).map(
        ({ screen, setting: { language, scheme, width }, file }) =>
          `<figure><figcaption>${screen.name} ${language} ${scheme} ${width}</figcaption>
          <img src="data:image/png;base64,${readFileSync(file, 'base64')}"></figure>`,
      );
      await page.setContent(
        `<style>body{margin:4px;background:#999;font:11px sans-serif;display:flex;flex-wrap:wrap;gap:6px}
        figure{margin:0;width:312px} img{width:100%}</style>${figures.join('')}`,
      );
      await page.screenshot({ path: join(folder, `sheet-${area}-${number}.png`), fullPage: true });
    }
  }
};

mkdirSync(folder, { recursive: true });
const chosen = await chooseScreens(parts);
/** What one person sees in one tab, a dozen screens at a time. */
const groups: Named[][] = [];
const open = new Map<string, Named[]>();
for (const screen of chosen) {
  const { as, tab, failed, route } = screen;
  // Everything that `look` sets up once for a group has to be in this key. The onboarding is kept
  // apart because it is shown without signing in.
  const key = `${as} ${tab} ${failed} ${route === 'ON_BOARDING'}`;
  let group = open.get(key);
  // A full group stays in `groups`, and a new one takes its place in the map: 30 screens of one
  // key become groups of 12, 12 and 6.
  if (!group || group.length === 12) groups.push((group = []));
  open.set(key, group);
  group.push(screen);
}
const jobs = settings.flatMap((setting) => groups.map((group) => ({ setting, group })));
const browser = await chromium.launch({
  executablePath: findBrowser(),
  args: [
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    // Letters as wide as phones draw them: rounded to whole points, lines would break elsewhere.
    '--font-render-hinting=none',
  ],
});
await Promise.all(
  Array.from({ length: SIDE_BY_SIDE }, async () => {
    // Five workers empty one shared list. Taking a job has no await in it, so no two workers get
    // the same one.
    for (let job = jobs.shift(); job; job = jobs.shift()) await look(browser, job.setting, job.group);
  }),
);
/**
 * The workers finish in any order. Screens count in hundreds and settings, at most 8, in ones: the
 * third screen in the second setting is 201.
 */
const order = (picture: Picture) => chosen.indexOf(picture.screen) * 100 + settings.indexOf(picture.setting);
pictures.sort((one, other) => order(one) - order(other));
await drawSheets(browser);
await browser.close();

const lines = [...findings].map(([fault, { where, example, count }]) => {
  // Settings are named only when the fault is missing from some of them.
  const seen = where.size === settings.length ? '' : ` (${[...where].join(', ')})`;
  // More occurrences than settings means several in one picture: three elements in a single
  // setting read "and 2 more".
  return `${fault} ${example}${count > where.size ? ` and ${count - 1} more` : ''}${seen}`;
});
// `sort` works in place, so the console gets the same order as the file.
writeFileSync(join(folder, 'findings.txt'), lines.sort().join('\n'));
console.log(lines.join('\n'));
console.log(
  `${pictures.length} pictures of ${chosen.length} screens and ${lines.length} findings: ${folder}`,
);
