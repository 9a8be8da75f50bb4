/*
 * Walks through choosing one cover photo with a fixed ratio, the way a form would ask for it. The
 * callback given to the picker lives in the page and collects what it is handed in a global, which
 * the test reads back. The first attempt is left while the photo's file is still held up, and must
 * yield nothing; the second is pinched, confirmed and measured.
 */
import type { Page } from '@playwright/test';

import { button, tab } from './person';
import { expect, openSignedIn, test } from './test';

type Picked = { uri: string; width: number; height: number };
type Opener = { dev: { open(route: string, params: object): void }; picked: Picked[][] };

/** Opens the picker as a form does that takes one picture of this ratio. */
const pickFor = (page: Page, cropRatio: number) =>
  page.evaluate((ratio) => {
    const opener = globalThis as unknown as Opener;
    opener.picked = [];
    opener.dev.open('MEDIAS_BY_ALBUMS', {
      mediaPickerType: 'photo',
      mediaLimit: 1,
      cropRatio: ratio,
      // Each call adds an entry, so the length of `picked` also tells how often the picker has
      // answered.
      onSelectedMedias: (medias: Picked[]) => opener.picked.push(medias),
    });
  }, cropRatio);
const getPicked = (page: Page) => page.evaluate(() => (globalThis as unknown as Opener).picked);

const pinch = async (page: Page, y: number) => {
  // Two fingers at once need the browser's own protocol; Playwright's touchscreen only taps.
  const touch = await page.context().newCDPSession(page);
  const put = (type: 'touchStart' | 'touchMove' | 'touchEnd', apart?: number) =>
    touch.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: apart ? [195 - apart, 195 + apart].map((x, id) => ({ x, y, id })) : [],
    });
  // The fingers start 60 points apart around x = 195 and end 180 apart, three times as far.
  await put('touchStart', 30);
  for (let apart = 40; apart <= 90; apart += 5) await put('touchMove', apart);
  await put('touchEnd');
};

test('a photo of another album is zoomed and cut to the ratio of a cover; leaving hands over nothing', async ({
  page,
  services: { world },
}) => {
  await openSignedIn(page, world);
  const photos = page.getByRole('checkbox');
  const done = button(page, /^Done/);
  await expect(tab(page, 'Home')).toBeVisible();

  await pickFor(page, 16 / 9);
  await button(page, /^Recents/).tap();
  await page.getByRole('radio', { name: /Món ngon/ }).tap();
  await expect(button(page, /^Món ngon/)).toBeVisible();
  await photos.first().tap();
  const files = '**/media-store/**';
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  // Holds the file back until `arrive` is called, so that "Done" and "Back" are both pressed while
  // it is under way.
  await page.route(files, async (route) => {
    await arrival;
    await route.continue();
  });
  await done.tap();
  await button(page, 'Back').tap();
  // Waiting has to begin before the file is let go, or its response could be missed.
  const file = page.waitForResponse(files);
  arrive();
  await (await file).finished();
  expect(await getPicked(page)).toEqual([]);
  await page.unroute(files);

  await photos.first().tap();
  await expect(done).toBeVisible();
  // Nothing tells when the photo has been drawn, or has come to rest.
  await page.waitForTimeout(500);
  await pinch(page, 422);
  await page.waitForTimeout(500);
  await done.tap();
  await expect.poll(() => getPicked(page)).toHaveLength(1);
  const [[cover]] = await getPicked(page);
  // One decimal means less than 0.05 off: from about 1.73 to 1.83, which leaves room for whole
  // pixels.
  expect(cover.width / cover.height).toBeCloseTo(16 / 9, 1);
  await expect(photos.first()).toBeHidden();
});
