/*
 * Follows a picture from its tile into the full viewer and back, by finger, by the app's "back"
 * and by the browser's. While the viewer is open the tile it came from has opacity 0, and after
 * each way of leaving, the tile of the page last shown must be in sight and fully opaque again.
 * The slider's text, such as 4/9, tells which page is open.
 */
import type { Locator } from '@playwright/test';

import { drag } from './finger';
import { tab } from './person';
import { dev, expect, openScreen, openSignedIn, test } from './test';

const WIDE = 1350;

/** How much of a tile is seen through all that it stands in. */
const getOpacity = (tile: Locator) =>
  tile.evaluate((element) => {
    let opacity = 1;
    // Opacity is not inherited but multiplies on screen: a tile of 1 inside a parent of 0 gives 0.
    for (let each: Element | null = element; each; each = each.parentElement)
      opacity *= Number(getComputedStyle(each).opacity);
    return opacity;
  });

test('the viewer opens from a tile, turns its pages and goes back to the tile of what it shows', async ({
  page,
  services: { world },
}) => {
  const post = world.posts.where(({ mediaIds }) => mediaIds.length === 9)[0];
  // The fifth of the nine pictures becomes a wide one, and that is the page on which the viewer is
  // closed by a pull.
  post.mediaIds[4] = world.media.where(({ width }) => width === WIDE)[0].id;
  await openSignedIn(page, world);
  await expect(tab(page, 'Home')).toBeVisible();
  await dev(page).dispatch('Post/getPostById', post.id);
  await openScreen(page, 'POST_DETAIL_IMAGE', { id: post.id, initializeIndexImage: 3 });

  const tile = (place: number) =>
    page.getByRole('button', { name: `Picture ${place}`, exact: true, includeHidden: true });
  const place = page.getByRole('slider', { name: 'Picture' });
  const isSeen = async (number: number) => {
    await expect(place).toBeHidden();
    await expect(tile(number)).toBeInViewport();
    await expect.poll(() => getOpacity(tile(number))).toBe(1);
  };

  await tile(4).tap({ position: { x: 100, y: 100 } });
  await expect(place).toHaveText('4/9');
  await expect.poll(() => getOpacity(tile(4))).toBe(0);
  // One that is just appearing takes no finger yet.
  await expect(async () => {
    await drag(page, { x: 340, y: 420 }, { x: 40, y: 430 });
    await expect(place).toHaveText('5/9', { timeout: 2000 });
  }).toPass();
  // A pull that comes back closes nothing.
  await drag(page, { x: 200, y: 420 }, { x: 205, y: 470 });
  await expect(place).toHaveText('5/9');
  // 340 points down closes the viewer, where the 50 of the pull before did not. It was opened from
  // tile 4 but has to return to tile 5.
  await drag(page, { x: 200, y: 420 }, { x: 215, y: 760 });
  await isSeen(5);

  // The system's "back" and the browser's leave no hole either.
  const leaves: [number, () => Promise<unknown>][] = [
    [5, () => dev(page).call('back')],
    [6, () => page.goBack()],
  ];
  // Each round opens and leaves the viewer anew, so the second also shows that the first left it
  // usable.
  for (const [number, leave] of leaves) {
    await tile(number).tap({ position: { x: 100, y: 100 } });
    await expect(place).toHaveText(`${number}/9`);
    await expect.poll(() => getOpacity(tile(number))).toBe(0);
    await leave();
    await isSeen(number);
  }
});
