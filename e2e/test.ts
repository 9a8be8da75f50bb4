import { join } from 'node:path';

import { expect, test as base, type Locator, type Page } from '@playwright/test';

import { PEOPLE } from '../services/accounts/samples';
import type { PostRow } from '../services/posts/data';
import { startServices } from '../services/server';
import type { World } from '../services/world';

export { expect };

type Services = Awaited<ReturnType<typeof startServices>>;

/** `SLOW=4 npm run e2e` shows what a machine four times slower would run into. */
export const slowDown = async (page: Page) => {
  const rate = Number(process.env.SLOW ?? 1);
  if (rate > 1)
    await (await page.context().newCDPSession(page)).send('Emulation.setCPUThrottlingRate', { rate });
};

/** Each journey has services and sample data of its own; the app comes from them too. */
export const test = base.extend<{ services: Services }>({
  services: async ({}, use) => {
    const services = await startServices({ site: process.env.APP_DIST ?? join(__dirname, '../dist') });
    await use(services);
    await services.close();
  },
  baseURL: ({ services }, use) => use(services.address),
  page: async ({ page }, use) => {
    await slowDown(page);
    await use(page);
  },
});

/** What the development build offers on `window.dev`. */
type DevWindow = {
  dev: {
    store: { getState: () => any; dispatch: (action: object) => void };
    calls: { facility: string; operation: string; given: unknown[] }[];
  };
};

const readStored = (key: string) =>
  new Promise<string | undefined>((resolve) => {
    const open = indexedDB.open('tavuro', 1);
    open.onsuccess = () => {
      const request = open.result.transaction('values').objectStore('values').get(key);
      request.onsuccess = () => resolve(request.result);
    };
  });
const writeStored = (records: Record<string, string>) =>
  new Promise<void>((resolve) => {
    const open = indexedDB.open('tavuro', 1);
    open.onsuccess = () => {
      const change = open.result.transaction('values', 'readwrite');
      for (const [key, text] of Object.entries(records)) change.objectStore('values').put(text, key);
      change.oncomplete = () => resolve();
    };
  });

/** Drives the app's store and the stand-ins of the phone's facilities. */
export const dev = (page: Page) => ({
  state: async <Value>(read: (state: any) => Value) =>
    read(await page.evaluate(() => (globalThis as unknown as DevWindow).dev.store.getState())),
  dispatch: (type: string, payload?: unknown) =>
    page.evaluate((action) => (globalThis as unknown as DevWindow).dev.store.dispatch(action), {
      type,
      payload,
    }),
  /** Goes past the introduction, and past the log-in form with `world.signIn(userId)`; else as a guest. */
  signIn: (answer?: ReturnType<World['signIn']>) =>
    page.evaluate((given) => (globalThis as any).dev.signIn(given), answer),
  calls: (facility: string, operation: string) =>
    page.evaluate(
      ([name, act]) =>
        (globalThis as unknown as DevWindow).dev.calls
          .filter((call) => call.facility === name && call.operation === act)
          .map(({ given }) => given),
      [facility, operation],
    ),
  /** The record that the device keeps under this key, as text. */
  stored: (key: string) => page.evaluate(readStored, key),
  /** Puts others in their place, for the next start. */
  store: (records: Record<string, string>) => page.evaluate(writeStored, records),
  /** Plays something in, such as `setPosition`, or asks what no element tells, such as `mapPins`. */
  call: <Answer = void>(name: string, ...given: unknown[]): Promise<Answer> =>
    page.evaluate(([act, values]) => (globalThis as any).dev[act](...values), [name, given] as const),
});

/** A press that follows too soon on the last one counts as a double one. */
export const pressAgain = (control: Locator, result: Locator) =>
  expect(async () => {
    if (await result.isHidden()) await control.click({ timeout: 500 });
    await expect(result).toBeVisible({ timeout: 1000 });
  }).toPass();

/** Opens the app for somebody who has signed in, in English unless told otherwise. */
export const openSignedIn = async (
  page: Page,
  world: World,
  userId: number = PEOPLE.main,
  language = 'en',
) => {
  world.accounts.need(userId).settings = { language };
  await page.goto('/');
  await dev(page).signIn(world.signIn(userId));
  // The first start of a slow machine takes its time.
  await page.getByRole('tab').first().waitFor({ timeout: 30_000 });
};

/** Opens the app, or one of its addresses, for a guest who has seen the introduction. */
export const openAsGuest = async (page: Page, path = '/') => {
  await page.goto(path);
  await dev(page).signIn();
};

/** The system ends the app while the user is in another one, such as the camera; then it starts anew. */
export const endAndRestart = async (page: Page) => {
  await page.evaluate(() => {
    Object.defineProperty(document, 'visibilityState', { value: 'hidden' });
    document.dispatchEvent(new Event('visibilitychange'));
  });
  await page.goto('/');
  await page.getByRole('tab').first().waitFor();
};

/** Opens any screen, also one that nothing leads to. */
export const openScreen = (page: Page, route: string, params?: object) =>
  dev(page).call('open', route, params);

/** Adds a post on top of the feed. */
export const writePost = (world: World, rawContent: string, more: Partial<PostRow> = {}) =>
  world.posts.add({
    creatorId: PEOPLE.partner,
    createdAt: new Date().toISOString(),
    postType: 'EXPERIENCE',
    accessType: 'PUBLIC',
    showOnProfile: true,
    isPublicCommunity: true,
    rawContent,
    mediaIds: [],
    taggedUserIds: [],
    reactions: new Map(),
    ...more,
  });
