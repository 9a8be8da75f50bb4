/*
 * Tries single components on the kit page, without signing in or preparing any services. Each test
 * opens one group by its tab and works on it with keys, mouse or finger. For the gallery the page
 * itself writes down the last callback and its value, and the tests read that text instead of
 * measuring pictures.
 */
import type { Page } from '@playwright/test';

import { drag, getCenter } from './finger';
import { expect, test } from './test';

const open = async (page: Page, group: string) => {
  await page.goto('/kit');
  await page.getByRole('tab', { name: group, exact: true }).click();
};

test.describe('in Vietnamese', () => {
  // The language comes from the browser's locale here, as nothing in the test chooses one.
  test.use({ locale: 'vi-VN' });
  test('dates speak the language too', async ({ page }) => {
    await open(page, 'Cards');
    await expect(page.getByText('Tháng 3', { exact: true }).first()).toBeVisible();
  });
});

test('a form can be filled with the keyboard alone', async ({ page }) => {
  await open(page, 'Inputs');
  const notifications = page.getByRole('switch', { name: 'Notifications' });
  await notifications.press('Space');
  await expect(notifications).not.toBeChecked();

  const currency = page.getByRole('combobox', { name: 'Currency' });
  await currency.press('Enter');
  // The focus must go to the currency that is chosen, not just anywhere in the list.
  await expect(page.getByRole('radio', { name: 'VND' })).toBeFocused();
  await page.getByRole('radio', { name: 'KRW' }).press('Space');
  // The name now contains the new value, and the focus has come back from the list to the control.
  await expect(page.getByRole('combobox', { name: 'Currency, KRW' })).toBeFocused();
});

test('former searches lie above the list that follows, and a list says when it fails', async ({ page }) => {
  await open(page, 'Rows');
  const field = page.getByRole('searchbox');
  await field.fill('Huế');
  await expect(page.getByText('No data')).toBeVisible();
  await field.fill('');
  // It can be pressed although the list comes later in the page.
  await page.getByText('Huế', { exact: true }).click();
  await expect(field).toHaveValue('Huế');
  await expect(page.getByText('Recent searches')).toBeHidden();

  await page.getByText('failing').click();
  await expect(page.getByText('Loading failed')).toBeVisible();
  await page.getByText('good').click();
  await field.fill('b');
  await expect(page.getByText('B 7')).toBeVisible();
});

test('of the rows that are swiped aside one stays open', async ({ page }) => {
  await open(page, 'Posting');
  // Pulls a row 180 pixels to the left, from 20 to 200 pixels inside its right edge. The result is
  // a function that measures how far the row is from where it began, so that it can be polled
  // later, also after another row has moved.
  const swipe = async (text: string) => {
    const row = page.getByText(text, { exact: true });
    await row.scrollIntoViewIfNeeded();
    const { x, y, width, height } = (await row.boundingBox())!;
    await page.mouse.move(x + width - 20, y + height / 2);
    await page.mouse.down();
    await page.mouse.move(x + width - 200, y + height / 2, { steps: 8 });
    await page.mouse.up();
    return async () => Math.round((await row.boundingBox())!.x - x);
  };
  const shiftOfA = await swipe('Row a');
  await expect.poll(shiftOfA).toBeLessThan(-30);
  const shiftOfB = await swipe('Row b');
  await expect.poll(shiftOfB).toBeLessThan(-30);
  // Row a was not touched again; opening row b must have closed it.
  await expect.poll(shiftOfA).toBe(0);
});

test('a gallery may go round, zoom as far as it is told, and keep a zoomed picture to itself', async ({
  page,
}) => {
  await open(page, 'Gallery');
  const told = page.getByTestId('told');
  const gallery = page.getByTestId('gallery');
  /** Within the frame: beyond it a browser loses the finger. */
  const swipe = async (way: number) => {
    // The way is split around the middle: 220 goes from 110 left of it to 110 right of it. A
    // positive way therefore calls for the picture before, a negative one for the next.
    const { x, y } = await getCenter(gallery);
    await drag(page, { x: x - way / 2, y }, { x: x + way / 2, y });
  };
  /** A gallery that is still opening takes no double tap. */
  const zoom = (result: string | RegExp) =>
    expect(async () => {
      await gallery.dblclick();
      await expect(told).toHaveText(result, { timeout: 2000 });
    }).toPass();
  // One that is just appearing takes no finger yet.
  await expect(async () => {
    await swipe(220);
    await expect(told).toHaveText('onIndexChange 2', { timeout: 2000 });
  }).toPass();
  // From 2 the next picture is 0 again, so 2 is the last one and the gallery goes round in both
  // directions.
  await swipe(-220);
  await expect(told).toHaveText('onIndexChange 0');

  await page.getByRole('button', { name: 'doubleTapScale, maxScale' }).click();
  // Here a double tap must stop at 1.5, while the other example below goes to 2 or more.
  await zoom('onScaleChange 1.50');

  await page.getByRole('button', { name: 'disableTransitionOnScaledImage' }).click();
  await zoom(/^onScaleChange [2-9]/);
  // Any change of picture would overwrite the text with onIndexChange, so it must still tell of
  // the scale after three swipes.
  for (let time = 0; time < 3; time++) await swipe(-220);
  await expect(told).toHaveText(/^onScaleChange/);
});
